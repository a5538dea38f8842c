import Box from '@mui/material/Box'
import type { MouseEvent } from 'react'
import { cleanMarkup } from '#/components/text/cleanMarkup.ts'
import { isAbsoluteUrl } from '#/lib/addresses.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

/**
 * Outside pages open above the app. Mail, phone numbers and the app's own routes open as ever. Whatever else a text names,
 * such as a place within it or an address without its host, would only take the app's place.
 */
export const followLink = (event: MouseEvent) => {
  const address = (event.target as Element).closest('a')?.getAttribute('href')?.trim()
  if (!address || /^(mailto|tel|sms):|^#\//i.test(address)) return
  event.preventDefault()
  if (isAbsoluteUrl(address, /^https?:\/\//i)) void openInAppBrowser(address)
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
      onClick={followLink}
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
