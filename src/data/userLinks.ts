import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { isAssociate } from '#/store/roles.ts'
import { auth } from '#/store/slices/auth.ts'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { timesheets } from '#/store/slices/timesheets.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { type RootState, store, useAppSelector } from '#/store/store.ts'
import { showErrorToast } from '#/store/toasts.ts'

/** The outside pages of FAQ, pay stubs and sick leave depend on the user's language. */
export const refreshLinks = async (tenantId: number, userId: string) => {
  const { faqUrl, payStubUrl, sickLeaveUrl } = await apiService.updateLanguagePreferences(tenantId, userId)
  store.dispatch(megaMenu.actions.setFAQUrl(faqUrl ?? ''))
  if (payStubUrl) store.dispatch(auth.actions.updatePaystubUrl(payStubUrl))
  if (sickLeaveUrl) store.dispatch(megaMenu.actions.setGetSickLeaveUrl(sickLeaveUrl))
}

export const refreshSickLeaveUrl = async (tenantId: number, userId: string) => {
  const { sickLeaveUrl = '' } = await apiService.getSickLeaveUrl(tenantId, userId)
  store.dispatch(megaMenu.actions.setGetSickLeaveUrl(sickLeaveUrl))
}

/** The page of the outside service with which some tenants keep their timesheets, once it is known. */
export const timesheetUrlOf = (state: RootState) => state.timesheets.timesheetUrl

const intoTimesheets = storeUpdate(timesheets.actions, 'fetchTimesheetUrlStatus', 'setTimesheetUrl')

/** Asks for that page on each visit. What the last one has learnt counts until there is another answer. */
export const useTimesheetUrl = (isWanted: boolean) => {
  const { timesheetUrl: url, fetchTimesheetUrlStatus: status } = useAppSelector((state) => state.timesheets)
  useUserLoad(isWanted && ((tenantId, userId) => apiService.fetchTimesheets(tenantId, userId, intoTimesheets)))
  return { url, isLoading: isWanted && url === null && status !== RequestStatus.error }
}

const failed = 'Error in retrieving Faq Link...!'

/** Asks for the address of the associates' FAQ page; `onFailure` leads back to where it was wanted. */
export const refreshFaqUrl = async ({ clear = false, onFailure }: { clear?: boolean; onFailure?: () => void } = {}) => {
  if (!isAssociate()) return
  const { userId } = store.getState().auth
  const link = clear ? undefined : await apiService.getFAQLink().catch(() => failed)
  // What fails for a user who has left is nobody else's trouble.
  if (store.getState().auth.userId !== userId) return
  if (link === failed) {
    showErrorToast({ title: 'Network error', message: 'Ooops! Something went wrong' })
    onFailure?.()
  }
  store.dispatch(megaMenu.actions.setFAQUrl((typeof link === 'object' && link.FAQUrl) || ''))
}
