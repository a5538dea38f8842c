import { type EntrySelection, FeatureName } from '#/lib/records/featureConfig.ts'
import type { MegaMenuRoleConfig } from '#/lib/records/menu.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { pickByRole } from '#/store/roles.ts'
import { useAppSelector } from '#/store/store.ts'

interface HomeAssignmentsConfig {
  /** The page's tiles. */
  jobProfile?: EntrySelection
  /** The actions of each assignment card; "readyToWorkCard" among them shows the onboarding's progress. */
  homePage?: EntrySelection
  showNextCheckInOut?: boolean
  showEndDate?: boolean
  disableAssignmentsCard?: boolean
  myPayrollInfo?: unknown
}

const none: HomeAssignmentsConfig = {}

export const useHomeConfig = () =>
  useFeatureConfig<{ assignments: HomeAssignmentsConfig }>(FeatureName.HomeAssignments).assignments ?? none

const noMenu: MegaMenuRoleConfig = {}

/** The menu of the stored role. */
export const useRoleMenu = () =>
  useAppSelector((state) => pickByRole<MegaMenuRoleConfig>(state.featureConfiguration.megaMenu ?? {})) ?? noMenu
