/*
 * Renders thirteen account screens, one test each, with nothing but a role in storage, and expects
 * the banner of each to hold a visible link. A screen that reads the missing user, profile or
 * configuration without a fallback would throw while rendering, so the link also proves that the
 * screen survives such a session.
 */
import { expect, test } from 'vitest'
import { ConfirmPasswordScreen } from '#/features/account/ConfirmPasswordScreen.tsx'
import { ChangeEmailExistingScreen } from '#/features/account/credentials/ChangeEmailExistingScreen.tsx'
import { ChangePasswordExistingScreen } from '#/features/account/credentials/ChangePasswordExistingScreen.tsx'
import { DataHistoryScreen } from '#/features/account/data/DataHistoryScreen.tsx'
import { DeactivateAccountScreen } from '#/features/account/leaving/DeactivateAccountScreen.tsx'
import { DeleteAccountReasonScreen } from '#/features/account/leaving/DeleteAccountReasonScreen.tsx'
import { UnsubscribeAccountScreen } from '#/features/account/leaving/UnsubscribeAccountScreen.tsx'
import { AccountSettingsMenu } from '#/features/account/menu/AccountSettingsMenu.tsx'
import { PrivacyPolicyScreen } from '#/features/account/notices/notices.tsx'
import { SmsPreferencesScreen } from '#/features/account/notices/SmsPreferencesScreen.tsx'
import { LanguageSettingsScreen } from '#/features/account/preferences/LanguageSettingsScreen.tsx'
import { MarketingCommunicationScreen } from '#/features/account/preferences/MarketingCommunicationScreen.tsx'
import { NotificationSettingsScreen } from '#/features/account/preferences/NotificationSettingsScreen.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

/** A session that was locked has kept its role, but knows neither user nor profile; here nothing is configured either. */
test.each([
  AccountSettingsMenu,
  ChangeEmailExistingScreen,
  ChangePasswordExistingScreen,
  ConfirmPasswordScreen,
  DataHistoryScreen,
  DeactivateAccountScreen,
  DeleteAccountReasonScreen,
  LanguageSettingsScreen,
  MarketingCommunicationScreen,
  NotificationSettingsScreen,
  PrivacyPolicyScreen,
  SmsPreferencesScreen,
  UnsubscribeAccountScreen,
])('%o shows its way back in a locked session', async (Screen) => {
  // The inner double quotes belong to the value: it is the JSON text of a string, not the bare
  // word. It has to be stored before the render, so that the role is there when the app first
  // reads it.
  localStorage.setItem('role', '"candidate"')
  const screen = await renderInApp(<Screen />)
  // The assertion retries until the link shows or time runs out, so a header that renders late
  // still passes. The locator must match a single element: a second link in the banner fails the
  // test as surely as none.
  await expect.element(screen.getByRole('banner').getByRole('link')).toBeVisible()
})
