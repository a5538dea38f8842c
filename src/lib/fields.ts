import type { Translate } from '#/lib/translate.ts'

/** Everything but letters and digits; taken out of phone numbers and post codes before saving. */
export const specialCharactersPattern = /\s|_|\W/g

/** Keyboards add a blank to what they take for a word. */
export const withoutBlanks = (text: string) => text.replace(/\s/g, '')

/** A number that was pasted in groups: nobody sees why it is refused. What holds anything else stays as it is. */
export const joinDigits = (text: string) => (/^[\d\s]*$/.test(text) ? withoutBlanks(text) : text)

/** Turns a control's name into the element id of its page. */
export const makeIdPrefixer = (prefix: string) => (name: string) => `${prefix}_${name}`

export const getSwitchLabels = (translate: Translate) => ({
  switchOnLabel: translate('common:yes'),
  switchOffLabel: translate('common:no'),
})
