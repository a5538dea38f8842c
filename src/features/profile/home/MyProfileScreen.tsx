/*
 * Shows the parts of the profile as rows, each with its content, a placeholder or a message about
 * what is missing. `useProfileEntries` gathers the rows from the stored data, and the tenant's
 * configuration decides which of them appear.
 */
import ErrorOutline from '@mui/icons-material/ErrorOutlineOutlined'
import { useTranslation } from 'react-i18next'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { getTenantIcon } from '#/components/icons/getTenantIcon.tsx'
import { filterMenuEntries } from '#/components/lists/filterMenuEntries.ts'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { useStoredProfile } from '#/data/profile.ts'
import { PhotoBanner } from '#/features/profile/home/PhotoBanner.tsx'
import { useProfileEntries } from '#/features/profile/home/useProfileEntries.ts'
import { formatFullName } from '#/lib/people.ts'
import { type EntrySelection, FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

interface ProfilesConfig {
  /**
   * Used twice: `useProfileEntries` skips the requests of excluded parts, and `filterMenuEntries`
   * picks the rows from the result. Both need the same selection, or a row could show up without
   * its data.
   */
  profiles?: EntrySelection
  showProfileBanner?: boolean
}

/** What the user has told of themselves, and what is still missing. */
export function MyProfileScreen() {
  const { t } = useTranslation(['my-profile', 'common', 'validation'])
  // Handed on to each row as well. A profile opened from '/home' passes '/home' to the personal
  // details, whose back button then leads to the profile with '/home' as its way back.
  const backPath = useBackPath('/home')
  const { profiles, showProfileBanner } = useFeatureConfig<ProfilesConfig>(FeatureName.Profiles)
  // Both names are undefined until the profile is there, so the name has to be formatted from
  // nothing at first.
  const { firstName, lastName } = useStoredProfile().data ?? {}
  const name = formatFullName(firstName, lastName)
  const entries = useProfileEntries(name, profiles)
  // A row shows just one of three texts: a problem comes before the placeholder, and the
  // placeholder before the content. `problem` can be false as well as undefined, and both mean
  // that nothing is missing.
  return (
    <PageLayout
      className="feature feature-my-profile"
      footer
      header={imageHeader('profile', { backPath, notificationIcon: true, favoriteIcon: true })}
    >
      <Column>
        {showProfileBanner && <PhotoBanner name={name} />}
        <div>
          {filterMenuEntries(profiles, entries).map(({ problem, isLoading, ...entry }) => (
            <NavigationListRow
              key={entry.featureConfigId}
              id={entry.id}
              errorId={entry.errorId}
              profileIcon={getTenantIcon(entry.icon, { fillColor: '#000' })}
              subtitle={t(`profile.${entry.heading}`)}
              text={problem ? t(problem) : isLoading ? <SkeletonBar /> : entry.text}
              textIcon={problem && <ErrorOutline fontSize="small" />}
              textColor={problem ? 'error.dark' : undefined}
              rightIcon={<BrandArrow />}
              padding="1rem 0"
              to={entry.path}
              state={{ backPath }}
            />
          ))}
        </div>
      </Column>
    </PageLayout>
  )
}
