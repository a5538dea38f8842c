/*
 * Resolves a workplace id from the path to a page and redirects there, showing the progress of the
 * request meanwhile. A list that is already in the store leads on at once; otherwise it is
 * fetched, and the redirect follows when the request has ended.
 */
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate, useParams } from 'react-router'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { PromiseRequestScreen } from '#/components/results/PromiseRequestScreen.tsx'
import { fetchWorkplaceAssignments, holdAssignment, useWorkplaceAssignments } from '#/data/assignments.ts'

/** For links that name a workplace: leads to the user's assignment there, or home when there isn't exactly one. */
export function WorkplaceAssignmentsScreen() {
  const { t } = useTranslation('common')
  const { workplaceId = '' } = useParams()
  const assignments = useWorkplaceAssignments(workplaceId)
  const [first, another] = assignments ?? []
  // Stays undefined for no assignment as well as for two or more, and both cases lead home.
  const only = another ? undefined : first
  // Starts as true when the list is there on the first render, which skips the request and its
  // screen.
  const [isOver, setOver] = useState(Boolean(assignments))
  const [loading, setLoading] = useState<Promise<unknown>>()

  useUserLoad(async (tenantId, userId) => {
    if (!assignments) setLoading(fetchWorkplaceAssignments(tenantId, userId, workplaceId))
  }, workplaceId)

  useEffect(() => {
    if (only) holdAssignment(only)
  }, [only])

  if (isOver) {
    const path = only ? `/job/check-in/${only.id}/hours` : '/home'
    return <Navigate to={path} replace state={{ clearStore: false }} />
  }
  if (!loading) return null
  // A failure ends the wait just as success does; without a list there is no single assignment, so
  // the way leads home.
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
