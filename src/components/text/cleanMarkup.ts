import purifier from 'dompurify'

const words = (text: string) => text.trim().split(/\s+/)

/** Words, lists, tables, pictures and links. */
const tags = words(`
  a abbr address b bdi bdo big blockquote br caption center cite code col colgroup dd del dfn div dl dt em
  figcaption figure font h1 h2 h3 h4 h5 h6 hr i img ins kbd li mark ol p pre q s samp section small span
  strike strong sub sup table tbody td tfoot th thead time tr tt u ul var wbr`)

const attributes = words(`
  align alt color colspan dir height href id lang reversed rowspan scope src start style title type valign value width`)

/** What a style may say of words. Anything else could move them out of their box, over the app's own. */
const styles = ['color', 'background-color', 'font-weight', 'font-style', 'text-decoration-line', 'text-align']

/** Takes from markup that comes from outside whatever could run in it or pass for the app's own. */
export const cleanMarkup = (markup: string, keptId?: string) => {
  const text = purifier.sanitize(markup, {
    ALLOWED_TAGS: tags,
    ALLOWED_ATTR: attributes,
    RETURN_DOM: true,
  }) as HTMLElement
  for (const part of text.querySelectorAll('[id]')) if (part.id !== keptId) part.removeAttribute('id')
  for (const part of text.querySelectorAll<HTMLElement>('[style]')) {
    const kept = styles.map((name) => [name, part.style.getPropertyValue(name)] as const)
    part.removeAttribute('style')
    for (const [name, value] of kept) part.style.setProperty(name, value)
  }
  return text.innerHTML
}
