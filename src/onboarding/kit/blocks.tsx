import Box from '@mui/material/Box'
import GlobalStyles from '@mui/material/GlobalStyles'
import Link from '@mui/material/Link'
import { createElement, Fragment, type MouseEvent, type ReactElement, type ReactNode } from 'react'
import { Trans } from 'react-i18next'
import { DocumentIcon, LightbulbIcon, ShareIcon, WorksheetIcon } from '#/components/icons/fixedIcons.tsx'
import { followLink } from '#/components/text/RichText.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { type FixedText, useStepTexts } from '#/onboarding/kit/texts.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

/*
 * What a document is made of. Each block names its text; the page sets the room between them.
 */

interface MarkedUpProps {
  text: string
  /** What the text's numbered tags stand for, by their place: the contract with the translations. */
  parts?: ReactNode[]
  values?: Record<string, string>
}

/** A text with tags, without a wrapper: the content of a list, or of a box. */
export function MarkedUp({ text, parts = [], values }: MarkedUpProps) {
  const { t, keyOf } = useStepTexts()
  const settings = { t, i18nKey: keyOf(text), values, parent: null, components: ownTags, shouldUnescape: true }
  // Children that come as a list would need keys.
  return createElement(Trans, settings, ...parts)
}

/** Of a text's own tags, the library keeps no attributes. */
const TextLink = ({ href, children }: { href?: string; children?: ReactNode }) => (
  <Link href={href} onClick={followLink}>
    {children}
  </Link>
)

const ownTags = { a: <TextLink /> }

/** A text of paragraphs, lists and numbered parts. */
export function Rich(props: MarkedUpProps) {
  return (
    <Box sx={documentStyle}>
      <MarkedUp {...props} />
    </Box>
  )
}

const itemStyle = {
  '& li': { paddingInlineStart: '0.25rem' },
  '& li + li': { marginTop: '0.5rem' },
  '& li::marker': { fontWeight: 'bold' },
}

/** A text's own paragraphs, lists and headings stand as far apart as those that the page sets. */
const documentStyle = {
  fontSize: '1rem',
  lineHeight: 1.5,
  '& p, & h2, & h3, & h4': { margin: 0 },
  '& h2, & h3, & h4': { fontSize: '1rem', fontWeight: 'bold' },
  '& ol, & ul': { margin: 0, paddingInlineStart: '1.75rem' },
  ...itemStyle,
  '&& > * + *, && > ol, && > ul': { marginTop: '1.25rem' },
  '&& > div': { marginBlock: '0.75rem' },
  '&& > :is(h2, h3, h4) + *': { marginTop: '0.75rem' },
  '&& > :is(h2, h3, h4):last-child': { marginBottom: '-0.5rem' },
  '& table': { width: '100%', borderCollapse: 'collapse' },
  '& td, & th': {
    padding: '0.5rem',
    border: '1px solid',
    borderColor: 'divider',
    textAlign: 'start',
    verticalAlign: 'top',
  },
  '& th': { backgroundColor: 'text.primary', color: 'background.paper' },
}

/** A text inside a line, such as an item of a list that is made of several. */
export const words = (text: string, ...parts: ReactNode[]) => <MarkedUp text={text} parts={parts} />

export const rich = (text: string, ...parts: ReactNode[]) => <Rich text={text} parts={parts} />

/** As many paragraphs in one text, with two breaks between them; the word stands for what the translation says. */
export const runs = (count: number, word = 'paragraphText'): ReactNode[] =>
  Array.from({ length: count }, (_, index) => (index ? [<br key="1" />, <br key="2" />, word] : [word])).flat()

interface HeadingProps {
  text: FixedText
  level: 2 | 3
}

/** Bold, and a step of the page's outline below its title. */
export const heading = (text: HeadingProps['text'], level: HeadingProps['level'] = 2) => (
  <Heading text={text} level={level} />
)

export const underlined = (block: ReactElement) => <Box sx={{ textDecoration: 'underline' }}>{block}</Box>

export const italic = (block: ReactElement) => <Box sx={{ fontStyle: 'italic' }}>{block}</Box>

export const centred = (block: ReactElement) => <Box sx={{ textAlign: 'center' }}>{block}</Box>

const Heading = ({ text, level }: HeadingProps) => (
  <AppTypography
    component={`h${level}`}
    sx={{
      fontWeight: 'bold',
      fontSize: level === 2 ? '1.125rem' : '1rem',
      lineHeight: 1.4,
      // Nearer to the text below than to the one above.
      marginBottom: '-0.5rem',
    }}
  >
    {typeof text === 'string' ? words(text) : text()}
  </AppTypography>
)

export const bold = (text: string) => <Box sx={{ fontWeight: 'bold' }}>{rich(text)}</Box>

/** Small print. */
export const small = (text: string) => (
  <AppTypography variant="caption" component="div">
    {words(text)}
  </AppTypography>
)

/** A remark of less weight than the rest, perhaps with something after it that no language changes. */
export const muted = (text: string, after?: string) => (
  <AppTypography variant="caption" component="div" sx={{ color: 'text.secondary' }}>
    {words(text)} {after}
  </AppTypography>
)

/** The markers of lists. */
export type ListStyle = 'disc' | 'circle' | 'decimal' | 'lower-latin' | 'upper-latin' | 'in-parentheses'

const numbersInParentheses = (
  <GlobalStyles
    styles={{ '@counter-style in-parentheses': { system: 'extends decimal', prefix: '"("', suffix: '") "' } }}
  />
)

