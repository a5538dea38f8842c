import Box from '@mui/material/Box'
import GlobalStyles from '@mui/material/GlobalStyles'
import type { ReactNode } from 'react'
import { Settled } from '#/components/controls/Settled.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'

const signatureFont = (fontFamily: string, fontWeight: number) => ({
  fontFamily,
  fontWeight,
  fontDisplay: 'swap',
  src: `local("${fontFamily}"), url("./fonts/${fontFamily}.otf") format("opentype")`,
})

/** Every page that may show a signature finds its font. */
const signatureFonts = (
  <GlobalStyles
    styles={[
      { '@font-face': signatureFont('SignPainterHouseScript', 400) },
      { '@font-face': signatureFont('BradleyHandITCTTBold', 900) },
    ]}
  />
)

/** The width of the onboarding's pages, in all their parts. */
export const column = { width: '100%', maxWidth: '40rem', margin: '0 auto' }

const content = {
  margin: 0,
  padding: 0,
  border: 0,
  minWidth: 0,
  display: 'flex',
  flexDirection: 'column',
  gap: '1.25rem',
  fontSize: '1rem',
  overflowWrap: 'anywhere',
  // An answer that comes at once closes nothing that anybody could see.
  '&:disabled': { opacity: 0.6, transition: 'opacity 0.2s 0.3s', pointerEvents: 'none' },
} as const

/** A page that says little doesn't leave its lower half empty. */
const centred = { display: 'flex', flexDirection: 'column', justifyContent: 'center' }

interface OnboardingTemplateProps {
  header?: ReactNode
  footer?: ReactNode
  /** The page is one white sheet. Otherwise it lies with round corners on its header, which reaches below them. */
  isPlain?: boolean
  /** A step is being completed. */
  isLoading?: boolean
  children: ReactNode
}

/** The frame of every page of the onboarding. The window scrolls; the footer stays in view at its bottom. */
export function OnboardingTemplate(props: OnboardingTemplateProps) {
  const { header, footer, isPlain, isLoading, children } = props
  const onHeader = { marginTop: '-2rem', borderRadius: '2rem 2rem 0 0', paddingTop: '2rem' }
  return (
    <Box
      // By this name the app finds the page that an open keyboard covers.
      className="feature"
      sx={{ minHeight: '100dvh', display: 'flex', flexDirection: 'column', backgroundColor: '#fff' }}
    >
      {signatureFonts}
      {header}
      <Box
        component="main"
        sx={{
          position: 'relative',
          flex: 1,
          padding: '0.5rem 1.5rem 2rem',
          backgroundColor: '#fff',
          ...(isPlain ? centred : onHeader),
          // An element that gets the focus is scrolled clear of the footer.
          '& :is(a, button, input, select)': { scrollMarginBottom: '12rem' },
        }}
      >
        {/* The second tap on what led here isn't meant for an answer that now lies in its place. */}
        <Settled sx={column}>
          {/* What is corrected while the page is sent would be lost. */}
          <Box component="fieldset" role="presentation" disabled={isLoading} sx={content}>
            {children}
          </Box>
        </Settled>
      </Box>
      {isLoading && <LoadingIndicator />}
      {footer}
    </Box>
  )
}
