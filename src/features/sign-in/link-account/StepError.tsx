import { AppTypography } from '#/components/text/AppTypography.tsx'

/** Says above a step's entries why it didn't get further. */
export function StepError({ text }: { text: string }) {
  return (
    <AppTypography variant="body2" role="alert" sx={{ color: 'error.dark', paddingBottom: '1rem' }}>
      {text}
    </AppTypography>
  )
}
