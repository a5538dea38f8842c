/** The values of every request status field in the store. */
export const RequestStatus = { none: 'none', pending: 'pending', success: 'success', error: 'error' } as const

export type RequestStatus = (typeof RequestStatus)[keyof typeof RequestStatus]
