import type { Context } from 'hono'
import { type Endpoints, refuse } from '../api.ts'
import type { Facts } from '../facts/facts.ts'
import { sessionToken } from '../tokens.ts'

/** Every account may sign in to every tenant, so that one person can try all brands. */
export const tenantOf = (c: Context) => Number(c.req.header('X-TenantId')) || 100

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase()

export const findByEmail = (facts: Facts, email = '') =>
  facts.accounts.find(({ user }) => isSame(user.email, email.trim()))

export const authEndpoints: Endpoints = (api, facts) => {
  const signIn = async (c: Context) => {
    const { email, password } = await c.req.json<{ email: string; password: string }>()
    const account = findByEmail(facts, email) ?? refuse(401, 'UserNotFoundError')
    if (account.password !== password) refuse(401, 'BadCredentialsError')
    return account
  }
  const tokenFor = async (c: Context, account: Awaited<ReturnType<typeof signIn>>) =>
    c.text(
      await sessionToken({
        userId: account.id,
        tenantId: tenantOf(c),
        requirePasswordUpdate: account.requirePasswordUpdate,
      }),
    )

  api.post('/auth/login', async (c) => tokenFor(c, await signIn(c)))
  api.post('/auth/login-nam', async (c) => {
    const account = await signIn(c)
    return account.isEmailConfirmed
      ? tokenFor(c, account)
      : c.json({ email: account.user.email, isEmailConfirmed: false })
  })
  api.post('/auth/logout', (c) => c.json(true))
}
