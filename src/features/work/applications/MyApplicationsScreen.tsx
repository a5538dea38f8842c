/*
 * Lists the user's applications as cards and leads from a card to the description of its job. The
 * result of useApplications goes to Loaded, which also gets three placeholder cards, the empty
 * state and the function that draws what was found. The same result goes to useLeaveOnFailure,
 * together with a way out to the back path. A tap holds the job, reports it and then navigates, in
 * that order.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useLeaveOnFailure } from '#/components/hooks/useLeaveOnFailure.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { EmptyListIcon } from '#/components/icons/fixedIcons.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { DetailsCard } from '#/components/lists/DetailsCard.tsx'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useApplications } from '#/data/applications.ts'
import { holdJob } from '#/data/jobs.ts'
import { formatDate, formatDateInDays } from '#/i18n/dates.ts'
import type { Application } from '#/lib/records/assignment.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** The jobs that the user has applied for, where the tenant lets them apply for several at once. */
export function MyApplicationsScreen() {
  // 'common' is the default namespace as the first of the two, so texts of the second need the
  // "application:" prefix.
  const { t } = useTranslation(['common', 'application'])
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const { pages, shared, designSystem } = useBrandTheme()
  const bar = <SkeletonBar />
  const backPath = useBackPath('/home')
  const applications = useApplications()
  // With replace, this screen doesn't stay in the history, so going back from the next page
  // doesn't return to the list that failed.
  useLeaveOnFailure(applications, () => navigate(backPath, { replace: true }))

  // The line below a card. The day is that of the first history entry as the record has it,
  // without sorting, or else applicationDate when there is no history.
  const appliedOn = ({ history, applicationDate }: Application) => {
    const date = formatDate(history?.[0]?.createdAt ?? applicationDate)
    if (!date) return undefined
    // Both days are compared as formatted text, so formatDate and formatDateInDays have to write a
    // day alike; otherwise an application of today would show its date instead of the "today"
    // text.
    return date === formatDateInDays(0) ? t('application:appliedToday') : `${t('application:appliedOn')} ${date}`
  }
  const open = ({ job }: Application) => {
    // The path is built from the job's id, so a card without one does nothing when tapped and
    // isn't reported either.
    if (!job?.id) return
    // The id is written out again because the check above narrows job.id but not the type of the
    // spread job; a missing title becomes an empty text.
    holdJob({ ...job, id: job.id, title: job.title ?? '' })
    trackEvent(AnalyticsCategory.navigation, `${AnalyticsAction.viewJobDesc} - ${job.id}`)
    // The present path travels along as backPath, so that the job's page can lead back to wherever
    // this list was opened.
    void navigate(`/application/job-description/${job.id}`, { state: { backPath: pathname } })
  }

  return (
    <Box sx={{ backgroundColor: pages.myApplications.background }}>
      <PageLayout header={imageHeader('myApplications', { backPath })} footer>
        <Column sx={{ gap: 0 }}>
          <Loaded
            from={applications}
            placeholder={[1, 2, 3].map((number) => (
              <div key={number} aria-hidden>
                <DetailsCard
                  cardWrapperProps={shared.card}
                  primary={{ subtitle: bar, subTitleVariant: 'h3', text: bar, rightIcon: <></> }}
                  secondary={{ left: bar }}
                />
              </div>
            ))}
            empty={<EmptyList title={t('application:noAppsInList')} Icon={<EmptyListIcon />} />}
          >
            {(found) =>
              found.map((application) => (
                <DetailsCard
                  key={application.id}
                  cardWrapperProps={shared.card}
                  primary={{
                    subtitle: application.job?.title,
                    subTitleVariant: 'h3',
                    text: application.job?.location,
                    rightIcon: (
                      <TenantIcon
                        tenantVectorName={IconKey.CardRight}
                        styleProps={{ fillColor: designSystem.atoms.button.textColor }}
                        otherwise={<BrandArrow />}
                      />
                    ),
                    onClickHandler: () => open(application),
                  }}
                  secondary={{ left: appliedOn(application) }}
                />
              ))
            }
          </Loaded>
        </Column>
      </PageLayout>
    </Box>
  )
}
