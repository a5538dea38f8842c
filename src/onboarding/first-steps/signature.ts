import { getStoredTenantId } from '#/store/storage.ts'
import { brandThemeOf } from '#/tenant/themes/documents.ts'

/** The first letter of each word; what stands between two blanks counts as one. */
export const initialsOf = (legalName: string) =>
  legalName
    .split(' ')
    .map(([first = '']) => first)
    .join('')
    .toUpperCase()

/** The fonts that the brand writes signatures in, its usual one first. Some brands have none. */
export const signatureFonts = () => brandThemeOf(Number(getStoredTenantId())).pages.getStartedOnboarding.fontList
