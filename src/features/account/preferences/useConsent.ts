import { useState } from 'react'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { useSavedTexts } from '#/features/account/preferences/useSavedTexts.ts'
import { intoStoredProfile, useStoredProfile } from '#/components/hooks/useStoredProfile.ts'
import type { UserProfile } from '#/lib/records/user.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

/** A consent that the profile holds. The switch follows the profile until the user touches it. */
export const useConsent = (
  name: 'notifications' | 'smsPreferences',
  send: (profile: UserProfile, update: StoreUpdate) => Promise<unknown>,
) => {
  const profile = useStoredProfile()
  const texts = useSavedTexts()
  const { start, show } = useResultScreen()
  const [chosen, choose] = useState<boolean>()
  const isGiven = Boolean(profile.data?.[name])
  const isOn = chosen ?? isGiven
  const save = () => {
    if (profile.data) start(send({ ...profile.data, [name]: isOn }, intoStoredProfile), texts)
  }
  return { profile, isOn, choose, isUnchanged: isOn === isGiven, save, show }
}
