import Box from '@mui/material/Box'
import type { MouseEvent } from 'react'
import { cleanMarkup } from '#/components/text/cleanMarkup.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

/** Outside pages open above the app, not in its place. Mail, phone numbers and the app's own routes open as ever. */
const follow = (event: MouseEvent) => {
  const link = (event.target as Element).closest('a')
  const address = link?.getAttribute('href')
  if (!address || !/^https?:$/.test(link!.protocol) || address.startsWith('#/')) return
  event.preventDefault()
  // A place within the text has lost its name.
  if (!address.startsWith('#')) void openInAppBrowser(link!.href)
}

interface RichTextProps {
  markup: string
  size?: string
  /** The element that the caller looks for; others have no id. */
  keptId?: string
}

/** Shows markup that comes from outside, in a box that it can't leave. */
export function RichText({ markup, size = '1rem', keptId }: RichTextProps) {
  return (
    <Box
      onClick={follow}
      sx={{
        // What floats ends with the box, and what is indented beyond it is scrolled.
        overflow: 'auto',
        fontSize: size,
        lineHeight: 1.5,
        overflowWrap: 'anywhere',
        '& img, & hr': { maxWidth: '100%' },
        '& img': { height: 'auto' },
        '& a': { color: 'primary.main' },
        // Whole words make a table wide; it is scrolled, and the page stands still.
        '& table, & pre': { display: 'block', maxWidth: '100%', overflowX: 'auto', overflowWrap: 'break-word' },
      }}
      // eslint-disable-next-line react/no-danger
      dangerouslySetInnerHTML={{ __html: cleanMarkup(markup, keptId) }}
    />
  )
}
