/*
 * Signs users in and handles what surrounds it: confirmation mails, forgotten and changed
 * passwords, and new email addresses. State sits on the accounts in the facts, such as the count
 * of wrong passwords, the confirmation flag and the address waiting to be verified. Flows by mail
 * have two steps: one endpoint adds a mail with a link, a later one receives the code from it and
 * finds the account again. A successful sign-in is answered with a session token as plain text.
 */
import type { Context } from 'hono'
import { type Endpoints, find, refuse } from '../api.ts'
import { type Account, findByEmail, passwordFault } from '../facts/accounts.ts'
import type { Facts } from '../facts/facts.ts'
import { sessionToken } from '../tokens.ts'

/** Every account may sign in to every tenant, so that one person can try all brands. */
const tenantOf = (c: Context) => Number(c.req.header('X-TenantId')) || 100

/**
 * The values follow a hash, so the browser keeps them to itself when it loads the page:
 * '/verify/email#tenantId=100&code=u2'. The link is relative; `makeBackend` completes it for
 * whoever listens for mails.
 */
const mailLink = (route: string, account: Account) => `${route}#tenantId=${account.user.tenantId}&code=${account.id}`

export const confirmationMail = (account: Account) => ({
  to: account.user.email,
  subject: 'Confirm your email address',
  link: mailLink('/verify/email', account),
})

/**
 * From this count on, an account is locked.
 */
const mostWrongPasswords = 6

/**
 * Wrong passwords one to four give `BadCredentialsError`, the fifth the warning of a last attempt,
 * the sixth `BadCredentialsError` again. After that each try ends with `AccountLockedError`.
 */
const signedIn = async (c: Context, facts: Facts) => {
  const { email, password } = await c.req.json<{ email: string; password: string }>()
  const account = findByEmail(facts.accounts, email) ?? refuse(401, 'UserNotFoundError')
  // Checked before the password, so a locked account stays locked even for the right one. A
  // password reset sets the count back and opens it again.
  if (account.wrongPasswords >= mostWrongPasswords) refuse(401, 'AccountLockedError')
  if (account.password !== password) {
    account.wrongPasswords++
    const isLastWarning = account.wrongPasswords === mostWrongPasswords - 1
    refuse(401, isLastWarning ? 'UserNotFoundLastAttemptError' : 'BadCredentialsError')
  }
  // Only wrong passwords in a row count towards the lock.
  account.wrongPasswords = 0
  return account
}

/**
 * The token is for the tenant in the request's header, not the one the account was made for.
 */
const answerToken = async (c: Context, { id, requirePasswordUpdate }: Account) =>
  c.text(await sessionToken({ userId: id, tenantId: tenantOf(c), requirePasswordUpdate }))

/**
 * Both checks come before the assignment, so a refused password changes nothing. A new one also
 * lifts the lock and any demand for an update.
 */
const changePassword = (account: Account, password: string) => {
  const fault = passwordFault(password)
  if (fault) refuse(400, fault)
  if (account.password === password) refuse(400, 'PasswordHistoryMatchError')
  Object.assign(account, { password, requirePasswordUpdate: false, wrongPasswords: 0 })
}

