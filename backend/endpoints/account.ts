/*
 * Creates, reads, changes and deletes accounts in the shared facts, and serves the countries,
 * cities and industries to choose from. Most handlers look up the account by the user id in the
 * path and change the stored object in place, so the next read sees it. A new account starts
 * unconfirmed and sends a mail whose code is redeemed by the endpoints in `auth.ts`.
 */
import type { UserProfile } from '#/lib/records/user.ts'
import { type Endpoints, find, refuse } from '../api.ts'
import { type Deactivation, findByEmail, makeAccount, passwordFault } from '../facts/accounts.ts'
import { newId, withTenant } from '../records.ts'
import { readToken } from '../tokens.ts'
import { confirmationMail } from './auth.ts'

interface NewAccount {
  email: string
  passwordPlain: string
  firstName?: string
  lastName?: string
}

/** The account and the profile, and the lists that the forms around them offer. */
export const accountEndpoints: Endpoints = (api, facts) => {
  // Returns the stored account itself, not a copy, which is why assigning to its parts below is
  // enough to save. An unknown id ends the request with a 404.
  const accountOf = (userId: string) => find(facts.accounts, { id: userId })

  api.post('/tenant/:tenantId/user', async (c) => {
    const { email, passwordPlain, firstName = '', lastName = '' } = await c.req.json<NewAccount>()
    // `refuse` throws, so nothing after it runs. The address is checked first: one that is taken
    // gives a 409 even when the password is faulty too.
    if (findByEmail(facts.accounts, email)) refuse(409, 'UserAlreadyExistsError')
    const fault = passwordFault(passwordPlain)
    if (fault) refuse(400, fault)
    const tenantId = Number(c.req.param('tenantId'))
    // The role is fixed here and cannot be chosen in the body. Until the mailed code comes back,
    // `/auth/login-nam` answers this account without a token.
    const account = makeAccount(
      { id: newId(), email, role: 'candidate', firstName, lastName, tenantId },
      { password: passwordPlain, isEmailConfirmed: false },
    )
    facts.accounts.push(account)
    facts.mails.push(confirmationMail(account))
    return c.json({ id: account.id, tenantId })
  })
  // The tenant in the reply is the one in the path, whatever tenant the account was made for.
  api.get('/tenant/:tenantId/user/:userId', (c) =>
    c.json({ ...accountOf(c.req.param('userId')).user, tenantId: Number(c.req.param('tenantId')) }),
  )
  api.patch('/tenant/:tenantId/user/:userId', async (c) =>
    c.json(Object.assign(accountOf(c.req.param('userId')).user, await c.req.json<object>())),
  )
  /** The enrolment of each phone on which the user signs in by fingerprint. */
  const phoneTokens = new Map<string, string>()
  api.patch('/tenant/:tenantId/user/:userId/token', async (c) => {
    const { deviceId, token } = await c.req.json<{ deviceId: string; token: string }>()
    // User and device together form the key, such as 'u1 phone7', so one user can enrol several
    // phones; enrolling the same phone again replaces its token. The map belongs to this backend
    // and is not part of the facts.
    phoneTokens.set(`${c.req.param('userId')} ${deviceId}`, token)
    return c.json(true)
  })
  api.get('/tenant/:tenantId/user/:userId/:deviceId/token', (c) =>
    c.json(phoneTokens.get(`${c.req.param('userId')} ${c.req.param('deviceId')}`) ?? ''),
  )
  api.delete('/tenant/:tenantId/user/:userId', async (c) => {
    const account = accountOf(c.req.param('userId'))
    const { passwordPlain } = await c.req.json<{ passwordPlain?: string }>()
    // Without a password it is the app's own question that was answered.
    if (passwordPlain !== undefined && passwordPlain !== account.password)
      refuse(401, 'BadCredentialsError', { passwordPlain })
    // `indexOf` compares by identity, which works because `accountOf` returned the object in the
    // list. From here on, a logout with this id is answered with `AccountDeleted`.
    facts.accounts.splice(facts.accounts.indexOf(account), 1)
    return c.json(account.user)
  })

  /** Industries come as ids. */
  type ProfileChanges = Omit<UserProfile, 'industries'> & { industries?: (string | number)[] }
  // Ids are compared as text, so 3 and '3' find the same industry. Unknown ids drop out, and the
  // result follows the order of the facts, not that of the request.
  const named = (ids: (string | number)[]) => facts.industries.filter(({ id }) => ids.map(String).includes(id))
  api.post('/tenant/:tenantId/user/:userId/deactivation', async (c) => {
    const deactivation = await c.req.json<Deactivation>()
    // A reason of 1 to 255 characters passes; 256 are refused.
    if (!deactivation.reason || deactivation.reason.length > 255) refuse(400, 'DataValidationError')
    accountOf(c.req.param('userId')).deactivation = deactivation
    return c.json(true)
  })

  const profile = '/tenant/:tenantId/user/:userId/userProfile'
  api.get(profile, (c) => {
    const { userId } = c.req.param()
    // Work experiences live in a list of their own and are joined to the profile at each read.
    const workExperiences = facts.workExperiences.filter((one) => one.userId === userId)
    return c.json(withTenant(c, { ...accountOf(userId).profile, workExperiences }))
  })
  api.on(['POST', 'PUT', 'PATCH'], profile, async (c) => {
    // Documents have endpoints of their own.
    const { documents: _, industries, ...changes } = await c.req.json<ProfileChanges>()
    // All three methods merge, so even a PUT keeps the fields it does not mention. Without
    // `industries` in the body the stored ones stay, while an empty list clears them.
    return c.json(
      Object.assign(accountOf(c.req.param('userId')).profile, changes, industries && { industries: named(industries) }),
    )
  })
  api.get(`${profile}/language-preferences`, (c) =>
    c.json({
      faqUrl: '',
      payStubUrl: accountOf(c.req.param('userId')).profile.payStubUrl,
      sickLeaveUrl: 'https://sick-leave.example.com/',
    }),
  )

  api.get('/country', (c) => c.json(facts.countries))
  api.get('/city', (c) => c.json(facts.cities))
  api.get('/city/country/:country', (c) =>
    c.json(facts.cities.filter(({ country }) => country === c.req.param('country'))),
  )
  api.get('/tenants/:tenantId/industries', (c) => {
    // Both sides are lowercased and a part of the name is enough: 'CARE' finds 'Healthcare'.
    const name = c.req.query('name')?.toLowerCase() ?? ''
    return c.json(facts.industries.filter((industry) => industry.name.toLowerCase().includes(name)))
  })

  /** A person who signed in at the identity provider; the first time the account's details arrive with it. */
  api.on('PUT', ['/auth/idp-login', '/auth/idp-login-complete'], async (c) => {
    // The path names no user, so the token's subject decides whose account it is.
    const { sub } = await readToken(c.req.header('authorization'))
    const account = accountOf(String(sub))
    const { preferredLanguage, ...consents } = await c.req.json<Record<string, unknown>>()
    // Whatever the body holds besides the language is taken as consents and merged into the
    // profile.
    Object.assign(account.profile, { preferredLanguage, ...consents })
    return c.json({ userId: account.id })
  })
}
