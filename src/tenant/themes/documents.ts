/*
 * Builds one finished theme for each brand as the module loads, and looks it up by tenant.
 * makeDocument derives a full document from a brand's look, deepMerge lays the brand's differences
 * over it, and withSharedLooks reads its shared values from the merged result. That order matters:
 * borund's own sign-in picture reaches shared.backdrop only because the merge comes first. Tenants
 * with the same theme name get the same object, so nobody may change a theme in place.
 */
import { imagesBasePath } from '#/lib/addresses.ts'
import { deepMerge } from '#/lib/objects.ts'
import { getThemeName, type ThemeName } from '#/tenant/tenantTable.ts'
import { looks } from '#/tenant/themes/looks.ts'
import { type BrandDocument, makeDocument } from '#/tenant/themes/makeDocument.ts'

/**
 * Partial at every depth, so that an entry can name one nested member and leave out its siblings:
 * borund gives signIn.backgroundImage.url alone, and urlCSS stays as makeDocument wrote it.
 */
type Differences<T> = { [Member in keyof T]?: T[Member] extends object ? Differences<T[Member]> : T[Member] }

/** The clock below the hand that the group's own brands show while a request runs. */
const clock = {
  organisms: {
    promiseRequestScreen: { centerImageUrl: '/home/stopwatch.png', iconFillColor: looks.general.primary },
  },
}

/** What a brand does differently from what follows from its look. */
const differences: Partial<Record<ThemeName, Differences<BrandDocument>>> = {
  general: { designSystem: clock },
  halvexCA: { designSystem: clock, pages: { changeTenant: { backgroundUrl: '/home/halvexCA/page.svg' } } },
  halvexUS: {
    designSystem: {
      ...clock,
      atoms: {
        dialog: { position: 'absolute', bottom: '0', margin: '0', borderRadius: '20px 20px 0 0', padding: '1rem 0' },
      },
    },
    pages: {
      changeTenant: { backgroundUrl: '/home/halvexUS/page.svg' },
      getStartedOnboarding: { fontList: ['SignPainterHouseScript', 'BradleyHandITCTTBold'] },
    },
  },
  borund: {
    pages: {
      signIn: { backgroundImage: { url: '/home/borund/borund_home_bg.png' } },
      homePage: { backgroundImage: '/home/borund/borund_home_bg.png' },
    },
  },
}

/** The looks that pages of all kinds share, which the document names after one page each. */
const withSharedLooks = (document: BrandDocument) => {
  const { homePage, myApplications, myAssignments, signIn, header } = document.pages
  const { background, boxShadow, borderRadius } = myApplications.card
  const { url, urlCSS } = signIn.backgroundImage
  const shared = {
    cornerRadius: homePage.muiPaperBorderRadius,
    tile: { backgroundColor: homePage.muiPaperbackgroundColor, filter: homePage.muiPaperFilter },
    card: { backgroundColor: background, boxShadow, borderRadius },
    softBackground: myAssignments.background,
    /** Behind whole pages. */
    backdrop: `url("${imagesBasePath}${url}") ${urlCSS}`,
    iconColor: header.icon.color,
    headerLogo: { width: homePage.svgHeaderWidth, height: homePage.svgHeaderHeight, margin: homePage.svgHeaderMargin },
  }
  return { ...document, shared }
}

export type BrandTheme = ReturnType<typeof withSharedLooks>

/**
 * Object.fromEntries forgets which keys it was given, hence the cast. It holds because looks must
 * have an entry for every ThemeName.
 */
export const ThemeFileMap = Object.fromEntries(
  (Object.keys(looks) as ThemeName[]).map((name) => [
    name,
    withSharedLooks(deepMerge(makeDocument(name, looks[name]), differences[name] ?? {})),
  ]),
) as Record<ThemeName, BrandTheme>

/**
 * Id 117 gives borund; an id without a theme, such as 109, or one that the table lacks gives
 * general.
 */
export const brandThemeOf = (tenantId: number) => ThemeFileMap[getThemeName(tenantId)]
