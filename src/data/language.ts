import type { i18n } from 'i18next'
import { apiService } from '#/api/apiService.ts'
import { saveProfile } from '#/data/profile.ts'
import { refreshLinks } from '#/data/userLinks.ts'
import { changeLanguage } from '#/i18n/setUp.ts'
import { isGuest } from '#/store/roles.ts'

let pickedLast: string | undefined

/** The client reports a failure; the app speaks the language all the same. */
const saveLanguage = (preferredLanguage: string) =>
  saveProfile(({ userId, tenantId }) => ({ userId, tenantId, preferredLanguage }), {
    member: 'preferredLanguage',
    send: async (change, extras) => {
      if (preferredLanguage !== pickedLast) return
      await apiService.updateUserProfile(change, extras)
      await refreshLinks(change.tenantId, change.userId)
    },
  }).catch(() => undefined)

/** The app speaks a language as soon as its texts are there. Of quick picks the backend keeps the last, too. */
export const pickLanguage = async (instance: i18n, code: string) => {
  pickedLast = code
  const saving = !isGuest() && saveLanguage(code)
  await Promise.all([changeLanguage(instance, code), saving])
}
