import { decide } from '#/auth/decisions.ts'
import { hasCodeVerifier, takeCodeVerifier } from '#/auth/pkce.ts'
import { currentRoute } from '#/lib/addresses.ts'
import { closeHiddenBrowser, isHiddenBrowserInSight } from '#/phone/inAppBrowser.ts'
import { forgetPage } from '#/store/pageHistory.ts'

/*
 * The one place that knows how a sign-in at the identity provider stands. Its page lies ready or comes while the app shows
 * the page on which it was asked for. It goes on while the user has it before them, and then while the landing deals with
 * the answer. Whoever closes it, or opens any other page of the app, has ended it.
 */

/** Where the provider's answer arrives, and what waits behind its page. */
export const landingRoute = '/aadlogin/token'

/** The app waits for the provider's answer. The page that only lies ready has none to give. */
export const isAnswerDue = () => hasCodeVerifier() && isHiddenBrowserInSight() !== false

let waiting: (() => void) | undefined

/**
 * For what would lead the user away, such as a tapped message. It waits while they are at work in the window above the app,
 * and while they are being signed in; of several, the last one opens then.
 */
export const whenBack = (open: () => void) => {
  if (isHiddenBrowserInSight() || currentRoute() === landingRoute) waiting = open
  else open()
}

/** Nobody needs the page that lies ready or comes. Whoever asks for it after all has it prepared anew. */
export const dropPage = () => {
  if (isHiddenBrowserInSight() === undefined) return
  takeCodeVerifier()
  void closeHiddenBrowser()
}

/** The user is back from the provider's page, or has gone on without it. */
export const endVisit = () => {
  dropPage()
  const open = waiting
  waiting = undefined
  open?.()
}

let route = currentRoute()

/** Runs at each step of the app, before the page is drawn to which it leads. */
export const followUser = () => {
  const former = route
  route = currentRoute()
  if ([former, landingRoute].includes(route)) return
  if (former === landingRoute) decide()
  // What it was opened with works once.
  forgetPage(landingRoute)
  endVisit()
}
