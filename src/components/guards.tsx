import { type ReactNode, useState } from 'react'
import { Navigate, useLocation, useNavigate } from 'react-router'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { isGuest } from '#/store/roles.ts'
import { writeText } from '#/store/storage.ts'
import { type RootState, useAppSelector } from '#/store/store.ts'

export type Guard = (state: RootState) => unknown

export const isSignedIn: Guard = () => !isGuest()

/** What becomes of a refused visitor. */
export interface Refusal {
  /** Shown in place of the screen. */
  fallback?: ReactNode
  /** Where the visitor goes, to come back after signing in. Without one they go back a step. */
  fallbackPath?: string
  /** For screens that outlive the sign-out which they cause: the guard is asked on opening only. */
  testsOnce?: boolean
}

/** Shows a screen only while its guard passes. */
export function Guarded({
  guard,
  fallback,
  fallbackPath,
  testsOnce,
  children,
}: Refusal & { guard: Guard; children: ReactNode }) {
  const passes = useAppSelector((state) => Boolean(guard(state)))
  const [hasPassed] = useState(passes)
  if (passes || (testsOnce && hasPassed)) return children
  return fallback ?? <Refused path={fallbackPath} />
}

function Refused({ path }: { path?: string }) {
  const { pathname } = useLocation()
  const navigate = useNavigate()
  useOnce(() => (path ? writeText('attemptedPath', pathname) : void navigate(-1)))
  return path ? <Navigate to={path} replace /> : null
}
