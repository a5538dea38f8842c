/*
 * Joins the found record, read from the linkAccount slice, with the requests made on its behalf.
 * Each request goes through asUser, whose callback receives the leading ids that apiService takes
 * before the arguments given here. Rejections aren't caught, so callers have to handle them.
 */
import { apiService } from '#/api/apiService.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { linkAccount } from '#/store/slices/linkAccount.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/** The record that was found, with the requests that prove and link it. */
export const useEmployeeRecord = () => {
  const asUser = useAsUser()
  const dispatch = useAppDispatch()
  const email = useAppSelector((state) => state.auth.user?.email)
  const { empDetails, password, createdAccount } = useAppSelector((state) => state.linkAccount)
  const { firstName, lastName, postalCode, ssnSin } = empDetails
  // The record's ssnSin travels under the name ssnContractorId.
  const record = { firstName, lastName, postalCode, ssnContractorId: ssnSin }

  return {
    ...empDetails,
    provesEmployeeId: async (employeeId: string) =>
      Boolean((await asUser((...ids) => apiService.linkAccountAuthEmployeeId(...ids, { ...record, employeeId }))).data),
    // Tests the reply itself, whereas the two proofs test its data.
    sendCode: async () => Boolean(await asUser((...ids) => apiService.linkAccountCreateOtp(...ids, record))),
    provesCode: async (otpCode: string) =>
      Boolean((await asUser((...ids) => apiService.linkAccountValidateOtp(...ids, { ...record, otpCode }))).data),
    /** A record without a login of its own gets one, once. */
    ensureLogin: async () => {
      // The flag is set only after the request has succeeded, so a failed creation can be tried
      // again, while a second call after a success sends nothing.
      if (empDetails.userId || createdAccount) return
      await asUser((...ids) => apiService.linkAccountCreateAccount(...ids, { ...record, email, password }))
      dispatch(linkAccount.actions.setCreatedAccount())
    },
    // A record with userId 'u7' is linked as 'u7' with false as the last argument; one without is
    // linked by the signed-in user's own address with true.
    link: () => {
      const linkedEmail = empDetails.userId || email!
      return asUser((...ids) =>
        apiService.linkAccount(...ids, linkedEmail, email!, password || null, !empDetails.userId),
      )
    },
  }
}
