import type { HeaderProps } from '#/components/page/headerProps.ts'
import { Palette } from '#/components/text/palette.ts'
import { imagesBasePath } from '#/lib/addresses.ts'
import type { BrandTheme } from '#/tenant/brandTheme.ts'

const picture = (path?: string) => (path ? `url("${imagesBasePath}${path}") center / cover` : undefined)

/** What a header of each kind draws, and the colour of the text and icons on it. */
export const headerStyle = ({ colors, pages }: BrandTheme, header: HeaderProps) => {
  const { image, levels, primary, secondary, icon } = pages.header
  const { headerBackground, level, logo } = header
  switch (headerBackground) {
    case 'image':
      return {
        background: picture(image.url) ?? (level && levels[level]),
        color: level === 'L3' || level === 'L4' ? icon.color : colors.secondary,
      }
    case 'primary':
      return { background: primary.color || picture(primary.imageUrl), color: colors.secondary }
    case 'secondary':
      return {
        background: secondary.color || picture(secondary.imageUrl),
        borderBottom: secondary.borderBottom,
        color: icon.color,
      }
    case 'color':
    case undefined:
      // A logo is drawn in white: its screens lay a picture behind it.
      return { color: logo ? colors.secondary : icon.color }
  }
}

/** The band of a wide screen's menu. */
export const menuStyle = {
  backgroundColor: Palette.base.white,
  borderBottom: `1px solid ${Palette.base.gray}`,
  color: Palette.base.black,
}
