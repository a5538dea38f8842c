/*
 * Turns the fixed list of menu entries into what this tenant's user sees on this phone. The
 * tenant's selection is applied first, then the entries for fingerprint and face are reconciled
 * with the phone's method, and last some entries get an action in place of their page.
 * Configuration and user come from the store, while the method is asked of the phone once and
 * holds the whole list back until it is known.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { findB2cSettings, startProviderFlow } from '#/auth/providerSignIn.ts'
import { useAction } from '#/components/hooks/useAction.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { filterMenuEntries } from '#/components/lists/filterMenuEntries.ts'
import { type AccountMenuEntry, menuEntries } from '#/features/account/menu/menuEntries.ts'
import { type EntrySelection, FeatureName, type LoginConfig } from '#/lib/records/featureConfig.ts'
import { B2cAction } from '#/lib/records/token.ts'
import { availableMethod, BiometricMethod } from '#/phone/biometrics.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { useAppSelector } from '#/store/store.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

type ByLanguage = Partial<Record<string, string>>

/** Opens the identity provider's page for a new password, where the tenant has one. */
const useProviderPassword = () => {
  const login = useFeatureConfig<LoginConfig>(FeatureName.Login)
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  const email = useAppSelector((state) => state.auth.user?.email)
  const navigate = useNavigate()
  return async () => {
    // Without provider settings or a tenant a tap on the entry does nothing, and no error is
    // shown.
    if (!findB2cSettings(login) || !tenantId) return
    // The email is undefined when the store knows no user. It travels with the flow's state, next
    // to the flag that disables its input.
    const state = { action: B2cAction.resetPassword, email, header: 'Change Password', isEmailInputDisabled: true }
    await startProviderFlow({ login, tenantId, state, navigate })
  }
}

const isOfFinger = ({ featureConfigId }: AccountMenuEntry) => featureConfigId === 'touch-id'

/** The entry of a fingerprint stands for whatever the phone knows its owner by. */
const asKnownBy = (method: BiometricMethod) => (entry: AccountMenuEntry, _index: number, all: AccountMenuEntry[]) => {
  // An empty array makes flatMap drop the entry. Where the tenant offers both, only the
  // fingerprint's entry goes on, since it can turn into the face's below; alone, the face's entry
  // stays whatever the phone reports.
  if (entry.featureConfigId === 'face-id') return all.some(isOfFinger) ? [] : entry
  if (!isOfFinger(entry)) return entry
  if (method === BiometricMethod.NONE) return []
  if (method === BiometricMethod.FINGERPRINT) return entry
  // The find can't miss, because it searches the full menuEntries and not the tenant's selection;
  // removing 'face-id' from that list would break this line.
  const { subtitle, text } = menuEntries.find(({ featureConfigId }) => featureConfigId === 'face-id')!
  // Only the texts and the page change. The entry keeps the id 'touch-id' and its own icon, so
  // later lookups by featureConfigId still see a fingerprint.
  return { ...entry, subtitle, text, to: '/account-settings/face-id' }
}

/** The entries that the tenant offers, as soon as the phone has told how it knows its owner. */
export const useAccountMenu = (askForDeletion: () => void) => {
  const { language } = useTranslation().i18n
  const { menuItems } = useFeatureConfig<{ menuItems: EntrySelection }>(FeatureName.AccountSettings)
  const { termsOfUse, privacyPolicy } = useFeatureConfig<Record<'termsOfUse' | 'privacyPolicy', ByLanguage>>(
    FeatureName.ExternalLinks,
  )
  const changeProviderPassword = useProviderPassword()
  const [act] = useAction()
  const [method, setMethod] = useState<BiometricMethod>()
  // A phone that fails to answer counts as one without biometrics. Without the catch the method
  // would stay undefined, and the menu empty.
  useOnce(async () => setMethod(await availableMethod().catch(() => BiometricMethod.NONE)))

  // Without an address the result is falsy, and the entry keeps its page inside the app.
  const toPage = (address?: string) => address && (() => openInAppBrowser(address))
  const actions: Partial<Record<string, '' | (() => unknown)>> = {
    'terms-and-conditions': toPage(termsOfUse?.[language]),
    'privacy-policy': toPage(privacyPolicy?.[language]),
    idpPassword: changeProviderPassword,
    'delete-user': askForDeletion,
  }
  // Undefined means that the phone hasn't answered yet. The test relies on each BiometricMethod
  // being truthy, NONE included; a falsy one would keep the menu empty for good.
  if (!method) return []
  return filterMenuEntries(menuItems, menuEntries)
    .flatMap(asKnownBy(method))
    .map((entry) => {
      const action = actions[entry.featureConfigId]
      // Clearing `to` leaves the row with one target. With an address for the current language,
      // 'privacy-policy' opens the browser instead of /account-settings/privacy-policy.
      return action ? { ...entry, to: undefined, onClickHandler: () => act(action) } : entry
    })
}
