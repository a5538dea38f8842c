/*
 * Renders the whole start page in a browser against the app's real store and checks what a visitor
 * is offered: the ways in for an applicant, on a desktop and for a returning user, the hidden
 * version panel, and the notice of a deleted account. State is set through the store and storage
 * before each render, because the page reads part of it only on mounting.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import StartPage from '#/features/home/start/StartPage.tsx'
import { availableMethod } from '#/phone/biometrics.ts'
import { isMobile } from '#/phone/platform.ts'
import { setRedirect } from '#/store/redirect.ts'
import { auth } from '#/store/slices/auth.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { featureConfiguration } from '#/store/slices/featureConfiguration.ts'
import { setStoredTenantId } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { setRefreshTokenState } from '#/store/tokens.ts'
import { renderInApp } from '../../../../tests/helpers/renderInApp.tsx'

// With `spy` the modules keep their real behaviour, and a test overrides just the functions it
// needs.
vi.mock('#/phone/platform.ts', { spy: true })
vi.mock('#/phone/biometrics.ts', { spy: true })

const configure = (feature: string, config: object) =>
  store.dispatch(featureConfiguration.actions.setFeatureConfigurations([{ feature, isEnabled: true, config }]))

// The store outlives each test, so redirect, configuration and stored tenant are put back here.
// The page counts as opened on a phone unless a test says otherwise.
beforeEach(() => {
  localStorage.clear()
  setStoredTenantId(100)
  vi.mocked(isMobile).mockReturnValue(true)
  setRedirect(store.dispatch, null, null)
  store.dispatch(featureConfiguration.actions.setFeatureConfigurations([]))
  vi.spyOn(window, 'fetch').mockResolvedValue(Response.json([]))
})

test('a guest who wants to apply for a job can only sign in, sign up or go back', async () => {
  // The second path is what makes the page treat the guest as an applicant; the first is where
  // sign-in should lead.
  setRedirect(store.dispatch, '/application/apply-for-job/7', '/application/job-description/7')
  const screen = await renderInApp(<StartPage />)
  await expect.element(screen.getByText('guestUserJobApplyMessage')).toBeVisible()
  await expect.element(screen.getByText('home.createAccount')).toBeVisible()
  await expect.element(screen.getByRole('button', { name: 'header.back' })).toBeVisible()
  // `query` looks once and doesn't wait, so absence is checked only after awaited elements prove
  // that the page has rendered.
  expect(screen.getByText('home.continueAsGuest').query()).toBeNull()
})

test('a desktop browser is told to use the phone', async () => {
  vi.mocked(isMobile).mockReturnValue(false)
  const screen = await renderInApp(<StartPage />)
  await expect.element(screen.getByText('home.desktopIndication.title')).toBeVisible()
  expect(screen.getByText('home.signIn').query()).toBeNull()
})

test('the last user may return by face while the phone holds the refresh token', async () => {
  vi.mocked(availableMethod).mockResolvedValue('face-id')
  configure('Login', { isIdpEnabled: true, isBiometricEnabled: true, authMethods: [] })
  // The configuration already allows biometrics here, but no refresh token is kept yet, so the
  // button must be missing.
  const before = await renderInApp(<StartPage />)
  await expect.element(before.getByText('home.signIn')).toBeVisible()
  expect(before.getByText('home.idpFaceIdSignIn').query()).toBeNull()
  await before.unmount()
  store.dispatch(tenant.actions.setTenant({ tenantId: 117, tenantAlias: '', tenantName: '' }))
  setRefreshTokenState({ token: 'refresh', action: 'signIn', tenantId: 117 })
  const screen = await renderInApp(<StartPage />)
  const byFace = screen.getByText('home.idpFaceIdSignIn')
  await expect.element(byFace).toBeVisible()
  await screen.unmount()

  // The kept token still belongs to 117 while the tenant is now 116, so it no longer counts as
  // this tenant's.
  store.dispatch(tenant.actions.setTenant({ tenantId: 116, tenantAlias: '', tenantName: '' }))
  const elsewhere = await renderInApp(<StartPage />)
  await expect.element(elsewhere.getByText('home.signIn')).toBeVisible()
  expect(byFace.query(), 'after a change of country').toBeNull()
  await elsewhere.unmount()

  // As an earlier version has kept it.
  setRefreshTokenState({ token: 'refresh', action: 'signIn' })
  // A token state without a tenant is accepted for whichever tenant is current, here 116.
  await renderInApp(<StartPage />)
  await expect.element(byFace).toBeVisible()
})

test('the eighth quick tap on the logo shows what the backend runs', async () => {
  const screen = await renderInApp(<StartPage />)
  const logo = screen.container.querySelector('.feature-home > div > svg')!.parentElement!
  // Seven clicks bring the count to 7, one short of the 8 needed. The eighth has to follow within
  // a second of the seventh, so the checks in between must stay quick.
  for (let taps = 0; taps < 7; taps++) logo.click()
  await expect.element(screen.getByText('home.signIn')).toBeVisible()
  expect(screen.getByText('Close', { exact: true }).query()).toBeNull()
  logo.click()
  await screen.getByText('Close', { exact: true }).click()
})

test('a deleted account is named as the reason, once', async () => {
  store.dispatch(auth.actions.isAccountDeleted(true))
  // Both reasons for the dialog are set at once; the deleted account must win over the expired
  // session.
  const screen = await renderInApp(<StartPage />, { state: { showExpiredSessionDialog: true } })
  await expect.element(screen.getByText('accountDeleteMessage')).toBeVisible()
  await screen.getByText('sessionExpired.ok').click()
  expect(store.getState().auth.isAccountDeleted).toBe(false)
})
