import type { Theme } from '@mui/material/styles'
import useMediaQuery from '@mui/material/useMediaQuery'

/** Tablets and desktop browsers: 768 pixels and more. */
export const useIsWide = () => useMediaQuery<Theme>(({ breakpoints }) => breakpoints.up('md'), { noSsr: true })
