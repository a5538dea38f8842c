/*
 * Turns the ids in the tenant's job profile into tiles, in the order of the configuration. A
 * static table gives the known ids their text, locator and tracking, while roles, user data and
 * the timesheet address decide which of them are left out. Opening a tile tracks it first, then
 * either asks about availability or goes to the destination of its id.
 */
import { useTranslation } from 'react-i18next'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { useTimesheetUrl } from '#/data/userLinks.ts'
import { useDestinations } from '#/features/home/destinations.ts'
import { useHomeConfig } from '#/features/home/homeConfig.ts'
import type { Tile } from '#/features/home/TileGrid.tsx'
import { useAvailableForWork } from '#/features/home/useAvailableForWork.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import type { TimesheetsConfig } from '#/lib/records/workConfig.ts'
import { findFeatureConfig, isIncluded, useFeatureConfig } from '#/store/featureConfig.ts'
import { isAssociateOrLinked, isLinkedAssociate } from '#/store/roles.ts'
import { useAppSelector } from '#/store/store.ts'

interface TileRow {
  /** The last part of its text's key; the tile's id where none is given. */
  text?: string
  locator: keyof typeof PageLocators.homePageLocators
  /**
   * Without an action, opening the tile is not tracked.
   */
  action?: string
  category?: string
}

/**
 * Three ids share this row, so they look and report alike, yet each still opens the destination of
 * its own id.
 */
const search: TileRow = { text: 'search', locator: 'aSearchJobs', action: AnalyticsAction.homeSearch }

const rows: Partial<Record<string, TileRow>> = {
  availability: { locator: 'aAvailability', action: AnalyticsAction.homeAvailability },
  timeSheets: { text: 'timesheets', locator: 'aTimesheet', action: AnalyticsAction.homeTimesheet },
  eventRequests: { locator: 'aEventRequest', action: AnalyticsAction.homeEventRequest },
  jobSearch: search,
  jobSearchHalvexDirect: search,
  jobSearchMarketplace: search,
  taskAndTime: { locator: 'aTaskAndTime', action: AnalyticsAction.homeTaskAndTime },
  userProfile: { text: 'updateProfile', locator: 'aUpdateProfile', action: AnalyticsAction.homeProfile },
  myPayrollInfo: { locator: 'aPayrollInfo' },
  linkPayroll: { locator: 'aLinksPayroll' },
  createAccount: {
    locator: 'aCreateAccount',
    action: AnalyticsAction.homeSignup,
    category: AnalyticsCategory.login,
  },
  availableForWork: { locator: 'aAvailableForWork' },
}

/** Some tenants keep their timesheets with an outside service: its address decides whether there is anything to open. */
const useTimesheetTile = () => {
  const { jobProfile } = useHomeConfig()
  const hasFeature = useAppSelector((state) =>
    Boolean(findFeatureConfig(FeatureName.Timesheets, state.featureConfiguration.featureConfigs)),
  )
  const { useLocalTimesheets } = useFeatureConfig<TimesheetsConfig>(FeatureName.Timesheets)
  const isAsked = isAssociateOrLinked() && hasFeature && isIncluded(jobProfile, 'timeSheets')
  const { url, isLoading } = useTimesheetUrl(isAsked)
  // The tile stays in place while the address is being loaded. After that local timesheets keep
  // it, or an address that was found; with neither, it goes.
  return { isLoading, isShown: isLoading || useLocalTimesheets === true || Boolean(isAsked && url) }
}

/** The tiles that the tenant's configuration names for the user, without those that lead nowhere now. */
export const useHomeTiles = (askAvailability: () => void): Tile[] => {
  const { t } = useTranslation('home')
  const open = useDestinations()
  const { jobProfile, myPayrollInfo } = useHomeConfig()
  const { myPayRollInfo } = useFeatureConfig<{ myPayRollInfo: { myPayRollInfoURL?: string } }>(
    FeatureName.ExternalLinks,
  )
  const payStubUrl = useAppSelector((state) => state.auth.userProfile?.payStubUrl)
  const isAvailable = useAvailableForWork()
  const timesheetTile = useTimesheetTile()
  // Hides the payroll tile only when all four parts hold. The two names differ by one capital
  // letter: myPayRollInfo comes from the external links, myPayrollInfo from the home
  // configuration.
  const lacksPayStub = myPayRollInfo?.myPayRollInfoURL && !payStubUrl && isLinkedAssociate() && myPayrollInfo

  const isShown: Partial<Record<string, unknown>> = {
    timeSheets: timesheetTile.isShown,
    myPayrollInfo: !lacksPayStub,
    availableForWork: isAvailable,
  }

  return (jobProfile?.included ?? []).flatMap((id) => {
    const row = rows[id]
    // An id without a row is skipped, and one that isShown doesn't list counts as shown. Since ??
    // replaces only null and undefined, a plain false still hides the tile.
    if (!row || !(isShown[id] ?? true)) return []
    // The id stands in for a missing text: availability reads home.availability, while timeSheets
    // names its own and reads home.timesheets.
    const { text = id, locator, action, category = AnalyticsCategory.navigation } = row
    return {
      id,
      elementId: PageLocators.homePageLocators[locator],
      title: t(`home.${text}`),
      isLoading: id === 'timeSheets' && timesheetTile.isLoading,
      open: () => {
        if (action) trackEvent(category, action)
        if (id === 'availableForWork') askAvailability()
        else void open(id, { backPath: '/home' })
      },
    }
  })
}
