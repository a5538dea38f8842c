/*
 * Loads the job named in the route and shows its facts, its description if it has one, and the
 * button to apply. The navigation state may come from a list: it carries the job's position, used
 * for reporting the view, and the list's own state, which is handed back on closing. While a job
 * is on show its data sits in the tag manager's data layer and is removed again afterwards.
 * Opening the screen also drops any redirect left over from an application that a guest began.
 */
import { useEffect, useEffectEvent } from 'react'
import { useLocation, useNavigate, useParams } from 'react-router'
import { clearDataLayerValue, pushDataLayerValue } from '#/api/reports/analytics.ts'
import { trackJobView } from '#/api/reports/jobImpressions.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useJob } from '#/data/jobs.ts'
import { ApplyButton } from '#/features/jobs/apply/ApplyButton.tsx'
import { JobFacts, type JobFactsConfig } from '#/features/jobs/apply/JobFacts.tsx'
import { JobText } from '#/features/jobs/apply/JobText.tsx'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import type { JobDescription } from '#/lib/records/job.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { forgetRedirect } from '#/store/redirect.ts'
import { useAppDispatch } from '#/store/store.ts'

interface FromList {
  /** The list's own navigation state: it knows where its way back leads. */
  backState?: unknown
  /** The job's place in the list from which it was opened. */
  jobSearchPosition?: number
}

/** Tells the tag manager which job is on show, and that one of a list was opened. */
const useViewAnalytics = (job: JobDescription | null | undefined, position?: number) => {
  // Reduced to a boolean so that the effect depends on whether there is a job, not on the identity
  // of the object.
  const hasJob = Boolean(job)
  // Compared with undefined because 0 is a valid position and would fail a plain truth test.
  // Without a position the job wasn't opened from a list, and no such view is reported.
  useOnce(() => job && position !== undefined && trackJobView(job, position), hasJob)
  // An effect event sees the job of the latest render without being a dependency. A new object for
  // the same job therefore doesn't clear and push the value again.
  const tell = useEffectEvent(() => pushDataLayerValue('job', job))
  useEffect(() => {
    // Returning early leaves no cleanup behind, so nothing is cleared that was never pushed.
    if (!hasJob) return
    tell()
    // Runs when the screen goes away or the job's data disappears, so that later pages aren't
    // reported with this job.
    return () => clearDataLayerValue('job')
  }, [hasJob])
}

/** One job in full, for guests too. */
export function JobDescriptionScreen() {
  const backPath = useBackPath('/search')
  // Empty when the page is opened directly: the position is then undefined and closing passes on
  // no state.
  const { backState, jobSearchPosition } = (useLocation().state ?? {}) as FromList
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const job = useJob(useParams().jobId)
  // showShare concerns the header alone; what remains is the configuration that JobFacts takes.
  const { showShare, ...config } = useFeatureConfig<JobFactsConfig & { showShare: boolean }>(FeatureName.JobDescription)
  useViewAnalytics(job.data, jobSearchPosition)

  // A guest who didn't sign in after all is back.
  useOnce(() => forgetRedirect(dispatch))

  return (
    <PageLayout
      className="feature"
      header={closableHeader('job-description', {
        color: 'primary',
        // Gives the list its own state back, so that its way back still works, and replaces this
        // entry, so that going back from the list doesn't reopen the job.
        closeClickHandler: () => void navigate(backPath, { replace: true, state: backState }),
        hasShare: showShare,
      })}
      buttons={job.data && <ApplyButton job={job.data} />}
    >
      <Loaded from={job}>
        {(found) => (
          <Column>
            <ShadedBox>
              <AppTypography component="h2" variant="subtitle1" id={PageLocators.jobDescriptionPageLocator.aJobTitle}>
                {found.title}
              </AppTypography>
              <JobFacts job={found} config={config} hasBoldLabels />
            </ShadedBox>
            {found.description && <JobText markup={found.description} />}
          </Column>
        )}
      </Loaded>
    </PageLayout>
  )
}
