/*
 * Shows an error text beside an icon. The alert role has screen readers speak the text when it
 * appears, and they skip the icon.
 */
import ErrorOutline from '@mui/icons-material/ErrorOutlineOutlined'
import { AppTypography } from '#/components/text/AppTypography.tsx'

/** Says under an entry why it can't be saved. */
export function EntryError({ text }: { text: string }) {
  return (
    <AppTypography
      component="p"
      variant="caption"
      role="alert"
      sx={{ display: 'flex', alignItems: 'center', gap: '0.5rem', color: 'error.dark' }}
    >
      <ErrorOutline fontSize="small" aria-hidden />
      {text}
    </AppTypography>
  )
}
