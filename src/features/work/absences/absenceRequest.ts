import { filesOf } from '#/data/absences.ts'
import type { AbsenceRequest, AbsenceValues } from '#/lib/records/absence.ts'
import type { StoredFile } from '#/lib/records/user.ts'

export const newRequest = (today: string, assignmentId = ''): AbsenceValues => ({
  endDate: today,
  startDate: today,
  amount: '',
  comment: '',
  eventRequestTypeId: '',
  assignmentId,
  status: '',
  amountModified: false,
})

/** A stored request as its form begins with it. */
export const storedRequest = (request: AbsenceRequest): AbsenceValues => ({
  endDate: request.endDate ?? '',
  startDate: request.startDate ?? '',
  eventRequestTypeId: request.eventRequestTypeId ?? '',
  assignmentId: request.assignmentId ?? '',
  amount: String(request.amount ?? ''),
  comment: '',
  caseNumber: request.caseNumber,
  status: request.status ?? '',
  eventRequestAttachments: request.eventRequestAttachments,
  amountModified: request.amountModified ?? false,
})

type Attachments = AbsenceValues['eventRequestAttachments']

const isAmong = (files: StoredFile[], { id }: StoredFile) => files.some((file) => file.id === id)

/** The stored files of a request without those that the user has taken off. */
export const withoutFiles = (groups: Attachments, removed: StoredFile[]) =>
  groups?.map((group) => ({
    ...group,
    attachment: { ...group.attachment, urls: group.attachment.urls.filter((file) => !isAmong(removed, file)) },
  }))

/** What a form that began with `known` files and kept some says of the `newest`: others may have come since. */
export const remainingFiles = (newest: Attachments, known: Attachments, kept: Attachments) =>
  withoutFiles(
    newest,
    filesOf(known).filter((file) => !isAmong(filesOf(kept), file)),
  )

const first = ['endDate', 'startDate'] as const
const last = ['status', 'eventRequestAttachments', 'amountModified'] as const

/** The order in which the backend takes the fields of a new request, and of a stored one. */
const orders = {
  new: [...first, 'amount', 'comment', 'eventRequestTypeId', 'assignmentId', ...last],
  stored: [...first, 'eventRequestTypeId', 'assignmentId', 'amount', 'comment', 'caseNumber', ...last],
} as const

/** The request as the backend takes it: each field that says something, then the files. */
export const requestBody = (order: keyof typeof orders, values: AbsenceValues, files: File[]) => {
  const body = new FormData()
  for (const name of orders[order]) {
    const value = values[name]
    if (!value) continue
    body.append(name, typeof value === 'object' ? JSON.stringify(value) : String(value))
  }
  for (const file of files) body.append('attachments', file, file.name)
  return body
}
