import type { SecurityConfig } from '#/lib/records/featureConfig.ts'
import type { Translate } from '#/lib/translate.ts'

/** The character groups that a tenant may require, with what shows one and the text of its absence. */
const groups = [
  ['uppercase', /[A-Z]/, 'validation:special:passwordUpperCase'],
  ['lowercase', /[a-z]/, 'validation:special:passwordLowerCase'],
  ['numbers', /[0-9]/, 'validation:special:passwordDigit'],
  ['symbols', /[^A-Za-z0-9_\s]/, 'validation:special:passwordSymbol'],
] as const

/** The text of the first rule that the password breaks, or null. */
export const validatePassword = (security: SecurityConfig, password: string, translate: Translate) => {
  const min = security.minimumPasswordLength ?? 8
  if (password.length < min) return translate('validation:string:min', { min })
  const required = security.requiredPasswordCharacterGroups ?? []
  const missing = groups.find(([name, pattern]) => required.includes(name) && !pattern.test(password))
  return missing ? translate(missing[2]) : null
}
