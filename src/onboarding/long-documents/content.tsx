import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { RichText } from '#/components/text/RichText.tsx'
import { DocumentLink, heading, inset, list, type ListStyle, rich, small, table } from '#/onboarding/kit/blocks.tsx'
import { useStepTexts } from '#/onboarding/kit/texts.tsx'

interface Settings {
  is_bold?: true
  /** How ordered lists are numbered. */
  list_type?: '1' | 'a'
}

const numbering = ({ list_type = '1' }: Settings): ListStyle => (list_type === 'a' ? 'lower-latin' : 'decimal')

/** What a part of a page can be. Each is made of the texts that its row names. */
const kinds = {
  trans: ([text = '']) => rich(text),
  transSmall: ([text = '']) => small(text),
  transHeading: ([text = '']) => heading(text),
  transUl: ([text = '']) => list('disc', text),
  transOl: ([text = ''], settings) => list(numbering(settings), text),
  transUlNested: ([text = '']) => nested('circle', text),
  transOlNested: ([text = ''], settings) => nested(numbering(settings), text),
  heading: ([text = '']) => heading(text),
  body1: ([text = ''], { is_bold }) => <Html text={text} isBold={is_bold} />,
  body2: ([text = '']) => <Html text={text} isSmall />,
  ul: (texts) => list('disc', ...texts.map(htmlItem)),
  /** Pairs of a name and what there is to say of it. */
  ol: (texts, settings) => inWeight(settings, list(numbering(settings), ...inPairs(texts).map(htmlItem))),
  nested_ul: (texts) => nested('circle', ...texts.map(htmlItem)),
  nested_ol: (texts, settings) => inWeight(settings, nested(numbering(settings), ...texts.map(htmlItem))),
  /** A name, lines about it, and a last one in small print. */
  detailed_ul: (texts, settings) => list('disc', detailedItem(texts, settings)),
  /** Two columns; the first two texts are their heads. */
  table: (texts) => twoColumns(inPairs(texts)),
  link: ([text = '']) => <AddressLink address={text} />,
} satisfies Record<string, (texts: string[], settings: Settings) => ReactNode>

type Kind = keyof typeof kinds

/** A kind and the texts that it shows: 'trans .paragraph_1'. */
export type ContentItem = `${Kind} ${string}` | [`${Kind} ${string}`, Settings]

export const renderContentItem = (item: ContentItem): ReactNode => {
  const [line, settings] = typeof item === 'string' ? [item, {}] : item
  const [kind, ...texts] = line.split(' ')
  return kinds[kind as Kind](texts, settings)
}

const inPairs = (texts: string[]) => texts.flatMap((text, index) => (index % 2 ? [] : [[text, texts[index + 1]!]]))

const twoColumns = ([head, ...rows]: string[][]) => (
  <Box sx={{ '& table': { tableLayout: 'fixed' } }}>{table({ head, rows })}</Box>
)

const inWeight = ({ is_bold }: Settings, part: ReactNode) => (
  <Box sx={{ fontWeight: is_bold ? 'bold' : undefined }}>{part}</Box>
)

/** Belongs to the item above it, which ends a list of its own. */
const nested = (marker: ListStyle, ...items: Parameters<typeof list>[1][]) => (
  <Box sx={{ marginTop: '-1.25rem' }}>{list('disc', inset(list(marker, ...items)))}</Box>
)

/** Its first text stands beside the marker. */
const htmlItem = (texts: string | string[]) => (
  <Box component="li" sx={{ '& > div:first-of-type': { marginTop: 0 } }}>
    {[texts].flat().map((text) => (
      <Html key={text} text={text} />
    ))}
  </Box>
)

const detailedItem = ([name = '', ...details]: string[], settings: Settings) => (
  <li>
    <strong>{rich(name)}</strong>
    {inWeight(
      settings,
      details.slice(0, -1).map((text) => <Html key={text} text={text} />),
    )}
    {small(details.at(-1) ?? '')}
  </li>
)

interface HtmlProps {
  text: string
  isBold?: boolean
  isSmall?: boolean
}

/** A text that is markup of its own. */
function Html({ text, isBold, isSmall }: HtmlProps) {
  const texts = useStepTexts()
  return (
    <Box sx={{ fontWeight: isBold ? 'bold' : undefined }}>
      <RichText markup={texts.text(text)} size={isSmall ? '0.875rem' : undefined} />
    </Box>
  )
}

/** Shows the address that it opens; one of a person may have its scheme or not. */
function AddressLink({ address }: { address: string }) {
  const shown = useStepTexts()
    .text(address)
    .replace(/^mailto:/, '')
  const isMail = /^[^/:]+@/.test(shown)
  return <DocumentLink label={() => shown} url={isMail ? `mailto:${shown}` : shown} />
}
