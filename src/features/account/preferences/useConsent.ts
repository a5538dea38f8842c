/*
 * Keeps the user's choice apart from the profile's value and writes it back only on save.
 */
import { useState } from 'react'
import type { apiService } from '#/api/apiService.ts'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { saveProfile, useStoredProfile } from '#/data/profile.ts'
import { useSavedTexts } from '#/features/account/preferences/useSavedTexts.ts'

/** A consent that the profile holds. The switch follows the profile until the user touches it. */
export const useConsent = (name: 'notifications' | 'smsPreferences', send?: typeof apiService.updateUserProfile) => {
  const profile = useStoredProfile()
  const texts = useSavedTexts()
  const { start, show } = useResultScreen()
  const [chosen, choose] = useState<boolean>()
  const isGiven = Boolean(profile.data?.[name])
  // Only undefined falls through to the profile, so a deliberate false holds: with a given consent
  // and chosen false, isOn is false and isUnchanged is false, which enables saving. Switching back
  // to true disables it again.
  const isOn = chosen ?? isGiven
  const save = () =>
    start(
      saveProfile((newest) => ({ ...newest, [name]: isOn }), { send }),
      texts,
    )
  return { profile, isOn, choose, isUnchanged: isOn === isGiven, save, show }
}
