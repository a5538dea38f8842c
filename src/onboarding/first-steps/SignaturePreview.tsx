/*
 * Shows a name and its initials in the chosen signature font, with a button for trying the next
 * one. It keeps no state: a tap passes the next font to onFont, and the new look arrives when the
 * parent hands that font back as fontFamily. Name and initials share one style object, so they
 * can't differ in font or colour.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { initialsOf, signatureFonts } from '#/onboarding/first-steps/signature.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface SignaturePreviewProps {
  legalName: string
  fontFamily?: string
  onFont: (fontFamily: string) => void
}

/** The signature as papers will show it. A tap tries the brand's next font. */
export function SignaturePreview({ legalName, fontFamily = '', onFont }: SignaturePreviewProps) {
  const { t } = useTranslation('onboardingGetStarted')
  const { signatureFontColor, signaturePreviewBoxColor, signaturePreviewColor } =
    useBrandTheme().pages.getStartedOnboarding
  const fonts = signatureFonts()
  // indexOf gives -1 for an empty or unknown font, so next is then the first one. With three fonts
  // the last wraps round: (2 + 1) % 3 = 0. An empty list gives 0 % 0, which is NaN, so next is
  // undefined and the button stays away, as it does for a single font already chosen.
  const next = fonts[(fonts.indexOf(fontFamily) + 1) % fonts.length]
  const written = { fontFamily, fontSize: '1.75rem', lineHeight: 1.4, color: signaturePreviewColor }
  return (
    <div>
      <Box sx={{ display: 'flex', justifyContent: 'space-between', alignItems: 'center', minHeight: 44 }}>
        <AppTypography variant="caption">{t('signaturePreview')}</AppTypography>
        {next && next !== fontFamily && (
          <Button onClick={() => onFont(next)} sx={{ '&&': { width: 'auto', color: signatureFontColor } }}>
            {t('tapToChange')}
          </Button>
        )}
      </Box>
      <Box
        sx={{
          display: 'grid',
          gap: '0.25rem',
          padding: '1rem',
          border: `2px solid ${signaturePreviewBoxColor}`,
          borderRadius: 1,
          overflowWrap: 'anywhere',
        }}
      >
        <AppTypography variant="caption">{t('fullSignature')}</AppTypography>
        <Box sx={written}>{legalName}</Box>
        <AppTypography variant="caption">{t('initials')}</AppTypography>
        <Box sx={written}>{initialsOf(legalName)}</Box>
      </Box>
    </div>
  )
}
