import { loadEnv, type Plugin } from 'vite'
import { type BuildSetting, buildSettings } from '../src/lib/buildSettings.ts'
import { findTenantOfBrand } from '../src/tenant/tenantTable.ts'

export type Settings = Partial<Record<BuildSetting, string>>

/** Addresses to which the app appends the rest. */
const bases = ['CANDIDATEBACKEND_URL', 'CANDIDATE_URL'] as const
const records = ['TENANT_ALIASES', 'EMPLOYER', 'ANDROID_APPS', 'IOS_APPS'] as const

/** The settings of a build by their exact names: others that begin alike may be secrets of the machine. */
export const readSettings = (mode: string): Settings => {
  const values = loadEnv(mode, process.cwd(), '')
  const settings: Settings = {}
  for (const name of buildSettings) {
    const value = values[name]
    if (value && !/^false$/i.test(value)) settings[name] = value
  }
  for (const name of bases) settings[name] &&= settings[name].replace(/\/?$/, '/')
  return settings
}

const isRecord = (text: string) => {
  try {
    return text.trim().startsWith('{') && Boolean(JSON.parse(text))
  } catch {
    return false
  }
}

export const isPublicKey = (text?: string) => text?.startsWith('-----BEGIN PUBLIC KEY-----')

/** A line for each setting with which the app would fail. */
const faultsOf = (settings: Settings) => [
  ...(settings.CANDIDATEBACKEND_URL ? [] : ['CANDIDATEBACKEND_URL is missing: the app finds no backend']),
  ...(isPublicKey(settings.CANDIDATEBACKEND_KEY)
    ? []
    : [
        'CANDIDATEBACKEND_KEY must be the backend’s public key, as PEM: without it no sign-in by the app’s own form counts',
      ]),
  ...(!settings.ENV_BRAND || findTenantOfBrand(settings.ENV_BRAND)
    ? []
    : [`ENV_BRAND must name a tenant of src/tenant/tenantTable.ts; there is no ${settings.ENV_BRAND}`]),
  ...[...bases, 'CODEPUSH' as const]
    .filter((name) => settings[name] && !/^(https?:\/\/[^\s/]|\/)\S*$/.test(settings[name]))
    .map((name) => `${name} must be an address that begins with https:// or /`),
  ...records
    .filter((name) => settings[name] && !isRecord(settings[name]))
    .map((name) => `${name} must be a record in JSON, such as {"name":"value"}`),
]

/** Makes the settings constants of the app, and ends a build that can't use them. */
export const appSettings = (): Plugin => ({
  name: 'app-settings',
  config(_, { command, mode }) {
    const settings = readSettings(mode)
    const faults = command === 'build' ? faultsOf(settings) : []
    // The way through Vite says nothing more.
    if (faults.length) throw Object.assign(new Error(faults.join('\n')), { stack: undefined })
    const constants = Object.entries(settings).map(([name, value]) => [
      `import.meta.env.${name}`,
      JSON.stringify(value),
    ])
    return {
      // The passwords of test accounts reach the samples page, and no build.
      envPrefix: command === 'serve' ? ['QUICK_LOGINS'] : [],
      define: Object.fromEntries(constants) as Record<string, string>,
    }
  },
})
