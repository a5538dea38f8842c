import type { ValueOf } from '#/lib/constantTable.ts'

/** The user flows of the identity provider. */
export const B2cAction = { signIn: 'signIn', signUp: 'signUp', resetPassword: 'resetPassword' } as const
export type B2cAction = ValueOf<typeof B2cAction>

/** The session token. The embedded on-site product is handed this record too, so its names bind. */
export interface StoredToken {
  /** The value of the `authorization` header. */
  token: string
  sub: string
  tenantId?: number
  /** Seconds since the epoch. */
  exp: number
  iss: string
  scopes: string[]
  requirePasswordUpdate: boolean
}

export interface RefreshTokenState {
  token: string
  action: B2cAction
  /** No other tenant's sign-in takes it. Earlier versions have kept none. */
  tenantId?: number
}
