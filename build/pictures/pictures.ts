/*
 * Builds one table from picture paths to functions that draw them as SVG, joined from fixed paths,
 * the onboarding's pictures, a set for each brand and a set for each tenant. Loading the module
 * calls none of the drawing functions. The extension in a path later decides whether the SVG is
 * kept or painted as PNG or JPEG, so changing it changes the format.
 */
import { tenantTable, type ThemeName } from '../../src/tenant/tenantTable.ts'
import { looks } from '../../src/tenant/themes/looks.ts'
import { appIcon, background, headerMark, page, plainIcon, splash } from './brandPictures.ts'
import { onboardingPictures } from './onboardingPictures.ts'
import { people } from './people.ts'
import { avatar, groupMark, pageArrows, phoneNotScreen, pushPin, stopwatch, unopenedLetter } from './sharedPictures.ts'

/** Draws a picture as SVG. */
type Draw = () => string

const ofBrand = (brand: ThemeName): Record<string, Draw> => ({
  [`images/home/${brand}/background.svg`]: () => background(brand),
  [`images/home/${brand}/page.svg`]: () => page(brand),
  [`images/home/${brand}/header.svg`]: () => headerMark(brand),
  [`images/home/${brand}/people.svg`]: () => people(brand),
})

/**
 * The splash needs the tenant's id for its word mark. The icons depend on the brand alone, so
 * tenants of one brand get equal drawings under different paths.
 */
const ofTenant = (id: number, brand: ThemeName): Record<string, Draw> => ({
  [`assets/tid${id}/ios/Default@3x~universal~anyany.png`]: () => splash(brand, id),
  // With the default inset of 0.2, the symbol starts at 36 and is 180 × 0.6 = 108 wide.
  [`tid${id}/favicon/apple-touch-icon.png`]: () => appIcon(brand, 180),
  [`tid${id}/favicon/icon-192.png`]: () => appIcon(brand, 192),
  [`tid${id}/favicon/icon-512.png`]: () => appIcon(brand, 512),
  [`tid${id}/favicon/mstile-150x150.png`]: () => appIcon(brand, 150),
  [`tid${id}/favicon/safari-pinned-tab.svg`]: () => plainIcon(brand),
})

/**
 * Several paths may share a drawing. Finished drawings such as the stopwatch are wrapped in a
 * function to fit the table. The table below is this same object, extended in place.
 */
const shared: Record<string, Draw> = {
  'images/home/borund/borund_home_bg.png': () => background('borund'),
  'images/home/home-bg-Red-background.jpg': () => background('halvexCA'),
  'images/home/lr-bg.jpg': () => background('halvexCA'),
  'images/home/header_1440.png': () => background('general', 1440, 560),
  'images/home/header_1920.png': () => background('general', 1920, 640),
  'images/home/footer_1440.png': () => people('general'),
  'images/home/footer_1920.png': () => people('general'),
  'images/home/halvex-footer.png': () => background('general', 1920, 543),
  'images/home/icon-logo-red-copy.png': () => groupMark,
  'images/home/icon-desktop-brand.png': () => phoneNotScreen,
  'images/home/desktop-bg-arrows.png': () => pageArrows,
  'images/home/stopwatch.png': () => stopwatch,
  'images/job-search/job-search-error.png': () => unopenedLetter,
  'images/case/push-pin.png': () => pushPin,
  'images/shared/default-avatar.png': () => avatar,
}

/**
 * Names may hold a folder: benefits/medical becomes images/onboarding/benefits/medical.svg.
 */
const onboarding = Object.fromEntries(
  Object.entries(onboardingPictures).map(([name, draw]) => [`images/onboarding/${name}.svg`, draw]),
)

/** Every picture of the app that is drawn here, by its path. */
export const pictures: Record<string, Draw> = Object.assign(
  shared,
  onboarding,
  ...(Object.keys(looks) as ThemeName[]).map(ofBrand),
  ...tenantTable.map(({ id, theme = 'general' }) => ofTenant(id, theme)),
)
