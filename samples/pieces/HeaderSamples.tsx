/*
 * Draws the page header once for each entry in a list of props, covering its backgrounds, levels,
 * buttons, a title that is too long and the desktop form. The back button and the icons are kept
 * as two small sets that entries spread in, so a change to a set reaches every header that uses
 * it.
 */
import Box from '@mui/material/Box'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import { PageHeader } from '#/components/page/PageHeader.tsx'
import { Sample } from './Sample.tsx'

const nothing = () => undefined
const back: HeaderProps = { backBtn: true, back: 'history.goBack' }
const icons: HeaderProps = { favoriteIcon: true, notificationIcon: true, hasNotifications: true }

/**
 * A new variant needs only a new entry. The position in the list is the React key, which works
 * because the list never changes.
 */
const headers: HeaderProps[] = [
  { customScreenName: 'Primary', headerBackground: 'primary', ...back, cancel: nothing },
  { customScreenName: 'Picture, second level', headerBackground: 'image', level: 'L2', ...back, ...icons },
  { customScreenName: 'Picture, third level', headerBackground: 'image', level: 'L3', ...back, ...icons },
  { customScreenName: 'Picture, fourth level', headerBackground: 'image', level: 'L4', ...back, closeBtn: true },
  { customScreenName: 'Secondary', headerBackground: 'secondary', color: 'primary', ...back, closeBtn: true },
  {
    customScreenName: 'A title that is much too long for one line, and even for two of them on the screen of a phone',
    headerBackground: 'primary',
    ...back,
  },
  { logo: true, headerBackground: 'primary', ...icons },
  { desktopHeader: true, logo: true, headerBackground: 'primary', ...icons },
]

/**
 * Static positioning lets the headers stand below one another, even if the component would
 * otherwise fix them to the top of the screen.
 */
export function HeaderSamples() {
  return (
    <Sample title="Headers">
      {headers.map((header, index) => (
        <Box key={index} sx={{ marginBottom: '1rem', '& header': { position: 'static' } }}>
          <PageHeader headerId="sample" {...header} />
        </Box>
      ))}
    </Sample>
  )
}
