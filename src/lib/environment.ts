import type { BuildSetting } from '#/lib/buildSettings.ts'
import { generateClientTrace } from '#/lib/random.ts'

/** A build setting; an unset one reads as the empty text. */
const setting = (name: BuildSetting) => import.meta.env[name] ?? ''

const clientTraceId = generateClientTrace()

/** The constants of this build. */
export const Environment = {
  appName: setting('APP_NAME') || 'Halvex',
  prefix: setting('ENV_PREFIX'),
  brand: setting('ENV_BRAND') || 'halvex',
  isIosBuild: Boolean(setting('IOS')),
  isEndToEndTest: Boolean(setting('E2E')),
  /** Where this build asks for newer web content. */
  updateServer: setting('CODEPUSH'),
  debugsApi: Boolean(setting('DEBUG_API')),
  analyticsId: setting('GA_ID'),
  appStoreId: setting('APP_STORE_ID'),
  telemetryKey: setting('APP_INSIGHTS_KEY'),
  verificationTimeout: Number(setting('USV_TIMEOUT_TIME') || 30),
  tenantAliases: setting('TENANT_ALIASES'),
  /** The company that employs the new hires, as a record in JSON. */
  employer: setting('EMPLOYER'),
  /** The web map that shows a place on phones whose tenant wants no map of the app's own. */
  mapsAddress: setting('MAPS_URL') || 'https://www.google.com',
  /** The script that draws the app's own maps. */
  mapsScript: setting('MAPS_SCRIPT_URL') || 'https://maps.googleapis.com/maps/api/js',
  /** The toll-free number for questions on sick leave pay. */
  supportPhone: setting('SUPPORT_PHONE'),
  /** Helps with the dependents on a state's tax form. */
  stateWorksheet: setting('STATE_WORKSHEET_URL'),
  /** Where the temporary workers of a client company enter their hours. */
  clientTimePortal: setting('CLIENT_TIME_PORTAL_URL'),
  /** What becomes of personal data, told by the group for all its brands. */
  privacyStatement: setting('PRIVACY_STATEMENT_URL'),
  /** Answers questions about the time portal of a client company. */
  clientTimePortalSupport: setting('CLIENT_TIME_PORTAL_SUPPORT'),
  clientTraceId,
  getCandidateBackendUrl: () => setting('CANDIDATEBACKEND_URL'),
  getCandidateFrontendUrl: () => setting('CANDIDATE_URL'),
  getCandidateBackendKey: () => setting('CANDIDATEBACKEND_KEY').replaceAll('\\n', '\n'),
  getRwmBackendApimKey: () => setting('APIM_SUBSCRIPTION_KEY'),
  getRwmBackendApimEnvironment: () => setting('X_ENVIRONMENT'),
  getHalvexDirectUrl: () => setting('HALVEX_DIRECT_URL'),
  getMarketplaceAppUrl: () => setting('HALVEX_MARKETPLACE_APP_URL'),
  getTaskAndTimeUrl: () => setting('TASK_AND_TIME_FRONTEND_URL'),
  getCdnUrl: () => ({ domain: setting('AZURE_CDN') }),
  getSasToken: () => setting('SAS_TOKEN'),
  getDropboxConfig: () => ({ appKey: setting('DROPBOX_APP_KEY') }),
  getGoogleDriveConfig: () => ({
    clientId: setting('GOOGLE_DRIVE_CLIENT_ID'),
    apiKey: setting('GOOGLE_DRIVE_API_KEY'),
  }),
  getOneDriveConfig: () => ({ clientId: setting('ONE_DRIVE_CLIENT_ID') }),
}
