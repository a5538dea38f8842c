import { apiService } from '#/api/apiService.ts'
import type { Extras } from '#/api/verbs.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { refreshProfile } from '#/data/profile.ts'
import { isSameText, newEntry, saveNew } from '#/data/sendOnce.ts'
import type { CaseComment, NewCase, UserCases } from '#/lib/records/case.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { saveRecord } from '#/store/knownRecords.ts'
import { store } from '#/store/store.ts'

const name = 'cases'
const commentsOf = (caseNumber: string) => `comments ${caseNumber}`

const fetchCases = async (tenantId: number, userId: string, extras?: Extras): Promise<UserCases> => {
  const found = await apiService.fetchCases(tenantId, userId, extras)
  return { cases: [], caseType: {}, caseReason: {}, caseStatus: {}, ...found }
}

/** The user's support cases, with the categories of all cases. */
export const useCases = () => useKeptRead(fetchCases, name)

/** One case with the categories, or null where the user has none of that number. */
export const useCase = (caseNumber: string) => {
  const { data: all, ...read } = useCases()
  const supportCase = all?.cases.find((one) => one.caseNumber === caseNumber)
  // A new one can be missing in what the last visit has brought.
  const isMissing = read.status === RequestStatus.success
  return { ...read, data: supportCase ? { ...all!, supportCase } : isMissing ? null : undefined }
}

export const useCaseComments = (caseNumber: string) =>
  useKeptRead((tenantId, userId) => apiService.getAllCaseComments(tenantId, userId, caseNumber), commentsOf(caseNumber))

export const createCase = async (tenantId: number, userId: string, form: NewCase & { attachment?: File }) => {
  const { subject, description } = form
  await saveNew(name, (extras) => apiService.createCase(tenantId, userId, form, extras), {
    sent: form,
    load: (extras: Extras) => fetchCases(tenantId, userId, extras),
    find: newEntry(
      ({ cases }) => cases,
      (one) => isSameText(one.subject, subject) && isSameText(one.description, description),
    ),
  })
  // The file is now a document of the user, which the stored profile must know before it is sent back whole.
  if (form.attachment) refreshProfile().catch(() => undefined)
}

export const setCaseStatus = (tenantId: number, userId: string, caseNumber: string, caseStatus: string) =>
  saveRecord(name, () => apiService.updateCase(tenantId, userId, caseNumber, { caseStatus }), {
    id: caseNumber,
    change: (known: UserCases) => ({
      ...known,
      cases: known.cases.map((one) => (one.caseNumber === caseNumber ? { ...one, caseStatus } : one)),
    }),
  })

export const addCaseComment = (tenantId: number, userId: string, caseNumber: string, comment: string) => {
  const { firstName = '', lastName = '' } = store.getState().auth.userProfile ?? {}
  const added: CaseComment = { firstName, lastName, comment, createdAt: new Date().toISOString() }
  return saveNew(
    commentsOf(caseNumber),
    (extras) => apiService.addCaseComment(tenantId, userId, caseNumber, { comment }, extras),
    {
      sent: comment,
      load: (extras: Extras) => apiService.getAllCaseComments(tenantId, userId, caseNumber, extras),
      find: newEntry(
        (all) => all,
        (one) => isSameText(one.comment, comment),
      ),
    },
    {
      // The newest is the first.
      changeAfter: (known: CaseComment[]) => [added, ...known],
    },
  )
}
