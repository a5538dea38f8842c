import CircularProgress from '@mui/material/CircularProgress'
import { useLocation, useNavigate } from 'react-router'
import { useOnce } from '#/components/hooks/useOnce.ts'

/** Shown behind an outside page, and gone when the user closes it: they are back where they opened it. */
export default function MegaMenuSpinnerPage() {
  const navigate = useNavigate()
  const { state } = useLocation() as { state: { backPath?: string } | null }
  // Going back from there must not lead here again.
  useOnce(() => navigate(state?.backPath ?? '/mega-menu', { replace: true }))
  return (
    <div className="feature feature-case-contactus">
      <CircularProgress size={24} className="progress-loader" aria-label="Loading" />
    </div>
  )
}
