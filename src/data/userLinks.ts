import { apiService } from '#/api/apiService.ts'
import { isAssociate } from '#/store/roles.ts'
import { auth } from '#/store/slices/auth.ts'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { toastr } from '#/store/slices/toastr.ts'
import { store } from '#/store/store.ts'

/** The outside pages of FAQ, pay stubs and sick leave depend on the user's language. */
export const refreshLinks = async (tenantId: number, userId: string) => {
  const { faqUrl, payStubUrl, sickLeaveUrl } = await apiService.updateLanguagePreferences(tenantId, userId)
  // Whoever has signed in since has links of their own.
  if (store.getState().auth.userId !== userId) return
  store.dispatch(megaMenu.actions.setFAQUrl(faqUrl ?? ''))
  if (payStubUrl) store.dispatch(auth.actions.updatePaystubUrl(payStubUrl))
  if (sickLeaveUrl) store.dispatch(megaMenu.actions.setGetSickLeaveUrl(sickLeaveUrl))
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
