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
  setStatus: (payload: never) => UnknownAction
}

type StatusNameOf<Actions extends SliceActions> = Parameters<Actions['setStatus']>[0]['name']

/** `storeUpdate(job.actions, 'fetchJobsStatus', 'setJobs')` */
export const storeUpdate = <Actions extends SliceActions, Name extends Exclude<keyof Actions, 'setStatus'>>(
  actions: Actions,
  setStatusName: StatusNameOf<Actions>,
  dataAction: Name,
): StoreUpdate => ({
  dispatch: store.dispatch,
  setStatusAction: actions.setStatus as StoreUpdate['setStatusAction'],
  setStatusName,
  dataUpdateAction: actions[dataAction] as StoreUpdate['dataUpdateAction'],
})
