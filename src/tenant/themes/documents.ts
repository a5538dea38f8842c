import { deepMerge } from '#/lib/objects.ts'
import type { ThemeName } from '#/tenant/tenantTable.ts'
import { type BrandTheme, type Look, makeDocument } from '#/tenant/themes/makeDocument.ts'

type Differences<T> = { [Member in keyof T]?: T[Member] extends object ? Differences<T[Member]> : T[Member] }

const halvex: Look = {
  primary: 'rgba(218, 41, 28, 1)',
  strong: 'rgba(218, 41, 28, 1)',
  deep: '#a91523',
  soft: '#f6f4f3',
  radius: '14px',
  buttonRadius: '28px',
  font: { fileName: 'HouschkaHead-Medium.otf', name: 'HouschkaHeadMedium' },
  background: '/home/halvex-bg.svg',
}

const sibling: Look = {
  primary: '#008da9',
  strong: '#00728a',
  deep: '#004f60',
  soft: '#f0f6f7',
  radius: '18px',
  buttonRadius: '12px',
  font: { fileName: 'VAGRoundedStd-Thin.otf', name: 'VAGRoundedStd' },
  background: '/home/borund/borund_home_bg.png',
}

/** A brand's document: what its look gives, with its own differences laid over it. */
const brand = (look: Look, differences: Differences<BrandTheme> = {}) => deepMerge(makeDocument(look), differences)

export const ThemeFileMap: Record<ThemeName, BrandTheme> = {
  general: brand(halvex),
  halvexCA: brand(halvex),
  halvexUS: brand(halvex),
  borund: brand(sibling),
  quillMar: brand(sibling),
  wextonFray: brand(sibling),
  cremsor: brand(sibling),
  melVask: brand(sibling),
}
