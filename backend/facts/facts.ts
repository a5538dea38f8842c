import { accounts } from './accounts.ts'
import { configuration } from './configuration/all.ts'
import { tenants } from './tenants.ts'

const initial = { accounts, configuration, tenants }

/** All that the stand-in backend knows. */
export type Facts = typeof initial

/** A fresh record of facts: what one backend changes, no other sees. */
export const makeFacts = (): Facts => structuredClone(initial)
