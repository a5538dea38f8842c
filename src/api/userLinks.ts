import { apiService } from '#/api/apiService.ts'
import type { UserProfile } from '#/lib/records/user.ts'
import { isAssociate } from '#/store/roles.ts'
import { auth } from '#/store/slices/auth.ts'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { toastr } from '#/store/slices/toastr.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store } from '#/store/store.ts'

type ProfileChange = Partial<UserProfile> & Pick<UserProfile, 'userId' | 'tenantId'>

export const saveUserProfile = (change: ProfileChange) =>
  apiService.updateUserProfile(change, storeUpdate(auth.actions, 'updateUserProfileStatus', 'updateUserProfile'))

/** The links to the outside pages of FAQ, pay stubs and sick leave depend on the user's language. */
export const saveLanguagePreference = async (userId: string, tenantId: number) => {
  const { faqUrl, payStubUrl, sickLeaveUrl } = await apiService.updateLanguagePreferences(tenantId, userId)
  store.dispatch(megaMenu.actions.setFAQUrl(faqUrl ?? ''))
  if (payStubUrl) store.dispatch(auth.actions.updatePaystubUrl(payStubUrl))
  if (sickLeaveUrl) store.dispatch(megaMenu.actions.setGetSickLeaveUrl(sickLeaveUrl))
}

/** Saves the language that a signed-in user has picked; the client reports a failure, the app speaks it already. */
export const saveLanguage = async (preferredLanguage: string) => {
  const profile = store.getState().auth.userProfile
  if (!profile) return
  const { userId, tenantId } = profile
  await saveUserProfile({ userId, tenantId, preferredLanguage })
    .then(() => saveLanguagePreference(userId, tenantId))
    .catch(() => undefined)
}

const failed = 'Error in retrieving Faq Link...!'

/** Asks for the address of the associates' FAQ page; `onFailure` leads back to where it was wanted. */
export const refreshFaqUrl = async ({ clear = false, onFailure }: { clear?: boolean; onFailure?: () => void } = {}) => {
  if (!isAssociate()) return
  const link = clear ? undefined : await apiService.getFAQLink().catch(() => failed)
  if (link === failed) {
    store.dispatch(toastr.actions.showError({ title: 'Network error', message: 'Ooops! Something went wrong' }))
    onFailure?.()
  }
  store.dispatch(megaMenu.actions.setFAQUrl((typeof link === 'object' && link.FAQUrl) || ''))
}
