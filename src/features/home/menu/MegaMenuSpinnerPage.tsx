import CircularProgress from '@mui/material/CircularProgress'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'

/** Shown behind an outside page, and gone when the user closes it: they are back where they opened it. */
export default function MegaMenuSpinnerPage() {
  const { t } = useTranslation('common')
  const navigate = useNavigate()
  const backPath = useBackPath('/mega-menu')
  // Going back from there must not lead here again.
  useOnce(() => navigate(backPath, { replace: true }))
  return (
    <div className="feature feature-case-contactus">
      <CircularProgress size={24} className="progress-loader" aria-label={t('loadingText')} />
    </div>
  )
}
