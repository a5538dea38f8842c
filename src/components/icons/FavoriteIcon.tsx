import { outline } from '#/components/icons/drawing/outline.ts'
import { heart, star } from '#/components/icons/drawing/shapes.ts'
import { SvgMarkupIcon, type SvgMarkup } from '#/components/icons/SvgMarkupIcon.tsx'
import { getStoredTenantId } from '#/store/storage.ts'

interface FavoriteSymbol {
  favorite: SvgMarkup
  favoriteOutline: SvgMarkup
}

/** A shape, filled and as an outline. Both take the fill that the host sets on the icon. */
const symbolOf = (shape: string): FavoriteSymbol => {
  const drawn = (path: string) => ({
    path: `<g transform="translate(12 12) scale(.8)"><path d="${path}"/></g>`,
    viewBox: '0 0 24 24',
  })
  return { favorite: drawn(shape + outline(shape, 1.8)), favoriteOutline: drawn(outline(shape, 1.8)) }
}

const hearts = symbolOf(heart)
const stars = symbolOf(star)

/** The tenants whose symbol isn't a heart. */
const favoriteIcons: Partial<Record<string, FavoriteSymbol>> = { 121: stars, 122: stars, 124: stars }

/** Marks a job as a favourite, or offers to. */
export function FavoriteIcon({ isFilled, size }: { isFilled: boolean; size?: string }) {
  const symbol = favoriteIcons[getStoredTenantId() ?? ''] ?? hearts
  return <SvgMarkupIcon {...(isFilled ? symbol.favorite : symbol.favoriteOutline)} width={size} height={size} />
}
