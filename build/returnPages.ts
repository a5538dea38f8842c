/** Paths of the site to which mails and the services around the app lead. Each is also a route of the app. */
export const returnPaths = [
  'aadlogin/token',
  'onboarding',
  'password/reset',
  'verify/email',
  'verify/email-new',
  'verify/password',
]

/** Leads on to the route of its own path, with what it was given as the query. */
export const returnPage = `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <title>Lumo4</title>
    <script>
      // The app lives at the site's root and routes by the fragment. Codes must not stay behind in the history.
      const given = [location.hash, location.search].map((part) => part.slice(1)).filter(Boolean).join('&')
      const route = location.pathname.replace(/\\/(index\\.html)?$/, '')
      location.replace('/#' + route + (given && '?' + given))
    </script>
  </head>
  <body></body>
</html>
`
