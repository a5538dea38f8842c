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

let saving: Promise<unknown> = Promise.resolve()
let pickedLast: string | undefined

/**
 * Saves the language that a signed-in user has picked; the client reports a failure, the app speaks it already. Of quick
 * picks the backend must keep the last: each waits for the one before.
 */
export const saveLanguage = async (preferredLanguage: string) => {
  const profile = store.getState().auth.userProfile
  if (!profile) return
  const { userId, tenantId } = profile
  pickedLast = preferredLanguage
  const save = async () => {
    if (preferredLanguage !== pickedLast) return
    await saveUserProfile({ userId, tenantId, preferredLanguage })
    await saveLanguagePreference(userId, tenantId)
  }
  saving = saving.then(save).catch(() => undefined)
  await saving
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
