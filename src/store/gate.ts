import { type ComponentMappingConfig, FeatureName } from '#/lib/records/featureConfig.ts'
import type { RoleName } from '#/lib/records/role.ts'
import { findFeatureConfig } from '#/store/featureConfig.ts'
import { readJson } from '#/store/storage.ts'
import type { RootState } from '#/store/store.ts'
import { getIdToken } from '#/store/tokens.ts'

/** Read afresh on every call; a stored null is a guest's too. */
export const storedRole = () => readJson<RoleName | null>('role')

/** The phone knows its user, who needn't be let in: the app may just be starting, or locked. */
export const isUserKnown = () => Boolean(storedRole())

export const newPasswordRoute = '/password/force-update'

/** Only the sign-in that asks for a confirmed address demands a new password. */
export const isPasswordDue = ({ featureConfiguration }: RootState, token = getIdToken()) => {
  const mapping = findFeatureConfig(FeatureName.ComponentMapping, featureConfiguration.featureConfigs)
  return (mapping?.config as ComponentMappingConfig)?.login === 'login-ca' && token?.requirePasswordUpdate
}

/**
 * The one place that tells who isn't let in yet: the route on which a known user must first prove who they are, or choose
 * a new password. There is none for guests, and for those who are in.
 */
export const closedGate = (state: RootState) => {
  if (!isUserKnown()) return undefined
  if (!state.auth.userId || state.auth.isLocked) return '/'
  return isPasswordDue(state) ? newPasswordRoute : undefined
}
