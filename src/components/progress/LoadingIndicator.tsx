import CircularProgress from '@mui/material/CircularProgress'

/** The one spinner in the middle of the screen, while a bundle, a page's data or its decision is on the way. */
export function LoadingIndicator({ color }: { color?: 'primary' | 'secondary' }) {
  return (
    <CircularProgress
      color={color}
      aria-label="Loading"
      sx={{ position: 'fixed', top: 'calc(50% - 1.25rem)', left: 'calc(50% - 1.25rem)' }}
    />
  )
}
