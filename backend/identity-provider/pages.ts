import { providerPages } from '../../provider-pages/pages.ts'
import { formOf, type PageName } from './forms.ts'

/** Stands in for a tenant without templates of its own. */
const plainTemplate = `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Development identity provider</title>
    <style>
      body { font: 16px/1.5 system-ui, sans-serif; max-width: 26rem; margin: 2rem auto; padding: 0 1rem; }
      label { display: block; margin-top: 1rem; }
      input { box-sizing: border-box; width: 100%; font: inherit; padding: 0.6rem; }
      button { font: inherit; margin: 1rem 0.5rem 0 0; padding: 0.6rem 1rem; }
    </style>
  </head>
  <body>
    <h1 id="header">Development identity provider</h1>
    <div id="api"></div>
  </body>
</html>`

/** A page of a user flow: the tenant's template with the provider's form in its element "api". */
export const pageOf = async (page: PageName, tenant: string, address: string, message = '') => {
  const template = providerPages.get(`${tenant}/${page}.html`)?.() ?? plainTemplate
  const form = String(await formOf(page, address, message))
  return template.replace('<div id="api">', (start) => start + form)
}
