import CircularProgress from '@mui/material/CircularProgress'
import { useTranslation } from 'react-i18next'

/** The one spinner in the middle of the screen, while a bundle, a page's data or its decision is on the way. */
export function LoadingIndicator({ color }: { color?: 'primary' | 'secondary' }) {
  const { t } = useTranslation('common')
  return (
    <CircularProgress
      color={color}
      aria-label={t('loadingText')}
      size={64}
      sx={{
        position: 'fixed',
        top: 'calc(50% - 32px)',
        left: 'calc(50% - 32px)',
        padding: '12px',
        borderRadius: '50%',
        // It may lie on a page that is still there.
        ...(color !== 'secondary' && { backgroundColor: '#fff', boxShadow: '0 0 8px rgba(31, 36, 48, 0.2)' }),
      }}
    />
  )
}
