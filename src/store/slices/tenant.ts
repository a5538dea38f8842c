/*
 * Holds the tenant's identity, its app configuration and theme, and the progress of app updates.
 * Identity, configuration and theme have separate reducers, and none of them clears what the
 * others set, so switching tenants takes a dispatch for each.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { type AppConfig, CodePushState } from '#/lib/records/tenant.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { set, status } from '#/store/reducers.ts'

interface TenantIdentity {
  tenantId: number | null
  tenantAlias: string | null
  tenantName: string | null
}

interface UpdateState {
  codePushState: CodePushState
  /** Installs a waiting over-the-air update. */
  codePushCallback?: () => unknown
}

interface TenantState extends TenantIdentity, UpdateState {
  country: string | null
  appConfig: AppConfig | null
  fetchAppConfigStatus: RequestStatus
  themeConfig: { fonts?: { fontFamily?: { fileName?: string; name?: string } } }
  /** A newer store version is required. */
  forceUpdate: boolean
}

const initialState: TenantState = {
  tenantId: null,
  tenantAlias: null,
  tenantName: null,
  country: null,
  appConfig: null,
  fetchAppConfigStatus: RequestStatus.none,
  codePushState: CodePushState.init,
  // Does nothing, so that the callback can be called before an update is waiting.
  codePushCallback: () => undefined,
  themeConfig: {},
  forceUpdate: false,
}

export const tenant = createSlice({
  name: 'tenant',
  initialState,
  reducers: {
    setStatus: status(),
    /** Takes the tenant's whole record, so that the reply of its request fits. */
    setAppConfig: (state, { payload }: PayloadAction<{ appConfig?: AppConfig } | undefined>) => {
      // An undefined payload, or a record without a configuration, clears the stored one to null.
      state.appConfig = payload?.appConfig ?? null
    },
    setAppConfigTheme: (state, { payload }: PayloadAction<{ theme: TenantState['themeConfig'] }>) => {
      state.themeConfig = payload.theme
    },
    setTenant: (state, { payload }: PayloadAction<TenantIdentity>) => {
      // Picks the three members by name, so that further members of a larger object passed as
      // payload don't end up in the state.
      const { tenantId, tenantAlias, tenantName } = payload
      Object.assign(state, { tenantId, tenantAlias, tenantName })
    },
    setForceUpdate: set('forceUpdate'),
    setCodePushState: (state, { payload }: PayloadAction<UpdateState>) => {
      state.codePushState = payload.codePushState
      // Written even when the payload has no callback: the earlier one is then dropped and can't
      // outlive the state it belonged to.
      state.codePushCallback = payload.codePushCallback
    },
  },
})
