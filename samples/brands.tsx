/*
 * Renders the brands as columns, each with a mock start screen above a mock page of controls.
 * Every column has its own ThemeProvider, with a theme built from the brand's id and font family.
 * The two screens are handed no theme as a prop: they call useBrandTheme, and the component kit
 * reads the provider around them. A change to a brand can therefore be compared across the whole
 * row without touching the screens.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Checkbox from '@mui/material/Checkbox'
import Chip from '@mui/material/Chip'
import CssBaseline from '@mui/material/CssBaseline'
import FormControlLabel from '@mui/material/FormControlLabel'
import Link from '@mui/material/Link'
import Radio from '@mui/material/Radio'
import { ThemeProvider } from '@mui/material/styles'
import Tab from '@mui/material/Tab'
import Tabs from '@mui/material/Tabs'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { createRoot } from 'react-dom/client'
import { ThemedSwitch } from '#/components/controls/ThemedSwitch.tsx'
import { imagesBasePath } from '#/lib/addresses.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'
import { buildDesignTheme } from '#/tenant/muiTheme.ts'
import { tenantTable } from '#/tenant/tenantTable.ts'
import { brandThemeOf } from '#/tenant/themes/documents.ts'

/** Every brand side by side, for whoever changes a brand or the component kit's theme. */
const phone = { width: 390, height: 800, overflow: 'hidden', position: 'relative', boxShadow: '0 0 0 1px #ccc' }

/**
 * The background picture fills the frame, and the second picture is pinned to the bottom 240
 * pixels. That picture's backgroundSize has to follow its background, because the CSS shorthand
 * resets the size; in the other order 'contain' would be lost.
 */
function StartPage() {
  const { backgroundImage, metaphoricImage } = useBrandTheme().pages.signIn
  return (
    <Box sx={{ ...phone, background: `url("${imagesBasePath}${backgroundImage.url}") center / cover`, color: '#fff' }}>
      <Box sx={{ padding: '11rem 1.5rem 0', display: 'grid', gap: 1 }}>
        <Typography variant="h1" align="center" sx={{ marginBottom: 8 }}>
          Welcome
        </Typography>
        <Button variant="contained" color="secondary" size="large">
          Sign in
        </Button>
        <Button variant="outlined" color="secondary" size="large">
          Create an account
        </Button>
        <Button color="secondary" size="large">
          Continue as a guest
        </Button>
      </Box>
      <Box
        sx={{
          position: 'absolute',
          inset: 'auto 0 0',
          height: 240,
          background: `url("${imagesBasePath}${metaphoricImage.url}") ${metaphoricImage.urlCSS}`,
          backgroundSize: 'contain',
        }}
      />
    </Box>
  )
}

/**
 * The children become the heading, which is how a column shows the brand's key. The height of 1150
 * comes after the spread of phone and so replaces its 800; content beyond it is still cut off by
 * the inherited overflow.
 */
function Controls({ children }: { children: ReactNode }) {
  const { pages, shared } = useBrandTheme()
  // The brand's card styles are spread last, so a padding among them wins over the default of 2,
  // which is a step of the theme's spacing scale and not a pixel count.
  const card = { padding: 2, ...shared.card }
  // Text fields, the checkbox and the switch start from default values and keep their own state,
  // so they can be tried out. The tabs and the radio button have fixed values and stay as they are
  // when clicked.
  return (
    <Box sx={{ ...phone, height: 1150, background: pages.myApplications.background }}>
      <Box sx={{ background: pages.header.levels.L2, color: '#fff', padding: '3rem 1rem 1rem' }}>
        <Typography variant="h1">{children}</Typography>
      </Box>
      <Tabs value={0} variant="fullWidth">
        <Tab label="Current" />
        <Tab label="History" />
      </Tabs>
      <Box sx={{ padding: 2, display: 'grid', gap: 2 }}>
        <Box sx={{ ...card, display: 'grid', gap: 1 }}>
          <Typography variant="subtitle1">Order picker</Typography>
          <Typography variant="body2" color="textSecondary">
            Monday to Friday, 8:00 to 16:30
          </Typography>
          <Link href="#">Show the branch</Link>
          <Box>
            <Chip label="Full time" color="primary" /> <Chip label="Warehouse" variant="outlined" color="primary" />
          </Box>
          <Box sx={{ display: 'flex', gap: 1 }}>
            <Button variant="contained">Apply</Button>
            <Button variant="outlined">Save</Button>
          </Box>
          <Button>Not interested</Button>
          <Button variant="contained" disabled>
            Closed
          </Button>
        </Box>
        <Box sx={{ ...card, display: 'grid', gap: 2 }}>
          <TextField label="E-mail address" defaultValue="kim@example.com" />
          <TextField label="Telephone" error helperText="This is not a telephone number" />
          <TextField select label="Country" defaultValue="1" slotProps={{ select: { native: true } }}>
            <option value="1">Canada</option>
          </TextField>
          <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between' }}>
            <FormControlLabel control={<Checkbox defaultChecked />} label="Nights" />
            <FormControlLabel control={<Radio checked />} label="Days" />
            <ThemedSwitch defaultChecked switchOnLabel="ON" />
          </Box>
          <Alert severity="error">Something went wrong</Alert>
        </Box>
      </Box>
    </Box>
  )
}

/**
 * Keeps the tenants that have a theme of their own, and id 99 even when it has none. A row with id
 * 5 and no theme is dropped, while the same row with id 99 stays. Whatever passes here must get a
 * document with fonts from brandThemeOf, because the render below reads fontFamily from it.
 */
const brands = tenantTable.filter(({ id, theme }) => theme || id === 99)

// The page must contain an element with the id root, since the exclamation mark only silences the
// type checker. Brand ids serve as React keys, so they have to be unique in the table.
createRoot(document.getElementById('root')!).render(
  <Box sx={{ display: 'flex', gap: '10px' }}>
    {brands.map(({ id, key }) => (
      <ThemeProvider key={id} theme={buildDesignTheme(id, brandThemeOf(id).fonts.fontFamily)}>
        <CssBaseline />
        <Box sx={{ display: 'grid', gap: '10px' }}>
          <StartPage />
          <Controls>{key}</Controls>
        </Box>
      </ThemeProvider>
    ))}
  </Box>,
)
