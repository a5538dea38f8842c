/*
 * Draws a button for each pairing of variant and colour, nine in all, in one centred column. Each
 * caption names its own pairing, so a look can be traced back to the props that gave it.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'

const variants = ['text', 'contained', 'outlined'] as const
/**
 * With undefined the button falls back to the theme's default colour, and its caption says "none".
 */
const colors = [undefined, 'primary', 'secondary'] as const

/** The looks of a button in the running brand. */
export function ComponentTestScreen() {
  return (
    <Box
      component="main"
      className="feature feature-component-test"
      sx={{ minHeight: '100dvh', boxSizing: 'border-box', padding: '1rem', backgroundColor: '#cacaca' }}
    >
      <Box sx={{ display: 'grid', gap: '1rem', maxWidth: '37.5rem', margin: '0 auto' }}>
        {variants.flatMap((variant) =>
          colors.map((color) => (
            <Button key={`${variant} ${color}`} variant={variant} color={color}>
              {`variant: ${variant}, color: ${color ?? 'none'}`}
            </Button>
          )),
        )}
      </Box>
    </Box>
  )
}
