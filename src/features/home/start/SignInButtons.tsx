/*
 * Lays out the start page's buttons and decides which of them appear. The actions and the
 * biometric method come ready-made in `ways`, so nothing here signs anyone in or keeps state. What
 * shows depends on that method, on two flags of the tenant's configuration and on whether a guest
 * is applying for a job.
 */
import ArrowForward from '@mui/icons-material/ArrowForward'
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { FaceIdGlyph, TouchIdGlyph } from '#/features/home/start/BiometricGlyphs.tsx'
import type { useSignInWays } from '#/features/home/start/useSignInWays.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { BiometricMethod } from '#/phone/biometrics.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

const locators = PageLocators.homePageLocators

interface SignInButtonsProps {
  /**
   * Derived from the hook's return value, so that a way added or changed there is checked here by
   * the compiler without a second declaration.
   */
  ways: ReturnType<typeof useSignInWays>
  /** A guest came here to apply for a job, which needs an account. */
  isApplying: boolean
}

export function SignInButtons({ ways, isApplying }: SignInButtonsProps) {
  const { t } = useTranslation(['home', 'common'])
  // Both flags hide something, so one that the configuration leaves out is undefined and its
  // button shows. The skip button also needs `isApplying` to be false: an applicant gets the
  // message about needing an account in its place.
  const { hideCreateAccountButton, hideSkipButton } = useFeatureConfig<Record<string, boolean>>(FeatureName.StartPage)
  // Picks between two icons and two texts only. NONE would come out as the finger, but the
  // condition around the button has ruled it out by then.
  const hasFace = ways.biometricMethod === BiometricMethod.FACE
  return (
    <Box sx={{ display: 'grid', gap: '1rem', width: '100%', maxWidth: '24rem', margin: '0 auto' }}>
      <ActionButton color="secondary" id={locators.aSignInButton} variant="contained" onClick={ways.signIn}>
        {t('home.signIn')}
      </ActionButton>
      {ways.biometricMethod !== BiometricMethod.NONE && (
        <ActionButton
          color="secondary"
          startIcon={hasFace ? <FaceIdGlyph /> : <TouchIdGlyph />}
          onClick={ways.signInByBiometrics}
        >
          {t(hasFace ? 'home.idpFaceIdSignIn' : 'home.idpTouchIdSignIn')}
        </ActionButton>
      )}
      {!hideCreateAccountButton && (
        <ActionButton
          color="secondary"
          id={locators.aCreateAccount}
          className="feature-home__create-account-button"
          variant="outlined"
          onClick={ways.createAccount}
        >
          {t('home.createAccount')}
        </ActionButton>
      )}
      {!isApplying && !hideSkipButton && (
        <ActionButton
          color="secondary"
          id={locators.aSkipButton}
          variant="text"
          endIcon={<ArrowForward />}
          onClick={ways.continueAsGuest}
        >
          {t('home.continueAsGuest')}
        </ActionButton>
      )}
      {isApplying && (
        <AppTypography id={locators.aGuestJobApplyMessage} variant="caption" align="center">
          {t('common:guestUserJobApplyMessage')}
        </AppTypography>
      )}
    </Box>
  )
}