export const authEndpoints: Endpoints = (api, facts) => {
  // The code in a mail's link is the account's id.
  const accountOf = (code: unknown) => find(facts.accounts, { id: code })

  api.post('/auth/login', async (c) => answerToken(c, await signedIn(c, facts)))
  // Unlike `/auth/login`, this asks for a confirmed address. Without one the reply is still a 200,
  // but an object in place of the token, so the caller has to tell the two apart.
  api.post('/auth/login-nam', async (c) => {
    const account = await signedIn(c, facts)
    return account.isEmailConfirmed
      ? answerToken(c, account)
      : c.json({ email: account.user.email, isEmailConfirmed: false })
  })
  api.post('/auth/logout', async (c) => {
    const { userId } = await c.req.json<{ userId: string }>()
    // No session is stored that could be ended; the one thing checked is whether the account still
    // exists.
    if (!facts.accounts.some(({ id }) => id === userId)) refuse(401, 'AccountDeleted')
    return c.json(true)
  })

  api.post('/auth/generate-confirmation-mail', async (c) => {
    const { email } = await c.req.json<{ email: string }>()
    // An unknown address throws while the mail is being made, so nothing is added to the list.
    facts.mails.push(confirmationMail(findByEmail(facts.accounts, email) ?? refuse(404, 'UserNotFoundError')))
    return c.json(true)
  })
  api.post('/tenant/:tenantId/user/confirm-email', (c) => {
    accountOf(c.req.query('code')).isEmailConfirmed = true
    return c.json(true)
  })

  api.post('/auth/forgot-password', async (c) => {
    const { email } = await c.req.json<{ email: string }>()
    const account = findByEmail(facts.accounts, email)
    // Whether the address has an account stays the backend's secret.
    if (account) facts.mails.push({ to: email, subject: 'New password', link: mailLink('/password/reset', account) })
    return c.json(true)
  })
  api.post('/auth/reset-password', async (c) => {
    const { resetCode, password } = await c.req.json<{ resetCode: string; password: string }>()
    // The code stands in for the old password. Choosing the current password again is refused here
    // as well.
    changePassword(accountOf(resetCode), password)
    return c.json(true)
  })
  // The two paths differ only in that `change-password` also sends a mail; the new password counts
  // at once in both.
  api.on('POST', ['/auth/update-password', '/auth/change-password'], async (c) => {
    const { email, oldPassword, newPassword } = await c.req.json<Record<string, string>>()
    const account = findByEmail(facts.accounts, email) ?? refuse(404, 'UserNotFoundError')
    if (account.password !== oldPassword) refuse(401, 'BadCredentialsError')
    changePassword(account, newPassword ?? '')
    if (c.req.path.endsWith('change-password')) {
      facts.mails.push({
        to: account.user.email,
        subject: 'Confirm your new password',
        link: mailLink('/verify/password', account),
      })
    }
    // Made after the change, so the new token no longer demands a password update.
    return answerToken(c, account)
  })
  api.post('/auth/confirm-password', async (c) => {
    const { id, password } = await c.req.json<{ id: string; password: string }>()
    // A wrong password is an ordinary reply of false here and does not count towards the lock.
    return c.json({ passwordValid: accountOf(id).password === password })
  })
  api.post('/auth/change-email', async (c) => {
    const { email, newEmail, password } = await c.req.json<Record<string, string>>()
    const account = findByEmail(facts.accounts, email) ?? refuse(404, 'UserNotFoundError')
    if (account.password !== password) refuse(401, 'BadCredentialsError')
    // The new address only waits here; the account keeps the old one until the code from the mail
    // arrives at `/auth/verify-new-email`.
    account.newEmail = newEmail
    const link = `/verify/email-new#code=${account.id}`
    facts.mails.push({ to: newEmail ?? '', subject: 'Confirm your new email address', link })
    return c.json(true)
  })
  api.post('/auth/verify-new-email', async (c) => {
    const account = accountOf((await c.req.json<{ emailValidationCode: string }>()).emailValidationCode)
    // With no address waiting, the present one stays. The waiting address is not cleared, so
    // opening the link twice gives the same result.
    account.user.email = account.newEmail ?? account.user.email
    return c.json(true)
  })
  api.post('/auth/verify-new-password', async (c) => {
    // The lookup is the whole check: an unknown code ends with a 404. The password itself was
    // already changed when the mail went out.
    accountOf((await c.req.json<{ resetCode: string }>()).resetCode)
    return c.json(true)
  })
  api.get('/site-core/account/status', (c) => c.json({ status: false }))

  api.get('/tenant/:tenantId/user/verify-email', (c) =>
    c.json(Boolean(findByEmail(facts.accounts, c.req.query('email')))),
  )
  api.post('/auth/verify-nam-email-registered', async (c) =>
    c.json(Boolean(findByEmail(facts.accounts, (await c.req.json<{ email: string }>()).email))),
  )
  api.get('/auth/idp-registered-brands-by-email', (c) => {
    const account = findByEmail(facts.accounts, c.req.query('email'))
    if (!account) return c.json({ existsOnB2C: false })
    const brandsWhereUserExists = [{ id: account.user.tenantId, name: 'Halvex' }]
    return c.json({ existsOnB2C: true, brandsWhereUserExists, isAccountDeleted: false })
  })
}
