import type { HeaderProps } from '#/components/page/headerProps.ts'

/** The header of most settings: it leads back to their menu. */
export const settingsHeader = (name: string, others?: Partial<HeaderProps>): HeaderProps => ({
  headerId: name,
  screenName: name,
  headerBackground: 'primary',
  backBtn: true,
  backPath: '/account',
  ...others,
})
