/*
 * Checks that the text colours of the tenants' themes stand out enough from their grounds. For
 * each chosen tenant, pairsOf builds the theme with the function that the app itself uses and
 * lists text and ground colours by place; the test then measures each pair's contrast.
 */
import { getContrastRatio } from '@mui/material/styles'
import { describe, expect, it } from 'vitest'
import { buildDesignTheme } from '#/tenant/muiTheme.ts'
import { tenantTable } from '#/tenant/tenantTable.ts'
import { looks } from '#/tenant/themes/looks.ts'

type Pair = [where: string, text: string, ground: string]

const pairsOf = (tenantId: number): Pair[] => {
  const { brand, palette } = buildDesignTheme(tenantId)
  // The band and soft grounds come from the looks table; a tenant without a theme of its own gets
  // those of 'general'.
  const { band, soft } = looks[tenantTable.find(({ id }) => id === tenantId)?.theme ?? 'general']
  const { button, toggleButton } = brand.designSystem.atoms
  const { secondary } = brand.colors
  const { homePage, footer } = brand.pages
  const badge = brand.designSystem.molecules.videoWrapper.videoStatusBox
  return [
    ['header, start', secondary, band[0]],
    ['header, end', secondary, band[1]],
    ['button', secondary, button.activeBorderColor],
    ['pressed button', button.hover.color, button.hover.backgroundColor],
    ['disabled button', button.disabled.color, button.disabled.backgroundColor],
    ['link and tab', palette.primary.main, '#fff'],
    ['link on a page', palette.primary.main, soft],
    ['tile', homePage.muiPaperLabelColor, homePage.muiPaperbackgroundColor],
    ['progress ring', homePage.circularTextColor, homePage.circularBackgroundColor],
    ['footer tab', footer.paperLabelColor, '#fff'],
    ['toggle, on', toggleButton.buttonCss.fontColorClicked, toggleButton.buttonCss.backgroundColorClicked],
    ['toggle, off', toggleButton.buttonCss.fontColorNotClicked, toggleButton.containerCss.backgroundColor],
    ['viewed film', badge.colorViewed, badge.backgroundColorViewed],
    ['film to view', badge.colorNotViewed, badge.backgroundColorNotViewed],
  ]
}

describe('Text in a brand can be read', () => {
  // Tenants without a theme are left out, except 99, which is let in either way.
  it.each(tenantTable.filter(({ theme, id }) => theme || id === 99))('$key', ({ id }) => {
    // Collects the failures instead of stopping at the first, so that the report names each faint
    // place with its ratio. 4.5 is the WCAG AA minimum for normal text: 4.5 passes, 4.4 is listed.
    const tooFaint = pairsOf(id)
      .map(([where, text, ground]) => ({ where, ratio: getContrastRatio(text, ground) }))
      .filter(({ ratio }) => ratio < 4.5)
    expect(tooFaint).toEqual([])
  })
})
