/*
 * Maps a header's kind, the brand's theme and the level to CSS values. Colours and pictures both
 * come from the theme, and picture builds the CSS for the latter.
 */
import type { HeaderBackground } from '#/components/page/headerProps.ts'
import { imagesBasePath } from '#/lib/addresses.ts'
import type { BrandTheme } from '#/tenant/brandTheme.ts'

/**
 * Gives undefined without a path, so that a caller can fall back with ??.
 */
const picture = (path?: string) => (path ? `url("${imagesBasePath}${path}") center / cover` : undefined)

/** What a header of each kind draws, and the colour of the text and icons on it. */
export const headerStyle = ({ colors, pages }: BrandTheme, kind?: HeaderBackground, level?: 'L2' | 'L3' | 'L4') => {
  const { image, levels, primary, secondary, icon } = pages.header
  switch (kind) {
    case 'image':
      // The picture wins over the level's background; with neither, none is set.
      return {
        background: picture(image.url) ?? (level && levels[level]),
        color: level === 'L3' || level === 'L4' ? icon.color : colors.secondary,
      }
    case 'primary':
      // An empty colour also gives way to the picture.
      return { background: primary.color || picture(primary.imageUrl), color: colors.secondary }
    case 'secondary':
      return {
        background: secondary.color || picture(secondary.imageUrl),
        borderBottom: secondary.borderBottom,
        color: icon.color,
      }
    // These kinds set no background here.
    case 'color':
    case undefined:
      return { color: icon.color }
  }
}
