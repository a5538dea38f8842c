import Box from '@mui/material/Box'
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useState, useTransition } from 'react'
import { Router } from 'react-router'
import { leaveAtOnce } from '#/auth/logout.ts'
import { followUser } from '#/auth/providerVisit.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { skipSecondTap } from '#/lib/secondTap.ts'
import { closedGate, newPasswordRoute } from '#/store/gate.ts'
import { currentLocation, forgetPage, listenToHistory, noteDrawn, pageHistory } from '#/store/pageHistory.ts'
import { store, useAppSelector } from '#/store/store.ts'

/**
 * Keeps the route in the page's fragment: setting the fragment from anywhere navigates. The library's own router does the
 * same, but doesn't tell that a screen is on its way.
 */
export function AppRouter({ children }: { children: ReactNode }) {
  const [location, setLocation] = useState(currentLocation)
  const [isLoading, startTransition] = useTransition()
  const follow = useEffectEvent(() => {
    followUser()
    const next = currentLocation()
    const hasLeft = location.pathname === newPasswordRoute && next.pathname !== newPasswordRoute
    // Whoever goes on without a new password does so as a guest.
    if (hasLeft && closedGate(store.getState()) === newPasswordRoute) void leaveAtOnce()
    startTransition(() => setLocation(next))
  })
  useLayoutEffect(() => listenToHistory(() => follow()), [])
  useLayoutEffect(() => noteDrawn(location), [location])
  useLayoutEffect(skipSecondTap, [location.pathname])
  const userId = useAppSelector((state) => (closedGate(state) ? null : state.auth.userId))
  useEffect(() => {
    if (!userId) return
    // The start page would lead a signed-in user on at once, and the goodbye would lock the app again.
    forgetPage('/')
    forgetPage('/idle')
  }, [userId])
  return (
    <Router location={location} navigator={pageHistory}>
      {children}
      {isLoading && <ScreenOnItsWay />}
    </Router>
  )
}

/**
 * The screen that the user leaves stays until the next one can be drawn. A wait that can be noticed shows on it, and takes no
 * taps: whoever changes their mind goes elsewhere.
 */
function ScreenOnItsWay() {
  return (
    <Box
      sx={{
        position: 'relative',
        zIndex: 'tooltip',
        pointerEvents: 'none',
        visibility: 'hidden',
        animation: 'appear 0s 0.4s forwards',
        '@keyframes appear': { to: { visibility: 'visible' } },
      }}
    >
      <LoadingIndicator />
    </Box>
  )
}
