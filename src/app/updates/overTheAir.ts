/*
 * Looks for a live update, installs it or offers it, and records each outcome in the store as a
 * `CodePushState` and in telemetry as a trace. A guest goes straight through `syncCodePush`. For a
 * known user the store gets the state `install` together with a callback, and nothing is
 * downloaded until that callback is run. A check or installation that fails ends in
 * `reportFailure` and not as a rejection.
 */
import { getTelemetry, Severity } from '#/api/reports/telemetry.ts'
import { CodePushState } from '#/lib/records/tenant.ts'
import { checkForUpdate, getCurrentPackage, installUpdate, type RemotePackage } from '#/phone/liveUpdate.ts'
import { getDevicePlatform } from '#/phone/platform.ts'
import { isUserKnown } from '#/store/gate.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { isTouchIdEnabled, setTouchIdEnabled } from '#/store/storage.ts'
import { store } from '#/store/store.ts'

const trace = (text: string, severityLevel?: number) =>
  getTelemetry()?.trackTrace({ message: `[Lumo4] - CodePush - OS: ${getDevicePlatform()} ${text}`, severityLevel })

const setState = (codePushState: CodePushState, codePushCallback?: () => unknown) =>
  store.dispatch(tenant.actions.setCodePushState({ codePushState, codePushCallback }))

const reportFailure = async (text: string) => {
  // Set before the current package is asked for, so the failure is known even if that question
  // fails as well.
  setState(CodePushState.errorInstalling)
  try {
    const version = (await getCurrentPackage()) ?? 'as installed'
    trace(`${text}. Current version: ${version}. OS: ${getDevicePlatform()}.`, Severity.Error)
  } catch {
    trace('Error getting current package.')
  }
}

/** Installs what was offered, or else what the update server has, at once or for the next start. */
const syncCodePush = async (installsNow = false, restoresBiometrics = false, offered?: RemotePackage) => {
  // Comes before the `try`, so the switch is back on even when the installation then fails.
  if (restoresBiometrics) setTouchIdEnabled(true)
  try {
    // An offered package skips the second check: the user gets the very package they were asked
    // about.
    const remote = offered ?? (await checkForUpdate())
    if (!remote) {
      setState(CodePushState.web)
      return trace('The application is up to date.', Severity.Information)
    }
    const onProgress = (received: number, total: number) =>
      console.info('Downloading ', received, ' of ', total, ' bytes.')
    // `installsNow` is true just for the callback made in `offerUpdate`; a guest's update waits
    // for the next start.
    await installUpdate(remote, { installsNow, onProgress })
    setState(CodePushState.updateInstalled)
    trace('The update was installed successfully.', Severity.Information)
  } catch (error) {
    console.error('An error occured while checking for updates', error)
    await reportFailure('An error occured while checking for updates')
  }
}

const offerUpdate = async () => {
  try {
    const remote = await checkForUpdate()
    if (!remote) {
      setState(CodePushState.web)
      return trace('Up to date', Severity.Information)
    }
    trace(`There is an update available. Remote package: ${JSON.stringify(remote)}`, Severity.Information)
    // Installing signs the user out, which forgets the switch.
    const hadBiometrics = isTouchIdEnabled()
    // The callback holds on to this package and to the switch as it was when the offer was made,
    // however late the user answers.
    setState(CodePushState.install, () => syncCodePush(true, hadBiometrics, remote))
  } catch {
    await reportFailure('Checking for update failed.')
  }
}

/** A guest's app updates silently; a user is asked on the home page. */
export const startUpdates = () => (isUserKnown() ? offerUpdate() : syncCodePush())
