/*
 * Gathers what the form of an absence request needs from several reads: the assignments, the
 * stored request, the enabled types and the user's balance. What the user has entered lies over
 * the initial values, and the assignment that results decides which types are read. A change of
 * assignment in the form therefore changes the types on offer.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { apiService } from '#/api/apiService.ts'
import { useFormValues } from '#/components/forms/visitForm.ts'
import { joinReads, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { useAbsence } from '#/data/absences.ts'
import { useAssignments } from '#/data/assignments.ts'
import { newRequest, storedRequest } from '#/features/work/absences/absenceRequest.ts'
import { dayText, isOffered } from '#/features/work/absences/absenceRules.ts'
import type { AbsenceValues } from '#/lib/records/absence.ts'

/** What the form of a request shows and offers; `id` is null for a new one. */
export const useAbsenceRequest = (id: string | null) => {
  const assignments = useAssignments()
  const request = useAbsence(id)
  const balance = useOwnRead(apiService.fetchUserBalance)
  // Held in state so that the initial values of a new request stay the same from render to render,
  // even past midnight.
  const [today] = useState(() => dayText(dayjs()))
  const offered = (assignments.data ?? []).filter(isOffered)

  // While a stored request is loading, its assignment is left empty, so no types are fetched for a
  // wrong one.
  const initialValues = request.data
    ? storedRequest(request.data)
    : newRequest(today, id === null ? offered[0]?.id : '')
  const values = { ...initialValues, ...useFormValues<AbsenceValues>() }
  const { assignmentId, eventRequestTypeId, startDate } = values

  const types = useOwnRead(
    async (tenantId, userId) =>
      assignmentId ? await apiService.fetchEnabledEventRequestTypes(tenantId, userId, assignmentId) : [],
    assignmentId,
    { keptAs: `kinds of absence at ${assignmentId}` },
  )
  /** A stored request keeps a type that its assignment no longer offers. */
  const own = request.data?.eventRequestType
  const isEnabled = types.data?.some(({ eventRequestType }) => eventRequestType.id === own?.id)
  const enabledTypes = [...(types.data ?? []), ...(own && !isEnabled ? [{ eventRequestType: own }] : [])]

  // A new request waits for the assignments alone, a stored one for itself too. The count is known
  // without a type, but with one only once the types are there.
  return {
    read: id === null ? assignments : joinReads(assignments, request),
    request: request.data,
    isGone: request.isGone,
    initialValues,
    values,
    startDate,
    offered,
    assignment: offered.find((one) => one.id === assignmentId),
    types,
    isCountKnown: !eventRequestTypeId || types.data !== undefined,
    enabledTypes,
    type: enabledTypes.find(({ eventRequestType }) => eventRequestType.id === eventRequestTypeId),
    balance: balance.data,
  }
}
