import type { UnknownAction } from '@reduxjs/toolkit'
import type { RequestStatus } from '#/lib/requestStatus.ts'
import { store } from '#/store/store.ts'

/** What a caller hands to a request so that the client keeps a slice's status field and data up to date. */
export interface StoreUpdate {
  dispatch: (action: UnknownAction) => unknown
  setStatusAction: (payload: { name: string; value: RequestStatus }) => UnknownAction
  setStatusName: string
  dataUpdateAction: (data: never) => UnknownAction
}

interface SliceActions {
  setStatus: StoreUpdate['setStatusAction']
}

/** `storeUpdate(job.actions, 'fetchJobsStatus', 'setJobs')` */
export const storeUpdate = <Actions extends SliceActions, Name extends Exclude<keyof Actions, 'setStatus'>>(
  actions: Actions,
  setStatusName: string,
  dataAction: Name,
): StoreUpdate => ({
  dispatch: store.dispatch,
  setStatusAction: actions.setStatus,
  setStatusName,
  dataUpdateAction: actions[dataAction] as StoreUpdate['dataUpdateAction'],
})
