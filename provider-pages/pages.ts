import { readFileSync } from 'node:fs'
import { wordMarkOf } from '../src/components/icons/brandLogos.ts'
import { getThemeName } from '../src/tenant/tenantTable.ts'
import { looks } from '../src/tenant/themes/looks.ts'

/** The tenants whose accounts the identity provider keeps. */
const tenantIds = [101, 117]

interface Page {
  title: string
  text?: string
  /** Leads back into the app. */
  hasBackLink?: boolean
  hasLogo?: boolean
}

/** The pages of the provider's user flows; `page.js` has a row for each too. */
const pages: Record<string, Page> = {
  signin: { title: 'Sign in', hasBackLink: true },
  signup: { title: 'Create Account', hasBackLink: true },
  forgotpassword: {
    title: 'Forgot password',
    text: 'Enter your email address to reset your password.We will send you an email with a verification code to reset your password.',
    hasBackLink: true,
  },
  changepassword: {
    title: 'Password reset',
    text: 'Please enter a new password for your account',
    hasLogo: true,
  },
}

const read = (name: string) => readFileSync(new URL(name, import.meta.url), 'utf8')

/** The provider shows the page at an address of its own: style and script must be part of it. */
const documentOf = (tenantId: number, title: string, body: string) => {
  const { strong, band, accent, soft, buttonRadius } = looks[getThemeName(tenantId)]
  return `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <style>
      :root { --strong: ${strong}; --band-from: ${band[0]}; --band-to: ${band[1]}; --accent: ${accent}; --soft: ${soft}; --radius: ${buttonRadius}; }
      ${read('page.css')}
    </style>
  </head>
  ${body}
</html>
`
}

const logoOf = (tenantId: number) => {
  const { viewBox, path } = wordMarkOf(tenantId)!
  return `<svg class="logo" fill="#fff" viewBox="${viewBox}" aria-hidden="true">${path}</svg>`
}

const backLink = `<button type="button" id="back">
        <span class="material-icons" aria-hidden="true">chevron_left</span>
        <span>Go back</span>
      </button>`

const pageOf = (tenantId: number, name: string, { title, text, hasBackLink, hasLogo }: Page) =>
  documentOf(
    tenantId,
    title,
    `<body data-page="${name}">
    <header>
      ${hasBackLink ? backLink : ''}${hasLogo ? logoOf(tenantId) : ''}
      <h1 id="header">${title}</h1>
    </header>
    <main>
      ${text ? `<p>${text}</p>` : ''}
      <div id="api"></div>
    </main>
    <script>
      ${read('page.js')}
    </script>
  </body>`,
  )

const arrow = '<svg class="arrow" viewBox="0 0 48 24" aria-hidden="true"><path d="M3 12h42M35 3l10 9-10 9" /></svg>'

/** For flows that sign in and up on one page. */
const unifiedPage = (tenantId: number) =>
  documentOf(
    tenantId,
    'Sign in',
    `<body>
    <header>${arrow}${arrow}</header>
    <main><div id="api"></div></main>
    <footer>${logoOf(tenantId)}</footer>
  </body>`,
  )

/** What the identity provider fetches from the app's site below "azure-active/"; made when it is asked for. */
export const providerPages = new Map<string, () => string>()
for (const id of tenantIds) {
  for (const [name, page] of Object.entries(pages))
    providerPages.set(`tid${id}/${name}.html`, () => pageOf(id, name, page))
  providerPages.set(`tid${id}/unified.html`, () => unifiedPage(id))
  providerPages.set(`tid${id}/localization/override.en.json`, () => read('override.en.json'))
}
