/*
 * Reads one assignment or application by its id, through a generic hook that both exported hooks
 * share. Each passes in what the store holds at present and a fetch that is also given a store
 * update.
 */
import { apiService } from '#/api/apiService.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import type { Application, Assignment } from '#/lib/records/assignment.ts'
import { application } from '#/store/slices/application.ts'
import { assignment } from '#/store/slices/assignment.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { useAppSelector } from '#/store/store.ts'

type Fetch<Data> = (tenantId: number, userId: string) => Promise<Data>

/** The record of the path's id: the one that was opened last, if it is that, else the backend's. */
const useStoredRecord = <Data extends { id: string }>(id: string, stored: Data | undefined, fetch: Fetch<Data>) => {
  // The stored record may belong to another id, so it counts only on a match. `String` makes the
  // comparison hold even if an id arrives as a number.
  const held = stored && String(stored.id) === id ? stored : undefined
  const read = useOwnRead(async (tenantId, userId) => held ?? (await fetch(tenantId, userId)), id)
  // The held record goes before the read's own data, so a later change in the store shows without
  // another fetch.
  return { ...read, data: held ?? read.data } satisfies Read<Data>
}

const assignmentUpdate = storeUpdate(assignment.actions, 'fetchAssignmentStatus', 'setCurrentAssignment')
const applicationUpdate = storeUpdate(application.actions, 'fetchApplicationStatus', 'setApplication')

export const useAssignment = (id = '') =>
  useStoredRecord<Assignment>(
    id,
    useAppSelector((state) => state.assignment.currentAssignment),
    (tenantId, userId) => apiService.fetchAssignment(tenantId, userId, id, assignmentUpdate),
  )

export const useApplication = (id = '') =>
  useStoredRecord<Application>(
    id,
    useAppSelector((state) => state.application.currentApplication),
    (tenantId, userId) => apiService.fetchApplication(tenantId, userId, id, applicationUpdate),
  )