interface ListProps {
  marker: ListStyle
  /** The number of the first item, where a list goes on after something else. */
  start?: number
  children: ReactNode
}

/** A list of the document, its markers bold. */
export function MarkedList({ marker, start, children }: ListProps) {
  const isNumbered = marker !== 'disc' && marker !== 'circle'
  return (
    <Box
      component={isNumbered ? 'ol' : 'ul'}
      {...(isNumbered && { start })}
      sx={{
        margin: 0,
        paddingInlineStart: '1.75rem',
        listStyleType: marker,
        fontSize: '1rem',
        lineHeight: 1.5,
        ...itemStyle,
        '& li > :is(ol, ul, div)': { marginTop: '0.5rem' },
        '& li > strong:first-of-type + div': { marginTop: 0 },
      }}
    >
      {marker === 'in-parentheses' && numbersInParentheses}
      {children}
    </Box>
  )
}

/** A list whose items stand in texts of their own markup (keys), or are `item`s. */
export const list = (marker: ListStyle | { marker: ListStyle; start: number }, ...items: (string | ReactElement)[]) => (
  <MarkedList {...(typeof marker === 'string' ? { marker } : marker)}>
    {items.map((one, index) =>
      typeof one === 'string' ? <MarkedUp key={one} text={one} /> : <Keyed key={index}>{one}</Keyed>,
    )}
  </MarkedList>
)

const Keyed = ({ children }: { children: ReactNode }) => children

/** One item of a list, from a text without an `<li>` of its own. */
export const item = (text: string, ...parts: ReactNode[]) => <li>{words(text, ...parts)}</li>

/** Several texts and links in one line, by their order. */
export const line = (...parts: (string | ReactElement)[]) =>
  createElement(
    Fragment,
    null,
    ...parts.flatMap((part, index) => [index > 0 && ' ', typeof part === 'string' ? words(part) : part]),
  )

export const paragraph = (...parts: Parameters<typeof line>) => <div>{line(...parts)}</div>

/** One item of a list, with a title above its paragraphs and other blocks. */
export const entry = (title: string, ...parts: (string | ReactElement)[]) =>
  createElement(
    'li',
    null,
    <strong>{words(title)}</strong>,
    ...parts.map((part) => (typeof part === 'string' ? paragraph(part) : part)),
  )

/** Parts of a document in a frame of their own. */
export function Framed({ icon, children }: { icon?: ReactNode; children: ReactNode }) {
  const { border, radius } = useBrandTheme().designSystem.atoms.borderContainer
  return (
    <Box sx={{ border, borderRadius: radius, padding: '1rem', display: 'flex', gap: '0.75rem', fontSize: '1rem' }}>
      {icon}
      <Box sx={{ flex: 1, display: 'grid', gap: '0.75rem', lineHeight: 1.5 }}>{children}</Box>
    </Box>
  )
}

export const box = (...parts: ReactNode[]) => createElement(Framed, null, ...parts)

export const tip = (text: string) => <Framed icon={<LightbulbIcon />}>{small(text)}</Framed>

/** A list or a table between the items of a list, without a marker. */
export const inset = (block: ReactElement) => <li style={{ display: 'block' }}>{block}</li>

interface TableTexts {
  head?: string[]
  rows: string[][]
}

export const table = ({ head, rows }: TableTexts) => (
  <Box sx={documentStyle}>
    <table>
      {head && (
        <thead>
          <tr>
            {head.map((text) => (
              <th key={text} scope="col">
                {words(text)}
              </th>
            ))}
          </tr>
        </thead>
      )}
      <tbody>
        {rows.map((row) => (
          <tr key={row[0]}>
            {row.map((text) => (
              <td key={text}>{words(text)}</td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  </Box>
)

interface DocumentLinkProps {
  label: FixedText
  /** The text that holds the address, if that isn't the label itself. */
  address?: string
  /** What the text leaves out of the address. */
  scheme?: 'https://' | 'http://' | 'mailto:' | ''
  /** Leaves outside pages to the browser. */
  isAnchor?: true
  /** The address itself, where no text holds it. */
  url?: string
  /** Shows what it leads to. */
  icon?: keyof typeof linkIcons
  onOpen?: () => void
}

const besideIcon = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '1rem',
  minHeight: 44,
  '& svg': { flexShrink: 0 },
}

const linkIcons = { page: ShareIcon, form: WorksheetIcon, document: DocumentIcon }

/** A link whose address the translations hold. Outside pages open above the app, mail in the phone's mail app. */
export function DocumentLink(props: DocumentLinkProps) {
  const { label, address = label, scheme = 'https://', isAnchor, icon, onOpen } = props
  const { text } = useStepTexts()
  const target = props.url ?? scheme + text(address)
  const open = (event: MouseEvent) => {
    onOpen?.()
    if (isAnchor || target.startsWith('mailto:')) return
    event.preventDefault()
    void openInAppBrowser(target)
  }
  const Icon = icon && linkIcons[icon]
  return (
    <Link
      href={target}
      onClick={open}
      {...(isAnchor && { target: '_blank', rel: 'noopener noreferrer' })}
      sx={Icon && besideIcon}
    >
      {text(label)}
      {Icon && <Icon />}
    </Link>
  )
}

export const link = (label: FixedText, more?: Omit<DocumentLinkProps, 'label'>) => (
  <DocumentLink label={label} {...more} />
)

/** The address, shown as it is and written to. */
export const mailLink = (address: string) => link(address, { scheme: 'mailto:' })
