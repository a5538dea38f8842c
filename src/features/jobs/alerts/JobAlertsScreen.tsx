/*
 * Lists the user's alerts, each row leading to the edit form with nothing but the alert's id in
 * the navigation state. The form finds the rest by that id in the same list. The button below the
 * rows opens the form for a new alert and passes search criteria along: those that came with the
 * navigation to this screen, or else the newest search in the store. Where job alerts are switched
 * off, the screen redirects to the start page.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation, useNavigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { EmptyAlertsIcon } from '#/components/icons/fixedIcons.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useJobAlerts } from '#/data/jobAlerts.ts'
import type { AlertState } from '#/features/jobs/alerts/alertCriteria.ts'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { useAppSelector } from '#/store/store.ts'

/** The searches for which the backend tells the user of new jobs. */
export function JobAlertsScreen() {
  const { t } = useTranslation(['job-alert', 'job-search'])
  const backPath = useBackPath('/search')
  const navigate = useNavigate()
  const newestSearch = useAppSelector((state) => state.job.newestSearch)
  // The default applies where the state is missing or carries no criteria, so a search just handed
  // over wins over the stored one.
  const { criteria = newestSearch } = (useLocation().state ?? {}) as AlertState
  const { showJobAlerts } = useJobSearchConfig()
  const { data, ...read } = useJobAlerts()

  // Placed after the hooks, which have to run on each render whatever the configuration says.
  if (!showJobAlerts) return <Navigate to="/" replace />
  // Loaded is given the alerts alone instead of the whole record with its frequencies and alert
  // types, so the function inside receives the list itself. The button for a new alert is part of
  // that function's output; the display for an empty list has its own button, which leads to the
  // search.
  return (
    <PageLayout className="feature" header={plainHeader('jobalerts', { screenName: 'jobAlerts', backPath })}>
      <Loaded
        from={{ ...read, data: data?.jobAlerts }}
        empty={
          <EmptyList
            title={t('jobAlertEmptyTitle')}
            Icon={<EmptyAlertsIcon />}
            buttonLabel={t('jobSearchLabel')}
            clickButtonHandler={() => void navigate('/search')}
          />
        }
      >
        {(alerts) => (
          <Column>
            <div>
              {alerts.map((alert) => (
                <NavigationListRow
                  key={alert.id}
                  subtitle={alert.name}
                  rightIcon={<BrandArrow />}
                  padding="0.5rem 0"
                  minHeight="4rem"
                  to="/job-alerts/edit"
                  state={{ alertId: alert.id }}
                />
              ))}
            </div>
            <Button
              variant="outlined"
              size="large"
              onClick={() => void navigate('/job-alerts/add', { state: { criteria } })}
            >
              {t('job-search:job-search.createJobAlert')}
            </Button>
          </Column>
        )}
      </Loaded>
    </PageLayout>
  )
}
