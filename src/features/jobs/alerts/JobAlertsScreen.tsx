import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { Navigate, useNavigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { EmptyAlertsIcon } from '#/components/icons/fixedIcons.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { Column } from '#/components/page/Column.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { loadJobAlerts } from '#/features/jobs/alerts/loadJobAlerts.ts'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { jobAlerts } from '#/store/slices/jobAlerts.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/** The searches for which the backend tells the user of new jobs. */
export function JobAlertsScreen() {
  const { t } = useTranslation(['job-alert', 'job-search'])
  const backPath = useBackPath('/search')
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const { showJobAlerts } = useJobSearchConfig()
  const { allJobAlerts, getAllJobAlerts: status } = useAppSelector((state) => state.jobAlerts)
  const reload = useUserLoad(loadJobAlerts)

  if (!showJobAlerts) return <Navigate to="/" replace />
  return (
    <PageLayout
      className="feature"
      header={{
        headerId: 'jobalerts',
        screenName: 'jobAlerts',
        headerBackground: 'primary',
        backBtn: true,
        backPath,
      }}
    >
      <Loaded
        from={{ data: allJobAlerts.jobAlerts, status, reload }}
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
                  onClickHandler={() => dispatch(jobAlerts.actions.setEditJobAlert(alert))}
                />
              ))}
            </div>
            <Button variant="outlined" size="large" onClick={() => void navigate('/job-alerts/add')}>
              {t('job-search:job-search.createJobAlert')}
            </Button>
          </Column>
        )}
      </Loaded>
    </PageLayout>
  )
}
