import { AppTypography } from '#/components/text/AppTypography.tsx'

/** Tells of an answer that breaks a rule of the page. */
export function FieldError({ error }: { error: string }) {
  return (
    <AppTypography role="alert" variant="caption" component="p" sx={{ color: 'error.dark', lineHeight: 1.5 }}>
      {error}
    </AppTypography>
  )
}
