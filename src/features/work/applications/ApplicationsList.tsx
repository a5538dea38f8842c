/*
 * Lists the user's applications in sections, one for each stage, with a filter above them. The
 * loaded list goes to a component that holds the chosen filter and sorts the applications into
 * stages, and each section pages through its own share. Opening a card hands the application over
 * before moving to its details. The placeholder is built from the same filter and titles, so the
 * page keeps its shape while it loads.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { NativeSelectField } from '#/components/controls/NativeSelectField.tsx'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { EmptyListIcon } from '#/components/icons/fixedIcons.tsx'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { SectionTitle } from '#/components/lists/SectionTitle.tsx'
import { SkeletonCard } from '#/components/lists/SkeletonCard.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { holdApplication, useApplications } from '#/data/applications.ts'
import { newestFirst } from '#/features/work/applications/applicationHistory.ts'
import { ApplicationStatusStepper } from '#/features/work/applications/ApplicationStatusStepper.tsx'
import { ApplicationStatus } from '#/lib/enumerations.ts'
import type { Application } from '#/lib/records/assignment.ts'

/** The stage furthest along comes first. */
const stages = ['outcome', 'inProgress', 'submitted'] as const
type Stage = (typeof stages)[number]

/**
 * Serves as an option's value and as its translation key, like the names of the stages, and so
 * must differ from each of them.
 */
const all = 'allApplications'
type Filter = Stage | typeof all

/** The user's applications by their stage. */
export function ApplicationsList() {
  const { t } = useTranslation('application')
  const applications = useApplications()
  return (
    <Loaded
      from={applications}
      placeholder={
        <>
          <StageFilter />
          {stages.map((stage) => (
            <section key={stage}>
              <StageTitle stage={stage} count={0} />
              <SkeletonCard />
            </section>
          ))}
        </>
      }
      empty={<EmptyList title={t('noAppsInList')} Icon={<EmptyListIcon />} />}
    >
      {(found) => <FilteredApplications applications={found} />}
    </Loaded>
  )
}

/**
 * The count is that of the whole stage, not of the cards now shown.
 */
function StageTitle({ stage, count }: { stage: Stage; count: number }) {
  const { t } = useTranslation('application')
  return <SectionTitle title={`${t(stage)} (${count})`} showDivider={false} />
}

/** Can't be used while there is nothing to choose from. */
function StageFilter({ value = all, onChoice }: { value?: Filter; onChoice?: (choice: Filter) => void }) {
  // Being disabled hangs on the missing handler, which is how the placeholder shows the filter.
  // The cast of the chosen value holds because the options are built from the same names as the
  // type.
  const { t } = useTranslation(['application', 'common'])
  return (
    <NativeSelectField
      value={value}
      disabled={!onChoice}
      onChange={({ target }) => onChoice?.(target.value as Filter)}
      inputProps={{ 'aria-label': t('common:header.filter') }}
      sx={{ minHeight: 44, justifySelf: 'start' }}
    >
      {[all, ...stages].map((choice) => (
        <option key={choice} value={choice}>
          {t(choice)}
        </option>
      ))}
    </NativeSelectField>
  )
}

/**
 * Keeps the filter apart from the notice that a choice has found nothing, so that a choice in vain
 * leaves the list as it was.
 */
function FilteredApplications({ applications }: { applications: Application[] }) {
  const { t } = useTranslation(['application', 'common'])
  const [filter, setFilter] = useState<Filter>(all)
  const [hasFoundNone, setFoundNone] = useState(false)
  // Matches by the enumeration's value for the stage's name. An application with a status outside
  // the three stages appears in no section.
  const at = (stage: Stage) => applications.filter(({ status }) => status === ApplicationStatus[stage])

  const choose = (choice: Filter) => {
    // An empty stage is refused before anything is recorded or set. The select is bound to the
    // filter, so it goes on showing the earlier choice while the dialog explains. Choosing all is
    // never refused.
    if (choice !== all && !at(choice).length) return setFoundNone(true)
    trackEvent(AnalyticsCategory.search, AnalyticsAction.filterApplicationStatus, t(choice))
    setFilter(choice)
  }
  // Empty stages are dropped under any filter. With three applications at the outcome, none in
  // progress and two submitted, choosing all shows two sections, the outcome first.
  const shown = stages.filter((stage) => at(stage).length && (filter === all || filter === stage))
  return (
    <>
      <StageFilter value={filter} onChoice={choose} />
      {shown.map((stage) => (
        <StageOfApplications key={stage} stage={stage} applications={at(stage)} />
      ))}
      <ConfirmDialog
        open={hasFoundNone}
        title={t('noAppsForFilter')}
        yesButtonText={t('common:ok')}
        onYesClick={() => setFoundNone(false)}
        onClose={() => setFoundNone(false)}
      />
    </>
  )
}

/**
 * Both the number of cards a section starts with and the number that each further step adds.
 */
const pageSize = 2

function StageOfApplications({ stage, applications }: { stage: Stage; applications: Application[] }) {
  const { t } = useTranslation('common')
  const navigate = useNavigate()
  // Each section counts for itself. Of five applications it shows two, then four, then all five,
  // when the limit is six and the button goes. A section that the filter has hidden starts again
  // with two, since its state is lost with it.
  const [most, setMost] = useState(pageSize)
  const open = (application: Application) => {
    // Comes before the move, so that the application is already held when the details screen asks
    // for it.
    holdApplication(application)
    void navigate(`/job/application/${application.id}`)
  }
  // The card names the latest event, the first of the sorted history, and leaves that text out
  // when there are no events.
  return (
    <section>
      <StageTitle stage={stage} count={applications.length} />
      {applications.slice(0, most).map((application) => (
        <RecordCard
          key={application.id}
          title={application.job?.title}
          left={newestFirst(application)[0]?.title}
          onClick={() => open(application)}
        >
          <AppTypography variant="body2" sx={{ marginBottom: '0.75rem' }}>
            {application.job?.location}
          </AppTypography>
          <ApplicationStatusStepper status={application.status} />
        </RecordCard>
      ))}
      {applications.length > most && (
        <Button variant="text" onClick={() => setMost(most + pageSize)} sx={{ marginTop: '0.5rem' }}>
          {t('loadMore')}
        </Button>
      )}
    </section>
  )
}
