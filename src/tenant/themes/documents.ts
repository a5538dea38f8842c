import { deepMerge } from '#/lib/objects.ts'
import type { ThemeName } from '#/tenant/tenantTable.ts'
import { looks } from '#/tenant/themes/looks.ts'
import { type BrandTheme, makeDocument } from '#/tenant/themes/makeDocument.ts'

type Differences<T> = { [Member in keyof T]?: T[Member] extends object ? Differences<T[Member]> : T[Member] }

/** A brand's document: what follows from its look, with its own differences laid over it. */
const brand = (name: ThemeName, differences: Differences<BrandTheme> = {}) =>
  deepMerge(makeDocument(name, looks[name]), differences)

export const ThemeFileMap: Record<ThemeName, BrandTheme> = {
  general: brand('general'),
  halvexCA: brand('halvexCA', { pages: { changeTenant: { backgroundUrl: '/home/halvexCA/page.svg' } } }),
  halvexUS: brand('halvexUS', {
    pages: {
      changeTenant: { backgroundUrl: '/home/halvexUS/page.svg' },
      getStartedOnboarding: { fontList: ['SignPainterHouseScript', 'BradleyHandITCTTBold'] },
    },
    designSystem: {
      atoms: {
        dialog: { position: 'absolute', bottom: '0', margin: '0', borderRadius: '20px 20px 0 0', padding: '1rem 0' },
      },
    },
  }),
  borund: brand('borund', {
    pages: {
      signIn: { backgroundImage: { url: '/home/borund/borund_home_bg.png' } },
      homePage: { backgroundImage: '/home/borund/borund_home_bg.png' },
    },
  }),
  quillMar: brand('quillMar'),
  wextonFray: brand('wextonFray'),
  cremsor: brand('cremsor'),
  melVask: brand('melVask'),
}
