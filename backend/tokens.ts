import { createPrivateKey, createPublicKey, randomUUID } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { errors, jwtVerify, SignJWT } from 'jose'
import { refuse } from './api.ts'

/** Signs for the stand-in alone: development builds trust its public half, release builds trust the backend's key. */
const key = createPrivateKey(readFileSync(new URL('development-only-key.pem', import.meta.url)))
const publicKey = createPublicKey(key)

/** No token is like another, also of those made in the same second. */
const sign = (claims: Record<string, unknown>, lifetime: string) =>
  new SignJWT(claims)
    .setProtectedHeader({ alg: 'RS256' })
    .setJti(randomUUID())
    .setIssuedAt()
    .setExpirationTime(lifetime)
    .sign(key)

interface Session {
  userId: string
  tenantId: number
  requirePasswordUpdate?: boolean
  /** "8h", or a past time such as "1h ago" for an expired one. */
  lifetime?: string
}

/** The token with which the backend answers a sign-in. */
export const sessionToken = ({ userId, tenantId, requirePasswordUpdate = false, lifetime = '8h' }: Session) =>
  sign({ iss: 'rwmbackend', sub: userId, tenantId, scopes: [], requirePasswordUpdate }, lifetime)

/** The identity provider's token for the same person. */
export const identityToken = (issuer: string, userId: string, email: string, lifetime = '1h') =>
  sign({ iss: issuer, sub: userId, email }, lifetime)

/** The claims of the request's token; a missing, foreign or expired one ends the request as the backend does. */
export const readToken = async (authorization = '') => {
  const token = authorization.replace(/^Bearer /, '')
  try {
    return (await jwtVerify(token, publicKey, { algorithms: ['RS256'] })).payload
  } catch (error) {
    const frameworkError = error instanceof errors.JWTExpired ? 'JwtTokenExpiredError' : 'JwtInvalidError'
    return refuse(401, 'AuthAzureIdpPayloadVerificationError', { frameworkError })
  }
}
