import { useTheme } from '@mui/material/styles'
import type { BrandTheme } from '#/tenant/themes/documents.ts'

export type { BrandTheme }

declare module '@mui/material/styles' {
  interface Theme {
    brand: BrandTheme
  }
  interface ThemeOptions {
    brand?: BrandTheme
  }
}

/** The brand document of the run; it rides on the component kit's theme, which hides any other provider's. */
export const useBrandTheme = () => useTheme().brand
