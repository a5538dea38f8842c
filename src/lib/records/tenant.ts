import type { ValueOf } from '#/lib/constantTable.ts'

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

/** What is known of a newer version of the web content. The home page waits for an answer. */
export const CodePushState = {
  init: 'init',
  install: 'install',
  web: 'web',
  updateInstalled: 'updateInstalled',
  errorInstalling: 'errorInstalling',
} as const
export type CodePushState = ValueOf<typeof CodePushState>
