import type { HeaderProps } from '#/components/page/headerProps.ts'
import { plainHeader } from '#/components/page/headers.ts'

/** The header of most settings: it leads back to their menu. */
export const settingsHeader = (name: string, others?: Partial<HeaderProps>): HeaderProps =>
  plainHeader(name, { backPath: '/account', ...others })
