import type { BrandTheme } from '#/tenant/brandTheme.ts'

/** The surface of all that lies on the home page's picture. */
export const homeCard = (theme: BrandTheme['pages']['homePage']) => ({
  backgroundColor: theme.muiPaperbackgroundColor,
  color: theme.muiPaperLabelColor,
  borderRadius: theme.muiPaperBorderRadius,
  filter: theme.muiPaperFilter,
})
