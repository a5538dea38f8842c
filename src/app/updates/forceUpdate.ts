import { apiService } from '#/api/apiService.ts'
import { isOlderVersion } from '#/lib/appVersion.ts'
import { getAppInfo } from '#/phone/appInfo.ts'
import { getDevicePlatform } from '#/phone/platform.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { store } from '#/store/store.ts'

/** Start page and home page lead to the store while the backend asks for a newer app than this one. */
export const checkForceUpdate = async (tenantId: number) => {
  try {
    const { latestVersion } = await apiService.fetchForceUpdate(tenantId, getDevicePlatform())
    const info = await getAppInfo()
    if (info && latestVersion && isOlderVersion(info.version, latestVersion)) {
      store.dispatch(tenant.actions.setForceUpdate(true))
    }
  } catch (error) {
    console.error('Checking the version failed', error)
  }
}
