/*
 * Plays the identity provider's sign-in flows for the app. GET /authorize shows a flow's first
 * page, and POST /authorize runs that page's step on the entries, which ends in an account, a
 * further page or a message on the same page. An account yields a one-time code in facts.grants,
 * which the redirect carries back to the app. POST /token then trades the code, or later a refresh
 * token, for an identity token. New accounts and changed passwords go into the shared
 * facts.accounts.
 */
import { createHash, randomUUID } from 'node:crypto'
import type { Context } from 'hono'
import { type Endpoints, find, refuse, remove } from '../api.ts'
import { type Account, findByEmail, makeAccount, passwordFault } from '../facts/accounts.ts'
import { oneTimeCode } from '../facts/associateRecords.ts'
import type { Facts } from '../facts/facts.ts'
import { newId } from '../records.ts'
import { identityToken } from '../tokens.ts'
import type { PageName } from './forms.ts'
import { pageOf } from './pages.ts'

type Entries = Partial<Record<string, string>>
/** The account with which the flow ends, the page that follows, or a fault to correct. */
type Outcome = { account: Account } | { next: PageName } | { message: string }

const loginFailed = 'Your login attempt has failed. Make sure that username and password are correct.'
/**
 * SHA-256 in base64url is the S256 form of a PKCE challenge, so the result can be compared with
 * code_challenge directly.
 */
const hash = (text: string) => createHash('sha256').update(text).digest('base64url')

/**
 * Gives the text of the first fault, or a falsy value when the password can be taken. Whatever
 * passwordFault objects to, the user reads the same sentence.
 */
const newPasswordFault = ({ newPassword = '', reenterPassword }: Entries) => {
  if (newPassword !== reenterPassword) return 'The password entry fields do not match.'
  return passwordFault(newPassword) && 'Use at least 8 characters with capital and small letters, digits and symbols.'
}

/** What each page does with the entries that it is sent. */
const steps: Record<PageName, (entries: Entries, facts: Facts, email?: string) => Outcome> = {
  signin: ({ email, password }, { accounts }) => {
    const account = findByEmail(accounts, email)
    // An unknown email with no password entry compares undefined with undefined, which is equal;
    // the check of the account itself still makes that a failed login.
    return account?.password === password && account ? { account } : { message: loginFailed }
  },
  signup: (entries, { accounts }) => {
    const { email = '', newPassword = '', emailVerificationCode } = entries
    if (emailVerificationCode !== oneTimeCode) return { message: 'Please verify your email address first.' }
    if (findByEmail(accounts, email)) return { message: 'A user with the specified ID already exists.' }
    const message = newPasswordFault(entries)
    if (message) return { message }
    const person = { id: newId(), email, role: 'candidate', firstName: '', lastName: '' } as const
    const account = makeAccount(person, { password: newPassword })
    // From here on the signin step and /token find the new account.
    accounts.push(account)
    return { account }
  },
  forgotpassword: ({ email, emailVerificationCode }, { accounts }) => {
    if (emailVerificationCode !== oneTimeCode) return { message: 'Please verify your email address first.' }
    return findByEmail(accounts, email) ? { next: 'changepassword' } : { message: 'An account could not be found.' }
  },
  changepassword: (entries, { accounts }, email) => {
    // This page's form has no email field, so the email comes from the address and not from the
    // entries.
    const account = findByEmail(accounts, email)
    const message = account ? newPasswordFault(entries) : 'An account could not be found.'
    if (message || !account) return { message: message ?? '' }
    account.password = entries.newPassword ?? ''
    return { account }
  },
}

/**
 * The page "changepassword" isn't here because no flow starts with it; it follows
 * "forgotpassword".
 */
const firstPages: Record<string, PageName> = {
  signin: 'signin',
  signup: 'signup',
  resetpassword: 'forgotpassword',
}

export const identityProvider: Endpoints = (api, facts) => {
  /** The user flow's name says what it is for and whose pages it shows: "B2C_1_LUMO4_signin_tid101". */
  const flowOf = (c: Context) => {
    // The example above gives the flow "signin" and the tenant "tid101". A name that doesn't match
    // leaves both blank, and the lookup then ends in the refusal.
    const [, flow = '', tenant = ''] = /_([a-z]+)_(tid\d+)$/.exec(c.req.query('p') ?? '') ?? []
    return { page: firstPages[flow] ?? refuse(404, 'UnknownUserFlow'), tenant }
  }

  const goBack = (c: Context, result: Record<string, string>) => {
    const parameters = new URLSearchParams({ ...result, state: c.req.query('state') ?? '' })
    // The app decodes a plus sign as a space only in values; percent-encoding is safe everywhere.
    return c.redirect(`${c.req.query('redirect_uri')}#${parameters.toString().replaceAll('+', '%20')}`)
  }

  // The form posts back to the full address, because p, redirect_uri, state and code_challenge
  // live only in its query.
  const addressOf = (c: Context) => c.req.path + new URL(c.req.url).search

  api.get('/authorize', async (c) => {
    const { page, tenant } = flowOf(c)
    return c.html(await pageOf(page, tenant, addressOf(c)))
  })

  api.post('/authorize', async (c) => {
    const entries = (await c.req.parseBody()) as Entries
    // Cancelling and the forgotten password come before the steps, since their forms may be sent
    // with fields left blank.
    if (entries.cancel) {
      const error_description = 'AADB2C90091: The user has cancelled entering self-asserted information.'
      return goBack(c, { error: 'access_denied', error_description })
    }
    if (entries.forgotPassword) {
      const hint = entries.email ? `login_hint: ${entries.email}` : ''
      const error_description = `AADB2C90118: The user has forgotten their password. ${hint}`
      return goBack(c, { error: 'access_denied', error_description })
    }
    const { page: firstPage, tenant } = flowOf(c)
    const email = c.req.query('verified')
    const page = email ? 'changepassword' : firstPage
    const outcome = steps[page](entries, facts, email)
    if ('message' in outcome) return c.html(await pageOf(page, tenant, addressOf(c), outcome.message))
    if ('next' in outcome) {
      const address = `${addressOf(c)}&verified=${encodeURIComponent(entries.email ?? '')}`
      return c.html(await pageOf(outcome.next, tenant, address))
    }
    const code = randomUUID()
    facts.grants.push({ token: code, userId: outcome.account.id, challenge: c.req.query('code_challenge') })
    return goBack(c, { code })
  })

  api.post('/token', async (c) => {
    const { tenant } = flowOf(c)
    const { code, refresh_token, code_verifier = '' } = (await c.req.parseBody()) as Entries
    const isGranted = facts.grants.some(({ token }) => token === (code ?? refresh_token))
    if (!isGranted) return c.json({ error: 'invalid_grant' }, 400)
    // Taking the grant out spends it: a second request with the same code gets "invalid_grant",
    // and so does a retry after a wrong verifier.
    const { userId, challenge } = remove(facts.grants, { token: code ?? refresh_token })!
    // Grants made for refresh tokens carry no challenge, so they need no verifier.
    if (challenge && hash(code_verifier) !== challenge) return c.json({ error: 'invalid_grant' }, 400)
    // Each refresh token works once, and its successor goes out with the new identity token.
    const newRefreshToken = randomUUID()
    facts.grants.push({ token: newRefreshToken, userId })
    const { user } = find(facts.accounts, { id: userId })
    return c.json({
      id_token: await identityToken(`https://identity.example.com/${tenant}/v2.0/`, userId, user.email),
      refresh_token: newRefreshToken,
      token_type: 'Bearer',
      expires_in: 3600,
    })
  })
}
