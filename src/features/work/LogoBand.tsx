import Box from '@mui/material/Box'
import { BrandLogoWhite } from '#/components/icons/BrandLogo.tsx'

/** The white word mark on the brand's colour, above the ways to reach the company. */
export function LogoBand() {
  return (
    <Box sx={{ display: 'flex', marginTop: '1rem', padding: '0.75rem 1rem', backgroundColor: 'primary.main' }}>
      <BrandLogoWhite />
    </Box>
  )
}
