/*
 * Shows the applications in a tab and, for associates, the assignments in a second one. The
 * selected tab isn't kept in state but read from the path, so choosing a tab means navigating to
 * its path. Tenants that show only assignments are sent on to their own screen.
 */
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { HeaderTabs } from '#/components/page/HeaderTabs.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ApplicationsList } from '#/features/work/applications/ApplicationsList.tsx'
import { AssignmentsList } from '#/features/work/assignments/AssignmentsList.tsx'
import { useJobsConfig } from '#/features/work/workConfig.ts'
import { RoleName } from '#/lib/records/role.ts'
import { useAppSelector } from '#/store/store.ts'

/** Applications, and beside them an associate's assignments. */
export function JobTabsScreen() {
  const { t } = useTranslation('common')
  const navigate = useNavigate()
  const { pathname, state } = useLocation()
  const backPath = useBackPath('/home')
  const isAssociate = useAppSelector(({ auth }) => auth.user?.role.name === RoleName.Associate)
  const { renderOnlyAssignments } = useJobsConfig()
  // The state goes along, so that a back path given to this screen isn't lost on the way.
  if (renderOnlyAssignments) return <Navigate to="/job/my-assignments" replace state={state} />

  // The assignments have to stay last, because the slice at the end cuts them off for anyone who
  // isn't an associate.
  const tabs = [
    { label: t('application'), content: <ApplicationsList />, path: '/job', action: AnalyticsAction.applications },
    {
      label: t('assignments'),
      content: <AssignmentsList />,
      path: '/job/assignments',
      action: AnalyticsAction.assignments,
    },
  ].slice(0, isAssociate ? 2 : 1)
  // The role is checked again here: at /job/assignments a user with one tab gets index 0, as index
  // 1 would point past the end.
  const selected = pathname.includes('assignments') && isAssociate ? 1 : 0

  const select = (index: number) => {
    const { action, path } = tabs[index]!
    trackEvent(AnalyticsCategory.navigation, action)
    // Replacing keeps switches between tabs out of the history, and passing the state on keeps the
    // back path through them.
    void navigate(path, { replace: true, state })
  }
  return (
    <PageLayout header={imageHeader('jobs', { backPath, notificationIcon: true, favoriteIcon: true })} footer>
      <HeaderTabs
        tabs={tabs.map((tab) => ({ ...tab, content: <Column sx={{ gap: '1.75rem' }}>{tab.content}</Column> }))}
        selected={selected}
        onSelect={select}
      />
    </PageLayout>
  )
}
