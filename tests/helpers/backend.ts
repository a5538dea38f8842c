import { expect, type Page, test as base } from '@playwright/test'
import { makeBackend } from '../../backend/app.ts'
import { type Facts, makeFacts } from '../../backend/facts/facts.ts'
import { sessionToken } from '../../backend/tokens.ts'
import { wait } from '#/lib/wait.ts'

interface Call {
  method: string
  /** Below the backend's address, with its query: "tenant/100/user/u1". */
  path: string
  headers: Record<string, string>
  body: string | null
}

interface Backend {
  /** What the backend knows. Alter it before the page asks. */
  facts: Facts
  /** The requests so far, in their order. */
  calls: Call[]
  /** The requests so far whose method and path match, such as /^POST auth/. */
  callsTo: (pattern: RegExp) => Call[]
}

/** With SLOW=1000 each request and its answer take a random time of up to a second together, as on a phone's network. */
const travel = () => wait((Math.random() * Number(process.env.SLOW ?? 0)) / 2)

/** Answers all requests of a page's backend and identity provider inside the test's process. */
const answer = async (page: Page): Promise<Backend> => {
  const facts = makeFacts()
  const backend = makeBackend(facts)
  const calls: Call[] = []
  // When a page's last route is taken off, Playwright answers what is under way twice: this one, for no address, stays.
  await page.route(/(?!)/, () => undefined)
  await page.context().route(/\/(rwmBackend|idp)\//, async (route) => {
    const request = route.request()
    const [method, headers, body] = [request.method(), await request.allHeaders(), request.postDataBuffer()]
    const { pathname, search } = new URL(request.url())
    calls.push({ method, path: (pathname + search).replace('/rwmBackend/', ''), headers, body: request.postData() })
    await travel()
    const reply = await backend.request(request.url(), { method, headers, body: body && new Uint8Array(body) })
    await travel()
    await route.fulfill({
      status: reply.status,
      headers: Object.fromEntries(reply.headers),
      body: Buffer.from(await reply.arrayBuffer()),
    })
  })
  return { facts, calls, callsTo: (pattern) => calls.filter(({ method, path }) => pattern.test(`${method} ${path}`)) }
}

/** Collects the keys that the page shows in place of a text; the translation library names them on the console. */
const watchTexts = (page: Page) => {
  const missing = new Set<string>()
  page.on('console', (message) => {
    const [, key] = /missingKey (.*)/.exec(message.text()) ?? []
    if (key) missing.add(key)
  })
  return missing
}

/**
 * Playwright's test, with a backend of its own for each: `test('…', async ({ page, backend }) => …)`.
 * Whatever else a test looks at, it fails when a text is missing.
 */
export const test = base.extend<{ backend: Backend }>({
  backend: [
    async ({ page }, use) => {
      const missing = watchTexts(page)
      await use(await answer(page))
      expect([...missing], 'texts missing under backend/texts').toEqual([])
    },
    { auto: true },
  ],
})

/** Lets the page start in a chosen tenant, as a guest. Who signs in has seen the news. */
export const chooseTenant = (page: Page, tenantId = 100) =>
  remember(page, { ...tenantEntries(tenantId), splashNews: 'user-1' })

/**
 * Lets the page start with this person signed in: "candidate", "associate", … (the name before the "@").
 * `news` are those that they have seen.
 */
export const signIn = async (
  page: Page,
  name: string,
  { tenantId: chosen, lifetime = '8h', news = 'user-1' }: { tenantId?: number; lifetime?: string; news?: string } = {},
) => {
  const account = makeFacts().accounts.find(({ user }) => user.email.startsWith(`${name}@`))
  if (!account) throw new Error(`There is no account ${name}`)
  const tenantId = chosen ?? account.user.tenantId
  const token = await sessionToken({ userId: account.id, tenantId, lifetime })
  const claims = JSON.parse(Buffer.from(token.split('.')[1]!, 'base64url').toString()) as object
  await remember(page, {
    ...tenantEntries(tenantId),
    splashNews: news,
    role: JSON.stringify(account.user.role.name),
    idToken: JSON.stringify({ ...claims, token }),
  })
}

const tenantEntries = (tenantId: number) => ({ tenantId: String(tenantId), selectedTenantId: String(tenantId) })

/** Fills local storage before the first page loads, and only then: what the app does with it later counts. */
const remember = (page: Page, entries: Record<string, string>) =>
  page.addInitScript((entries: Record<string, string>) => {
    if (sessionStorage.getItem('remembered')) return
    sessionStorage.setItem('remembered', 'true')
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value)
  }, entries)
