import { type ComponentType, type ReactNode, useState } from 'react'
import { createPath, Navigate, useLocation } from 'react-router'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import type { MegaMenuConfig } from '#/lib/records/menu.ts'
import { isAssociate, isGuest } from '#/store/roles.ts'
import { getSelectedTenantId, writeText } from '#/store/storage.ts'
import { type RootState, useAppSelector } from '#/store/store.ts'
import { webEnabledTenantIds } from '#/tenant/tenantTable.ts'

export type Guard = (state: RootState) => unknown

export const isSignedIn: Guard = () => !isGuest()

/** Until a tenant is chosen, the start route offers the choice. */
export const hasChosenTenant: Guard = () => Boolean(getSelectedTenantId())

/** The chosen tenant may be used in a desktop browser. */
export const usesWebTenant: Guard = () => webEnabledTenantIds.includes(Number(getSelectedTenantId()))

/** Whether a role's menu leads to the information on sick leave pay. */
export const offersSickLeavePay = (config: MegaMenuConfig | null, role: keyof MegaMenuConfig) =>
  Boolean(
    config?.[role]?.menu
      ?.find(({ id }) => id === 'myEmployment')
      ?.items?.some(({ id }) => id === 'myEmployment_sickLeavePay'),
  )

/** The associates' menu decides for every role. */
export const hasSickLeavePay: Guard = ({ featureConfiguration }) =>
  offersSickLeavePay(featureConfiguration.megaMenu, 'associate')

/** A screen; one in a bundle of its own can be fetched ahead. */
export type Screen = ComponentType & { preload?: () => Promise<unknown> }

/** What becomes of a refused visitor. */
export interface Refusal {
  /** Shown in place of the screen. */
  fallback?: Screen
  /** Where the visitor goes, to come back after signing in. Without one they go back a step. */
  fallbackPath?: string
  /** For screens that outlive the sign-out which they cause: the guard is asked on opening only. */
  testsOnce?: boolean
}

/** For the rows of the route tables: whoever may not enter goes to the start page. */
export const signedIn = { guard: isSignedIn, fallbackPath: '/' } satisfies Refusal & { guard: Guard }
export const forAssociates = { guard: isAssociate, fallbackPath: '/' } satisfies Refusal & { guard: Guard }

/** Shows a screen only while its guard passes. */
export function Guarded({
  guard,
  fallback: Fallback,
  fallbackPath,
  testsOnce,
  children,
}: Refusal & { guard: Guard; children: ReactNode }) {
  const passes = useAppSelector((state) => Boolean(guard(state)))
  const [hasPassed] = useState(passes)
  if (passes || (testsOnce && hasPassed)) return children
  return Fallback ? <Fallback /> : <Refused path={fallbackPath} />
}

export function Refused({ path }: { path?: string }) {
  const location = useLocation()
  const goBack = useGoBack()
  useOnce(() => {
    if (!path) return void goBack()
    // Another sign-in would not let in whoever is in already.
    if (isGuest()) writeText('attemptedPath', createPath(location))
  })
  return path ? <Navigate to={path} replace /> : null
}
