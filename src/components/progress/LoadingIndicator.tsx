import CircularProgress from '@mui/material/CircularProgress'
import { useTranslation } from 'react-i18next'

/** The one spinner in the middle of the screen, while a bundle, a page's data or its decision is on the way. */
export function LoadingIndicator({ color }: { color?: 'primary' | 'secondary' }) {
  const { t } = useTranslation('common')
  return (
    <CircularProgress
      color={color}
      aria-label={t('loadingText')}
      sx={{ position: 'fixed', top: 'calc(50% - 1.25rem)', left: 'calc(50% - 1.25rem)' }}
    />
  )
}
