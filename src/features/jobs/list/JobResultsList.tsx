/*
 * Draws jobs as cards in a scrolling box, opens a job when its card is clicked and switches
 * favourites. The first job stands for the whole list: scroll positions are kept under it when a
 * job opens, and the loader at the end gets it too. The heart's callback comes from a hook that
 * knows the user and the kind of page. It starts the change and does not wait for the outcome.
 */
import Box from '@mui/material/Box'
import type { RefCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { trackAddToFavorite, trackJobClick, trackRemoveFromFavorite } from '#/api/reports/jobImpressions.ts'
import { useSteady } from '#/components/hooks/useSteady.ts'
import { LongList } from '#/components/lists/LongList.tsx'
import type { HeaderIconsConfig } from '#/components/page/useHeaderIcons.ts'
import { EndOfList } from '#/components/progress/EndOfList.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { addFavorite, removeFavorite } from '#/data/favoriteJobs.ts'
import { JobCard } from '#/features/jobs/list/JobCard.tsx'
import { JobCardSkeletons } from '#/features/jobs/list/JobCardSkeleton.tsx'
import { useKeptPlace } from '#/features/jobs/list/useKeptPlace.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import type { Job, JobDescription } from '#/lib/records/job.ts'
import type { Page } from '#/lib/records/page.ts'
import { skipSecondTap } from '#/lib/secondTap.ts'
import { announce } from '#/phone/screenReader.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { useAppSelector } from '#/store/store.ts'

interface JobResultsListProps {
  /**
   * Only these two parts of a page are needed, so a caller can pass a slice of a longer result.
   */
  jobs: Pick<Page<JobDescription>, 'result' | 'hasMore'>
  /**
   * Without it no loader stands at the end of the list, whatever hasMore says.
   */
  loadMoreJobs?: () => Promise<unknown>
  /**
   * Matched by id, so these may be other objects than the jobs in the list.
   */
  favoriteJobs?: Job[]
  /** Every job counts as a favourite. */
  isFavoriteJobsPage?: boolean
  /** Runs before a job's page opens. */
  clickHandler?: (job: JobDescription) => void
  /** Leaves room for what stands above the list. */
  heightWithFilter?: boolean
  noJobsFoundMessage?: string
  /** Gets each card when it is drawn. */
  cardRef?: RefCallback<HTMLElement>
}

/** Jobs as cards in a box that scrolls by itself, with a heart on each. */
export function JobResultsList(props: JobResultsListProps) {
  const { jobs, loadMoreJobs, favoriteJobs = [], isFavoriteJobsPage = false, heightWithFilter } = props
  const navigate = useNavigate()
  const { pathname, state } = useLocation()
  // Undefined for an empty list; keepPlace then stores nothing.
  const [first] = jobs.result
  const { list, keepPlace } = useKeptPlace(first)
  const { favorite } = useFeatureConfig<HeaderIconsConfig>(FeatureName.HeaderIcons)
  // Favourites are on unless the config says otherwise: a missing entry and a missing isEnabled
  // both give true.
  const { isEnabled: hasFavorites = true } = favorite ?? {}
  const toggleFavorite = useFavoriteToggle(isFavoriteJobsPage)
  const favoriteIds = new Set(favoriteJobs.map(({ id }) => id))

  const open = useSteady((job: JobDescription) => {
    // Compares by identity, so the card has to hand back the very object from the list; a copy
    // would give -1. Positions count from 0: the third card reports 2.
    const index = jobs.result.indexOf(job)
    trackJobClick(job, index)
    // Has to come before navigate, as the scroll positions can only be read while the box is still
    // on the page.
    keepPlace()
    props.clickHandler?.(job)
    const from = { backPath: pathname, backState: state as unknown, jobSearchPosition: index }
    void navigate(`/application/job-description/${job.id}`, { state: from })
  })

  // Stands below the hooks, since React needs the same ones in each render, also when an empty
  // list fills up.
  if (jobs.result.length === 0) {
    return (
      <AppTypography
        component="p"
        variant="body2"
        align="center"
        sx={{ padding: '2rem 1rem', backgroundColor: '#fff', borderRadius: '1rem' }}
      >
        {props.noJobsFoundMessage}
      </AppTypography>
    )
  }
  return (
    <Box
      ref={list}
      sx={{
        display: 'grid',
        // A long title is cut; it must not make the cards wider than the list.
        gridTemplateColumns: 'minmax(0, 1fr)',
        gap: '1rem',
        maxHeight: heightWithFilter ? '43dvh' : '72dvh',
        '@media (min-height: 720px)': { maxHeight: heightWithFilter ? '54dvh' : '78dvh' },
        overflow: 'auto',
        '@media print': { maxHeight: 'none', overflow: 'visible' },
      }}
    >
      <LongList items={jobs.result} rowHeight={180}>
        {(job) => (
          <JobCard
            key={job.id}
            ref={props.cardRef}
            job={job}
            isFavorite={isFavoriteJobsPage || favoriteIds.has(job.id)}
            clickHandler={open}
            favClickHandler={hasFavorites ? toggleFavorite : undefined}
          />
        )}
      </LongList>
      {loadMoreJobs && (
        <EndOfList hasMore={jobs.hasMore} load={loadMoreJobs} list={first} placeholder={<JobCardSkeletons />} />
      )}
    </Box>
  )
}

/** Guests are told what they would get. */
const useFavoriteToggle = (isFavoriteJobsPage: boolean) => {
  const { t } = useTranslation('common')
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const user = useAppSelector((state) => state.auth.user)
  return useSteady((job: Job, isFavorite: boolean) => {
    // A guest's tap saves and tracks nothing. Past this line the user is known, which the request
    // below relies on.
    if (!user) return void navigate('/favorite-jobs', { state: { backPath: pathname } })
    // The next job may take this one's place.
    skipSecondTap()
    if (isFavoriteJobsPage) announce(t('removed', { name: job.title }))
    // The flag tells how the job stood before the tap: true picks the pair that removes, false the
    // pair that adds.
    const [save, track] = isFavorite ? [removeFavorite, trackRemoveFromFavorite] : [addFavorite, trackAddToFavorite]
    // The client reports a failure, and the heart turns back.
    save(job.tenantId ?? user.tenantId, user.id, job).catch(() => undefined)
    // Runs as soon as the request is under way, so a change that fails later has been tracked as
    // well.
    track(job)
  })
}
