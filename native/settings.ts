import { isPublicKey, readSettings, type Settings } from '../build/settings.ts'
import packageFile from '../package.json' with { type: 'json' }

/** The app that each brand has in the stores, and the tenant whose pictures it wears. */
const apps: Partial<Record<string, { name: string; id: string; tenantId: number }>> = {
  halvex: { name: 'Halvex', id: 'com.halvex.lumo4', tenantId: 100 },
  halvexus: { name: 'Halvex', id: 'com.halvex.us.lumo4', tenantId: 101 },
  borund: { name: 'Borund', id: 'com.borund.lumo4', tenantId: 117 },
  quillmar: { name: 'Quillmar', id: 'com.quillmar.lumo4', tenantId: 121 },
  wextonfray: { name: 'Wexton Fray', id: 'com.wextonfray.lumo4', tenantId: 122 },
  cremsor: { name: 'Cremsor', id: 'com.cremsor.lumo4', tenantId: 123 },
  melvask: { name: 'Melvask', id: 'com.melvask.lumo4', tenantId: 124 },
}

export const android = {
  minSdkVersion: 26,
  /** The oldest one on which the web files run. */
  minWebViewVersion: 111,
  permissions: [
    'INTERNET',
    'ACCESS_NETWORK_STATE',
    'POST_NOTIFICATIONS',
    'USE_BIOMETRIC',
    'CAMERA',
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
  ],
}

const whereYouAre = 'Find jobs and branches near you, and check in where you work.'

export const ios = {
  /** The oldest system on which the web files run. */
  deploymentTarget: '16.4',
  /** Shown when the app first asks. */
  usage: {
    NSCameraUsageDescription: 'Take a photo of yourself or of a document that your branch needs.',
    NSPhotoLibraryUsageDescription: 'Choose a photo of yourself or of a document that your branch needs.',
    NSPhotoLibraryAddUsageDescription: 'Keep a photo that you take in the app.',
    NSLocationWhenInUseUsageDescription: whereYouAre,
    // The app never asks for this, but the store does, since a plugin could.
    NSLocationAlwaysAndWhenInUseUsageDescription: whereYouAre,
    NSFaceIDUsageDescription: 'Sign in by looking at your phone.',
  },
}

const without = (value?: string) => value?.trim() || undefined

/** An app has no server of its own: where these are mere paths, they lie beside the backend. */
const addressSettings = ['CANDIDATE_URL', 'CODEPUSH', 'MAPS_SCRIPT_URL', 'CHAT_CLIENT_URL'] as const

const fullAddresses = (build: Settings) =>
  Object.fromEntries(
    addressSettings
      .filter((name) => build[name]?.startsWith('/') && URL.canParse(build.CANDIDATEBACKEND_URL ?? ''))
      .map((name) => [name, new URL(build[name]!, build.CANDIDATEBACKEND_URL).href]),
  )

/** Rises with the version, 1020300 for 1.2.3, and leaves room for further uploads of the same one. */
export const buildNumberOf = (version: string) => {
  const [major, minor, patch] = version.split('.').map(Number)
  return String(major! * 1_000_000 + minor! * 10_000 + patch! * 100)
}

/** What the two projects are made of: the settings above and those of the build. */
export const readPhoneApp = (mode: string) => {
  const build = readSettings(mode)
  const brand = (build.ENV_BRAND || 'halvex').toLowerCase()
  const app = apps[brand]
  if (!app) throw new Error(`There is no app for the brand ${brand}; native/settings.ts names them.`)
  const environment = build.ENV_PREFIX || 'd'
  const isProduction = environment === 'p'
  const updateKey = without(process.env.UPDATE_PUBLIC_KEY)
  if (updateKey && !isPublicKey(updateKey))
    throw new Error('UPDATE_PUBLIC_KEY must be the public key that proves updates, as PEM, and never the private one.')
  // Without the key, whoever answers for the update server could put any code into the app.
  if (isProduction && build.CODEPUSH && !updateKey)
    throw new Error('An app that CODEPUSH updates needs UPDATE_PUBLIC_KEY.')
  const site = build.CANDIDATE_URL ?? ''
  // Without a site, the identity provider would return to https://localhost.
  if (isProduction && !site.startsWith('https://'))
    throw new Error('An app for the stores needs CANDIDATE_URL, the https:// address of its site.')
  return {
    ...app,
    isProduction,
    // The apps of different environments stand side by side on one phone. A part of its own could be a word that Java
    // keeps for itself.
    id: isProduction ? app.id : app.id + environment,
    name: (build.APP_NAME || app.name) + (isProduction ? '' : ` (${environment})`),
    version: packageFile.version,
    /** The stores take each only once, and updates of the web files give way to an app with another one. */
    buildNumber: without(process.env.APP_BUILD_NUMBER) ?? buildNumberOf(packageFile.version),
    /** Settings of the build, as the app needs them. */
    addresses: fullAddresses(build),
    /** Links to this host open in the app. */
    linkHost: URL.canParse(site) ? new URL(site).hostname : undefined,
    /** The files that the push service gives for each project. */
    pushFiles: { android: without(process.env.PUSH_FILE_ANDROID), ios: without(process.env.PUSH_FILE_IOS) },
    /** Proves that an update of the web files is ours. */
    updateKey,
  }
}

export type PhoneApp = ReturnType<typeof readPhoneApp>
