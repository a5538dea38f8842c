import ArrowForward from '@mui/icons-material/ArrowForward'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { FaceIdGlyph, TouchIdGlyph } from '#/features/home/start/BiometricGlyphs.tsx'
import type { useSignInWays } from '#/features/home/start/useSignInWays.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { BiometricMethod } from '#/phone/biometrics.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

const locators = PageLocators.homePageLocators

interface SignInButtonsProps {
  ways: ReturnType<typeof useSignInWays>
  /** A guest came here to apply for a job, which needs an account. */
  isApplying: boolean
}

export function SignInButtons({ ways, isApplying }: SignInButtonsProps) {
  const { t } = useTranslation(['home', 'common'])
  const { hideCreateAccountButton, hideSkipButton } = useFeatureConfig<Record<string, boolean>>(FeatureName.StartPage)
  const hasFace = ways.biometricMethod === BiometricMethod.FACE
  const large = { size: 'large', color: 'secondary' } as const
  return (
    <Box sx={{ display: 'grid', gap: '1rem', width: '100%', maxWidth: '24rem', margin: '0 auto' }}>
      <Button {...large} id={locators.aSignInButton} variant="contained" onClick={() => void ways.signIn()}>
        {t('home.signIn')}
      </Button>
      {ways.biometricMethod !== BiometricMethod.NONE && (
        <Button
          {...large}
          variant="contained"
          startIcon={hasFace ? <FaceIdGlyph /> : <TouchIdGlyph />}
          onClick={() => void ways.signInByBiometrics()}
        >
          {t(hasFace ? 'home.idpFaceIdSignIn' : 'home.idpTouchIdSignIn')}
        </Button>
      )}
      {!hideCreateAccountButton && (
        <Button
          {...large}
          id={locators.aCreateAccount}
          className="feature-home__create-account-button"
          variant="outlined"
          onClick={() => void ways.createAccount()}
        >
          {t('home.createAccount')}
        </Button>
      )}
      {!isApplying && !hideSkipButton && (
        <Button
          {...large}
          id={locators.aSkipButton}
          variant="text"
          endIcon={<ArrowForward />}
          onClick={ways.continueAsGuest}
        >
          {t('home.continueAsGuest')}
        </Button>
      )}
      {isApplying && (
        <AppTypography id={locators.aGuestJobApplyMessage} variant="caption" align="center">
          {t('common:guestUserJobApplyMessage')}
        </AppTypography>
      )}
    </Box>
  )
}
