import type { ValueOf } from '#/lib/constantTable.ts'
import type { MegaMenuConfig } from '#/lib/records/menu.ts'
import type { B2cAction } from '#/lib/records/token.ts'

/** The names under which features are looked up. The backend may send others; nobody reads those. */
export const FeatureName = {
  JobSearch: 'JobSearch',
  AccountCreation: 'accountCreation',
  SignUp: 'signUp',
  Login: 'Login',
  AccountSettings: 'accountSettings',
  CaseManagement: 'CaseManagement',
  ApplyJob: 'applyForJob',
  UploadDocument: 'UploadDocument',
  AllowedDocumentExtension: 'AllowedDocumentExtension',
  HomeAssignments: 'homeAssignments',
  Jobs: 'jobs',
  FooterPage: 'footerPage',
  Timesheets: 'Timesheets',
  Profiles: 'profiles',
  JobDescription: 'jobDescription',
  HeaderIcons: 'headerIcons',
  AbsenseInfo: 'absenceInfo',
  ExternalLinks: 'externalLinks',
  ChangeTenant: 'changeTenant',
  ComponentMapping: 'ComponentMapping',
  TermsOfUse: 'termsOfUse',
  ConfirmPassword: 'confirmPassword',
  Localization: 'Localization',
  WorkExperience: 'WorkExperience',
  AccountSettingsLanguage: 'AccountSettings-Language',
  ESWChatConfig: 'ESWChatConfig',
  NotificationPreference: 'notificationPreference',
  StartPage: 'StartPage',
  LoginPage: 'loginPage',
  Assignment: 'Assignment',
  CheckIn: 'checkIn',
  OnboardingDirectDeposit: 'onboardingDirectDeposit',
  OnboardingPaperCheck: 'onboardingPaperCheck',
  OnboardingOtherAdjustments: 'onboardingOtherAdjustments',
  OnboardingDependents: 'onboardingDependents',
  MegaMenu: 'MegaMenu',
  SplashCard: 'SplashCard',
  IdleScreen: 'IdleScreen',
  EducationProfile: 'profileEducation',
  SkillsProfile: 'profileSkills',
  WorkExperienceProfile: 'profileWorkExperience',
} as const
export type FeatureName = ValueOf<typeof FeatureName>

/** One feature's settings for a tenant, user or role. */
export interface FeatureConfig {
  feature: string
  isEnabled: boolean
  config: object
  tenantId?: number
  channel?: string
  roleId?: number
}

export interface LanguageOption {
  code: string
  short: string
  long: string
  dateFormat?: string
}

export interface LocalizationConfig {
  fallbackLng?: string
  whitelist?: string[]
  i18nVersion?: string
  languages?: LanguageOption[]
  /** The paths on which the header offers the languages. */
  selectorPlacement?: string[]
  /** Of dates in the profile. */
  dateFormat?: string
  phoneFormat?: string
  postalCodeFormat?: string
  defaultCurrency?: { symbol?: string }
}

/** One sign-in method at the identity provider. */
export interface B2cSettings {
  type: string
  issuer: string
  clientId: string
  authorizeUri: string
  tokenUri: string
  jwksUri?: string
  userFlow: Record<B2cAction, string>
  useExternalBrowser?: boolean
}

export interface LoginConfig {
  isIdpEnabled?: boolean
  isBiometricEnabled?: boolean
  authMethods?: B2cSettings[]
  idpEnabled?: boolean
  idpLoginUrl?: string | null
  idpForgotPasswordUrl?: string | null
}

export interface SecurityConfig {
  /** Idle time in seconds. */
  slidingTimeout?: number
  minimumPasswordAge?: number
  maximumPasswordAge?: number
  minimumPasswordLength?: number
  minimumPasswordCharacterGroups?: number
  requiredPasswordCharacterGroups?: string[]
  /** The characters that count as symbols, not a pattern. */
  requiredPasswordSymbols?: string
  loginAttemptsBeforeLockout?: number
  lockoutDuration?: number
}

/** Which of the alternative forms a tenant uses. */
export interface ComponentMappingConfig {
  login?: string
  signup?: string
  personalDetails?: string
  [component: string]: unknown
}

/** Entries of the form {included, excluded}: which of a fixed set a tenant shows. */
export interface EntrySelection {
  included?: string[]
  excluded?: string[]
}

/** Where something is offered: by the platform's name. */
export interface PlatformFlags {
  android?: boolean
  iOS?: boolean
  web?: boolean
}

/** The ways to a file, by the setting that offers them. */
export type FileSource = 'showSelectFile' | 'showTakePhoto' | 'showDropbox' | 'showOneDrive' | 'showGoogleDrive'

export interface UploadDocumentConfig extends Partial<Record<FileSource, PlatformFlags>> {
  /** File extensions with their dots. */
  allowedCvExtensions?: string[]
  /** The document types that the tenant doesn't take. */
  unsupportedTypes?: string[]
}

export interface BranchesConfig {
  /** A user may make a branch their own. */
  personalBranchEnabled?: boolean
  showWorkingHours?: boolean
  /** Directions are left to the map service's own page or app. */
  useNativeNavigation?: boolean
  /** In the sign-up, branches are searched as the address is typed. */
  useTypeaHeadEnabled?: boolean
  /** How many characters of a place must be typed before any is suggested. */
  minAutoFillLength?: number
}

/** The features whose settings have a member of their own in the store, also while disabled. */
export interface CopiedFeatures {
  faq: Record<string, unknown> | null
  megaMenu: MegaMenuConfig | null
  jobSearch: { useFilter?: boolean; reloadJobDescription?: boolean } | null
  localization: LocalizationConfig | null
  uploadDocument: UploadDocumentConfig | null
  componentMapping: ComponentMappingConfig | null
  security: SecurityConfig
  login: LoginConfig
  branches?: BranchesConfig
}
