/*
 * Shows a user's favorite jobs inside the page layout, and sends guests to a card of their own
 * before any favorites are read. `Loaded` takes the result of the favorites hook and is given
 * skeletons, an empty list with a button to the search, and the job list to render. The jobs are
 * passed on as one complete result with nothing more to fetch.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { FavoriteIcon } from '#/components/icons/FavoriteIcon.tsx'
import { getTenantIcon } from '#/components/icons/getTenantIcon.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useFavoriteJobs } from '#/data/favoriteJobs.ts'
import { FavoriteJobsLoggedOutCard } from '#/features/jobs/list/FavoriteJobsLoggedOutCard.tsx'
import { JobCardSkeletons } from '#/features/jobs/list/JobCardSkeleton.tsx'
import { JobResultsList } from '#/features/jobs/list/JobResultsList.tsx'
import { isGuest } from '#/store/roles.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/**
 * Names its namespace, so the keys built from it don't depend on which one `useTranslation` takes
 * as the default.
 */
const texts = 'favorite-jobs:favoriteJobs.loggedIn'

function FavoriteJobs() {
  const { t } = useTranslation(['favorite-jobs', 'job-search', 'common'])
  const backPath = useBackPath('/home')
  const navigate = useNavigate()
  const favorites = useFavoriteJobs()
  const { backgroundColor, background } = useBrandTheme().pages.favouriteJobs
  // The tenant's background appears only behind at least one job. While the data is missing or the
  // list is empty, `Boolean(0)` or `Boolean(undefined)` is false and the plain color is used, as
  // it is when the tenant has set no background.
  const look = { background: (Boolean(favorites.data?.length) && background) || backgroundColor }
  return (
    <PageLayout
      className="feature"
      style={look}
      sx={look}
      header={imageHeader('favoriteJobs', { customScreenName: t(`${texts}.title`), backPath, notificationIcon: true })}
    >
      <Box sx={{ maxWidth: '37.5rem', margin: '0 auto', paddingTop: '1rem' }}>
        <Loaded
          from={favorites}
          placeholder={<JobCardSkeletons />}
          empty={
            <EmptyList
              title={t(`${texts}.emptyList.title`)}
              Icon={getTenantIcon(IconKey.GuestFavoriteJobs) ?? <FavoriteIcon isFilled={false} size="3rem" />}
              buttonLabel={t(`${texts}.emptyList.buttonLabel`)}
              clickButtonHandler={() => void navigate('/search')}
            />
          }
        >
          {(jobs) => <JobResultsList jobs={{ result: jobs, hasMore: false }} isFavoriteJobsPage />}
        </Loaded>
      </Box>
    </PageLayout>
  )
}

/** The jobs that the user has marked with a heart; guests are told what they would get. */
export default function FavoriteJobsScreen() {
  // The choice lies between two components, not inside one, so that the hooks of `FavoriteJobs`,
  // the reading of favorites among them, don't run for guests.
  return isGuest() ? <FavoriteJobsLoggedOutCard /> : <FavoriteJobs />
}
