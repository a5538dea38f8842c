import type { Translate } from '#/lib/translate.ts'

/** Everything but letters and digits; taken out of phone numbers and post codes before saving. */
export const specialCharactersPattern = /\s|_|\W/g

/** Turns a control's name into the element id of its page. */
export const makeIdPrefixer = (prefix: string) => (name: string) => `${prefix}_${name}`

export const getSwitchLabels = (translate: Translate) => ({
  switchOnLabel: translate('common:yes'),
  switchOffLabel: translate('common:no'),
})
