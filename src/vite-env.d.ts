type BuildSettings = Partial<Record<import('./lib/buildSettings.ts').BuildSetting, string>>

interface ImportMetaEnv extends BuildSettings {
  /** Accounts for the samples page, known to the development server alone. */
  QUICK_LOGINS?: string
}
