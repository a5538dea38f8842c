import { deepMerge } from '#/lib/objects.ts'
import { getThemeName, type ThemeName } from '#/tenant/tenantTable.ts'
import { looks } from '#/tenant/themes/looks.ts'
import { type BrandTheme, makeDocument } from '#/tenant/themes/makeDocument.ts'

type Differences<T> = { [Member in keyof T]?: T[Member] extends object ? Differences<T[Member]> : T[Member] }

/** The clock below the hand that the group's own brands show while a request runs. */
const clock: Differences<BrandTheme> = {
  designSystem: {
    organisms: {
      promiseRequestScreen: { centerImageUrl: '/home/stopwatch.png', iconFillColor: looks.general.primary },
    },
  },
}

/** A brand's document: what follows from its look, with its own differences laid over it. */
const brand = (name: ThemeName, ...differences: Differences<BrandTheme>[]) =>
  differences.reduce<BrandTheme>(deepMerge, makeDocument(name, looks[name]))

export const ThemeFileMap: Record<ThemeName, BrandTheme> = {
  general: brand('general', clock),
  halvexCA: brand('halvexCA', clock, {
    pages: { changeTenant: { backgroundUrl: '/home/halvexCA/page.svg' } },
  }),
  halvexUS: brand('halvexUS', clock, {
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

export const brandThemeOf = (tenantId: number) => ThemeFileMap[getThemeName(tenantId)]
