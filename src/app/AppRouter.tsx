import Box from '@mui/material/Box'
import { type ReactNode, useLayoutEffect, useState, useTransition } from 'react'
import { type Location, NavigationType, Router, UNSAFE_createHashHistory as createHashHistory } from 'react-router'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { skipSecondTap } from '#/lib/secondTap.ts'
import { store } from '#/store/store.ts'

const history = createHashHistory({ v5Compat: true })
const push = history.push.bind(history)
const replace = history.replace.bind(history)

interface Owned {
  owner?: string
}

/** What a signed-in user takes along to a page bears their id. */
const owned = (state: unknown) => {
  const { userId } = store.getState().auth
  return userId && state && typeof state === 'object' ? { ...state, owner: userId } : state
}

/** Whoever steps back to a former user's page doesn't find there what that user had taken along. */
const unlessForeign = (location: Location): Location => {
  const { owner } = (location.state ?? {}) as Owned
  return owner && owner !== store.getState().auth.userId ? { ...location, state: null } : location
}

history.replace = (to, state) => replace(to, owned(state))
/** The second of two quick taps finds the place taken by the first: the way back must not lead through it twice. */
history.push = (to, state) => {
  const isThere = history.createHref(to) === history.createHref(history.location)
  if (isThere) history.replace(to, state)
  else push(to, owned(state))
}

/**
 * Keeps the route in the page's fragment: setting the fragment from anywhere navigates. The library's own router does the
 * same, but doesn't tell that a screen is on its way.
 */
export function AppRouter({ children }: { children: ReactNode }) {
  const [{ action, location }, setPlace] = useState(() => ({
    action: history.action,
    location: unlessForeign(history.location),
  }))
  const [isLoading, startTransition] = useTransition()
  useLayoutEffect(
    () =>
      history.listen(({ action, location }) => {
        const isBack = action === NavigationType.Pop
        startTransition(() => setPlace({ action, location: isBack ? unlessForeign(location) : location }))
      }),
    [],
  )
  useLayoutEffect(skipSecondTap, [location.pathname])
  return (
    <Router location={location} navigationType={action} navigator={history}>
      {children}
      {isLoading && <ScreenOnItsWay />}
    </Router>
  )
}

/** The screen that the user leaves stays until the next one can be drawn. A wait that can be noticed shows on it. */
function ScreenOnItsWay() {
  return (
    <Box
      sx={{
        position: 'fixed',
        inset: 0,
        zIndex: 'tooltip',
        visibility: 'hidden',
        animation: 'appear 0s 0.4s forwards',
        '@keyframes appear': { to: { visibility: 'visible' } },
      }}
    >
      <LoadingIndicator />
    </Box>
  )
}
