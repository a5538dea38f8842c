import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite'
import { tenantTable } from '../src/tenant/tenantTable.ts'
import { looks } from '../src/tenant/themes/looks.ts'
import { firstChunks } from './chunks.ts'
import { readSettings, type Settings } from './settings.ts'

const tagManager = 'https://www.googletagmanager.com'

const tagManagerTags = (id: string): HtmlTagDescriptor[] => [
  {
    tag: 'script',
    children: `window.dataLayer = [{ 'gtm.start': Date.now(), event: 'gtm.js' }]`,
    injectTo: 'head-prepend',
  },
  { tag: 'script', attrs: { async: true, src: `${tagManager}/gtm.js?id=${id}` }, injectTo: 'head' },
  {
    tag: 'noscript',
    children: [{ tag: 'iframe', attrs: { src: `${tagManager}/ns.html?id=${id}`, hidden: true, title: 'Statistics' } }],
    injectTo: 'body-prepend',
  },
]

/** The apps that open the site's links by themselves, by their ids. */
const appsOf = <Proof>(setting = '{}') => Object.entries(JSON.parse(setting) as Record<string, Proof>)

/** Where the phones ask for them. Android wants the fingerprints of the certificates, an iPhone the team that signs. */
const appLinkFiles = ({ ANDROID_APPS, IOS_APPS }: Settings) => ({
  'assetlinks.json': appsOf<string | string[]>(ANDROID_APPS).map(([app, fingerprints]) => ({
    relation: ['delegate_permission/common.handle_all_urls'],
    target: { namespace: 'android_app', package_name: app, sha256_cert_fingerprints: [fingerprints].flat() },
  })),
  'apple-app-site-association': {
    applinks: {
      details: [
        {
          appIDs: appsOf<string>(IOS_APPS).map(([app, team]) => `${team}.${app}`),
          // Pages of their own, such as the chat's, are no routes of the app.
          components: [{ '/': '*.html', exclude: true }, { '/': '*' }],
        },
      ],
    },
  },
})

const appLinks = (settings: Settings): HtmlTagDescriptor[] =>
  appsOf(settings.ANDROID_APPS).flatMap(([app]) =>
    ['/aadlogin/token', '/reg/'].map((path) => ({
      tag: 'link',
      attrs: {
        rel: 'alternate',
        href: `android-app://${app}/${settings.CANDIDATE_URL?.replace(/:?\/\//, '/').replace(/\/$/, '')}${path}`,
      },
      injectTo: 'head',
    })),
  )

/** What the page wears before the app does, close to the brand's picture: the colours that it fades between. */
const startingColours: HtmlTagDescriptor = {
  tag: 'style',
  children: tenantTable
    .map(({ id, theme = 'general' }) => {
      const band = `linear-gradient(160deg, ${looks[theme].band.join()})`
      return `#starting[data-tenant='${id}'] { background: ${band}; color: #fff }`
    })
    .join('\n'),
  injectTo: 'head',
}

/** The code of the screens comes with that of the start-up, not after it. */
const screensAhead = (html: string, bundle: Rolldown.OutputBundle = {}): HtmlTagDescriptor[] =>
  [...firstChunks(bundle)]
    .filter(({ fileName }) => !html.includes(fileName))
    .map(({ fileName }) => ({
      tag: 'link',
      attrs: { rel: 'modulepreload', crossorigin: true, href: `./${fileName}` },
      injectTo: 'head',
    }))

/** What the start page gets from the build: its title, the tag manager, the links to the Android apps, the brands' colours. */
export const pageHead = (): Plugin => {
  let settings: Settings = {}
  return {
    name: 'page-head',
    configResolved: ({ mode }) => {
      settings = readSettings(mode)
    },
    transformIndexHtml: (html, { bundle, path }) =>
      path === '/index.html'
        ? {
            html: html.replace(/<title>.*<\/title>/, `<title>${settings.APP_NAME || 'Halvex'}</title>`),
            tags: [
              ...(settings.TAG_MANAGER_ID ? tagManagerTags(settings.TAG_MANAGER_ID) : []),
              ...appLinks(settings),
              startingColours,
              ...screensAhead(html, bundle),
            ],
          }
        : html,
    generateBundle() {
      for (const [name, content] of Object.entries(appLinkFiles(settings)))
        this.emitFile({ type: 'asset', fileName: `.well-known/${name}`, source: JSON.stringify(content) })
    },
  }
}
