import { wordMarkOf } from '../../src/components/icons/brandLogos.ts'
import type { ThemeName } from '../../src/tenant/tenantTable.ts'
import { looks } from '../../src/tenant/themes/looks.ts'
import { symbols } from './symbols.ts'

export const drawing = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`

/** A brand's symbol with its top left corner at a point. */
const symbol = (brand: ThemeName, x: number, y: number, size: number, colour: string, opacity = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})" color="${colour}" opacity="${opacity}">${symbols[brand]}</g>`

const band = (brand: ThemeName, width: number, height: number) => {
  const [from, to] = looks[brand].band
  return `<linearGradient id="band" x1="0" y1="0" x2=".35" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="${width}" height="${height}" fill="url(#band)"/>`
}

/** The symbol, cut off by the picture's edges: dark where light text may stand, and a light trace of it at the foot. */
export const background = (brand: ThemeName, width = 1080, height = 1920) => {
  const size = Math.max(width, height) * 0.72
  const { band: ends, accent } = looks[brand]
  return drawing(
    width,
    height,
    band(brand, width, height) +
      symbol(brand, width - size * 0.62, -size * 0.24, size, ends[1], 0.42) +
      symbol(brand, -size * 0.4, height - size * 0.62, size * 0.9, accent, 0.07),
  )
}

/** A light page with a trace of the symbol, for dark text. */
export const page = (brand: ThemeName) =>
  drawing(
    1080,
    1920,
    `<rect width="1080" height="1920" fill="${looks[brand].soft}"/>` +
      symbol(brand, 380, 1000, 1100, looks[brand].accent, 0.16),
  )

/** The symbol alone, to lie at the right edge of a header. */
export const headerMark = (brand: ThemeName) =>
  drawing(300, 200, symbol(brand, 70, -50, 300, looks[brand].band[1], 0.45))

/** What the page shows while the app loads: the middle of it on a phone, all of it on a wide screen. */
export const splash = (brand: ThemeName, tenantId: number) => {
  const size = 1366
  const logo = wordMarkOf(tenantId)
  const word = logo
    ? `<svg x="${size / 2 - 210}" y="700" width="420" height="98" fill="#fff" viewBox="${logo.viewBox}">${logo.path}</svg>`
    : ''
  return drawing(
    size,
    size,
    band(brand, size, size) +
      symbol(brand, 820, -160, 900, looks[brand].band[1], 0.42) +
      symbol(brand, size / 2 - 75, 520, 150, looks[brand].accent) +
      word,
  )
}

/** `inset` keeps the symbol clear of the corners that phones cut off. */
export const appIcon = (brand: ThemeName, size: number, inset = 0.2) =>
  drawing(
    size,
    size,
    band(brand, size, size) + symbol(brand, size * inset, size * inset, size * (1 - 2 * inset), '#fff'),
  )

/** One colour on nothing, as browsers want it for pinned pages, and Android beside messages. */
export const plainIcon = (brand: ThemeName, colour = '#000') => drawing(100, 100, symbol(brand, 0, 0, 100, colour))
