import Box from '@mui/material/Box'
import purifier from 'dompurify'

/** Shows markup that comes from outside, without whatever could run in it. */
export function RichText({ markup, size = '1rem' }: { markup: string; size?: string }) {
  return (
    <Box
      sx={{
        fontSize: size,
        lineHeight: 1.5,
        overflowWrap: 'anywhere',
        '& img': { maxWidth: '100%' },
        '& a': { color: 'primary.main' },
      }}
      // eslint-disable-next-line react/no-danger
      dangerouslySetInnerHTML={{ __html: purifier.sanitize(markup) }}
    />
  )
}
