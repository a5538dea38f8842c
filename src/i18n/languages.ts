import type { LanguageOption } from '#/lib/records/featureConfig.ts'

/** The languages offered where the tenant names none. */
export const defaultLanguages: LanguageOption[] = [{ code: 'en-US', short: 'Eng', long: 'English' }]

const backendCodes: Partial<Record<string, string>> = { Eng: 'ENG', Spa: 'ESP', Fr: 'CFR' }

/** The code by which the payroll service knows a language. */
export const toBackendLanguageCode = (shortLabel: string) => backendCodes[shortLabel]
