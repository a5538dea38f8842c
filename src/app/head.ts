import { imagesBasePath } from '#/lib/addresses.ts'
import { isUserKnown } from '#/store/gate.ts'
import { brandThemeOf } from '#/tenant/themes/documents.ts'

type Tag = [name: string, attributes: Record<string, string>]

/** The tenant's manifests, icons and colours, in the order in which browsers weigh them. */
const tagsOf = (folder: string): Tag[] => [
  ['link', { rel: 'manifest', href: `${folder}/manifest.webmanifest` }],
  ['link', { rel: 'apple-touch-icon', sizes: '180x180', href: `${folder}/favicon/apple-touch-icon.png` }],
  ['link', { rel: 'manifest', href: `${folder}/favicon/site.webmanifest` }],
  ['link', { rel: 'mask-icon', href: `${folder}/favicon/safari-pinned-tab.svg`, color: '#5bbad5' }],
  ['meta', { name: 'msapplication-TileColor', content: '#da532c' }],
  ['meta', { name: 'msapplication-config', content: `${folder}/favicon/browserconfig.xml` }],
  ['meta', { name: 'theme-color', content: '#ffffff' }],
]

const picture = ({ url }: { url: string }): Tag => ['link', { rel: 'preload', as: 'image', href: imagesBasePath + url }]

/** The brand's font and pictures are there when the first screen is drawn; the start page has one more, for guests. */
const preloads = (tenantId: number): Tag[] => {
  const { fonts, pages } = brandThemeOf(tenantId)
  const { backgroundImage, metaphoricImage } = pages.signIn
  return [
    ['link', { rel: 'preload', as: 'font', crossorigin: '', href: `./fonts/${fonts.fontFamily.fileName}` }],
    picture(backgroundImage),
    ...(isUserKnown() ? [] : [picture(metaphoricImage)]),
  ]
}

export const addTenantToHead = (tenantId: number) => {
  for (const [name, attributes] of [...tagsOf(`./tid${tenantId}`), ...preloads(tenantId)]) {
    const tag = document.createElement(name)
    for (const [attribute, value] of Object.entries(attributes)) tag.setAttribute(attribute, value)
    document.head.append(tag)
  }
}
