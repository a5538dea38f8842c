/*
 * Shows a switch for the biometric sign-in and a button that goes on. Switching off is stored at
 * once, by an effect; switching on changes only the screen's own state until the button starts
 * `enrol`. That makes a key, hands its token to the backend and only then stores the sign-in as
 * enabled.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { ThemedSwitch } from '#/components/controls/ThemedSwitch.tsx'
import { useAction } from '#/components/hooks/useAction.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { enableBiometric } from '#/phone/biometrics.ts'
import { getDeviceId } from '#/phone/device.ts'
import { getStoredEmailAddress, isTouchIdEnabled, setTouchIdEnabled } from '#/store/storage.ts'

/** Switches the sign-in by fingerprint or face on and off for this phone. */
export function BiometricSettingsScreen() {
  const { pathname } = useLocation()
  // Picks the header and texts only; any path without `face-id` gets those for touch. Enrolment is
  // the same for both.
  const kind = pathname.includes('face-id') ? 'faceId' : 'touchId'
  const { t } = useTranslation(['biometric', 'common'])
  const backPath = useBackPath('/account')
  const asUser = useAsUser()
  const navigate = useNavigate()
  const isShown = useIsShown()
  // Passed as a function, so storage is read once, when the screen opens.
  const [isOn, setOn] = useState(isTouchIdEnabled)
  const [act, isSaving] = useAction()

  // Having seen this screen is a choice: the home page doesn't offer it again.
  useEffect(() => {
    // Runs on opening, too, if the switch is off. Switching on is not stored here, as no key has
    // been enrolled yet.
    if (!isOn) setTouchIdEnabled(false)
  }, [isOn])

  const enrol = async () => {
    // A new key takes the place of the old one at once: until the backend has its token, no finger opens anything.
    setTouchIdEnabled(false)
    const { success, token } = await enableBiometric(getStoredEmailAddress() ?? '')
    if (success && token) {
      const deviceId = await getDeviceId()
      // Should this reject, the lines below are skipped: the sign-in stays stored as off, the
      // switch stays on, and `proceed` doesn't leave the screen.
      await asUser((...ids) => apiService.updateUserToken(...ids, deviceId, token))
    }
    setTouchIdEnabled(success)
    // An enrolment that ends without success, unlike one that throws, turns the switch off, and
    // `proceed` still leads back.
    if (!success) setOn(false)
  }
  // After a failure the switch stays on for another try.
  const proceed = async () => {
    // With the switch off there is nothing left to do, as the effect has stored it. With it on, a
    // new key is made even if the sign-in was enabled before.
    if (isOn) await enrol()
    // The user may have left during the enrolment, and must not be pulled away from another page.
    if (isShown.current) await navigate(backPath, { replace: true })
  }

  return (
    <PageLayout className="feature feature-account-settings" header={settingsHeader(kind, { level: 'L2', backPath })}>
      <Box sx={{ display: 'grid', gap: '1.5rem', paddingTop: '1.5rem' }}>
        <ShadedBox title={t(`${kind}.header`)} />
        <AppTypography variant="body2">{t(`${kind}.instruction`)}</AppTypography>
        <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 }}>
          <AppTypography id="biometric-switch" variant="subtitle1">
            {t(`${kind}.enable`)}
          </AppTypography>
          <ThemedSwitch
            checked={isOn}
            disabled={isSaving}
            onChange={(_event, checked) => setOn(checked)}
            slotProps={{ input: { 'aria-labelledby': 'biometric-switch' } }}
          />
        </Box>
        <div className="fixed-button">
          <Button variant="contained" size="large" loading={isSaving} onClick={() => act(proceed)}>
            {t('common:continue')}
          </Button>
        </div>
      </Box>
    </PageLayout>
  )
}
