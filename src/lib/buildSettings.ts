/**
 * The names of the build settings. Each is an environment variable at build time and a constant of the build after;
 * `.env.development` holds values for local work.
 */
export const buildSettings = [
  'ENV_PREFIX',
  'ENV_BRAND',
  'IOS',
  'CODEPUSH',
  'E2E',
  'DEBUG_API',
  'CANDIDATEBACKEND_URL',
  'APIM_SUBSCRIPTION_KEY',
  'X_ENVIRONMENT',
  'CANDIDATEBACKEND_KEY',
  'CANDIDATE_URL',
  'AZURE_CDN',
  'SAS_TOKEN',
  'HALVEX_DIRECT_URL',
  'HALVEX_MARKETPLACE_APP_URL',
  'TASK_AND_TIME_FRONTEND_URL',
  'USV_TIMEOUT_TIME',
  'GA_ID',
  'APP_INSIGHTS_KEY',
  'DROPBOX_APP_KEY',
  'GOOGLE_DRIVE_CLIENT_ID',
  'GOOGLE_DRIVE_API_KEY',
  'ONE_DRIVE_CLIENT_ID',
  'GOOGLE_MAPS_API_KEY_WEB',
  'GOOGLE_MAPS_API_KEY_IOS',
  'GOOGLE_MAPS_API_KEY_ANDROID',
  'CHAT_CLIENT_URL',
  'TENANT_ALIASES',
  'EMPLOYER',
  'APP_STORE_ID',
  'MAPS_URL',
  'SUPPORT_PHONE',
  'APP_NAME',
  'TAG_MANAGER_ID',
  'ANDROID_APPS',
  'STATE_WORKSHEET_URL',
] as const

export type BuildSetting = (typeof buildSettings)[number]
