/** A tenant's application configuration. */
export interface AppConfig {
  /** 1 is the first design generation, any other the light refresh. */
  componentsVersion?: number
  androidAppId?: string
}

/** A tenant as the backend returns it. */
export interface TenantRecord {
  id: number
  alias: string
  isEnabled: boolean
  country?: { name: string }
  appConfig?: AppConfig
}
