/*
 * Turns the backend's list of feature entries into state in two ways: a list of the enabled
 * entries, and one member per known feature that holds its configuration. The `members` table
 * links the two namings, so a new feature needs an entry there as well as a member in the state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CopiedFeatures, FeatureConfig } from '#/lib/records/featureConfig.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { same, status } from '#/store/reducers.ts'

/** The features that have a member of their own, by the name the backend gives them. */
const members: Record<string, keyof CopiedFeatures> = {
  MegaMenu: 'megaMenu',
  JobSearch: 'jobSearch',
  Branches: 'branches',
  Localization: 'localization',
  UploadDocument: 'uploadDocument',
  ComponentMapping: 'componentMapping',
  Security: 'security',
  Login: 'login',
  Faq: 'faq',
}

interface FeatureConfigurationState extends CopiedFeatures {
  /** The enabled entries only. */
  featureConfigs: FeatureConfig[]
  fetchFeatureConfigurationsStatus: RequestStatus
}

/**
 * `security` and `login` start with usable values, so they can be read before a configuration
 * arrives; the other features are null until then.
 */
const initialState: FeatureConfigurationState = {
  faq: null,
  megaMenu: null,
  featureConfigs: [],
  jobSearch: null,
  localization: null,
  uploadDocument: null,
  componentMapping: null,
  security: {
    slidingTimeout: 1800,
    minimumPasswordAge: 1,
    maximumPasswordAge: 90,
    minimumPasswordLength: 8,
    minimumPasswordCharacterGroups: 4,
    loginAttemptsBeforeLockout: 6,
    lockoutDuration: 1800,
  },
  fetchFeatureConfigurationsStatus: RequestStatus.none,
  login: { idpEnabled: false, idpLoginUrl: null, idpForgotPasswordUrl: null },
}

export const featureConfiguration = createSlice({
  name: 'featureConfiguration',
  initialState,
  reducers: {
    setStatus: status(),
    setFeatureConfigurations: (state, { payload }: PayloadAction<FeatureConfig[]>) => {
      state.featureConfigs = payload.filter(({ isEnabled }) => isEnabled)
      // Disabled entries are copied too. A configuration replaces the member whole, without
      // merging defaults, and a feature missing from the payload keeps its former value.
      for (const { feature, config } of payload) {
        // An own-property check, because a plain lookup of a name such as `constructor` would find
        // what the table inherits from Object.
        if (Object.hasOwn(members, feature)) Object.assign(state, { [members[feature]!]: config })
      }
    },
    noop: same,
  },
})
