import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate, useParams } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { PromiseRequestScreen } from '#/components/results/PromiseRequestScreen.tsx'
import { holdAssignment } from '#/data/assignments.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { workplace as workplaceSlice } from '#/store/slices/workplace.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const { setStatus, setAssignments } = workplaceSlice.actions

/** The slice keeps its status together with the workplace's id. */
const updateOf = (workplaceId: string): StoreUpdate => ({
  dispatch: store.dispatch,
  setStatusAction: ({ value }) => setStatus({ value, workplaceId }),
  setStatusName: 'fetchAssignmentsStatus',
  dataUpdateAction: (found: Assignment[] | null) => setAssignments(found ?? []),
})

/** For links that name a workplace: leads to the user's assignment there, or home when there isn't exactly one. */
export function WorkplaceAssignmentsScreen() {
  const { t } = useTranslation('common')
  const { workplaceId = '' } = useParams()
  const held = useAppSelector((state) => state.workplace)
  const isKnown = held.workplaceId === workplaceId && held.fetchAssignmentsStatus === RequestStatus.success
  const [first, another] = isKnown ? held.assignments : []
  const only = another ? undefined : first
  const [isOver, setOver] = useState(isKnown)
  const [loading, setLoading] = useState<Promise<unknown>>()

  useUserLoad(async (tenantId, userId) => {
    if (isKnown) return
    setLoading(apiService.fetchAssignmentsByWorkplaceId(tenantId, userId, workplaceId, updateOf(workplaceId)))
  }, workplaceId)

  useEffect(() => {
    if (only) holdAssignment(only)
  }, [only])

  if (isOver) {
    const path = only ? `/job/check-in/${only.id}/hours` : '/home'
    return <Navigate to={path} replace state={{ clearStore: false }} />
  }
  const end = () => setOver(true)
  return (
    <PromiseRequestScreen
      promise={loading}
      title={t('loadingText')}
      successText={t('done')}
      errorText={t('error.title')}
      onSuccess={end}
      onError={end}
    />
  )
}
