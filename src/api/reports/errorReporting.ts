/*
 * Turns failures into analytics events and telemetry traces. API, device, push notification and
 * uncaught script errors share one event shape through `trackError`, rejected forms go through
 * `trackEvent`, and traces go to telemetry alone.
 */
import type { ApiError } from '#/api/apiError.ts'
import { AnalyticsAction, AnalyticsCategory, pushGaEvent, trackEvent } from '#/api/reports/analytics.ts'
import { getTelemetry, Severity } from '#/api/reports/telemetry.ts'
import { Environment } from '#/lib/environment.ts'

/**
 * The type leads the action: status 404 with the name "NotFound" gives "api error - NotFound" and
 * the code 404.
 */
const trackError = (errorType: string, errorCode: number, errorDescription?: string, eventLabel?: string) =>
  pushGaEvent({
    eventCategory: AnalyticsCategory.error,
    eventAction: `${errorType} - ${errorDescription}`,
    eventLabel,
    eventNonInteraction: true,
    errorType,
    errorCode,
    errorDescription,
  })

export const trackApiError = (status: number, errorName?: string) =>
  trackError(AnalyticsAction.apiError, status, errorName)

export const trackPushNotificationError = (text: string) => trackError(AnalyticsAction.pushNotificationError, 0, text)

export const trackDeviceFileError = (code: number, text: string) =>
  trackError(AnalyticsAction.deviceFileError, code, text)

/** Records every uncaught error; the web view's own report of it stays. */
export const installErrorHandler = () => {
  if (Environment.isEndToEndTest) return
  // The message can be an event instead of a text, and then its type is reported. Of a text only
  // the first line counts.
  window.onerror = (message, source, line) =>
    trackError(
      AnalyticsAction.jsError,
      0,
      typeof message === 'string' ? message.split('\n')[0] : message.type,
      `${line}: ${source}`,
    )
}

/** A form that was rejected: by a text, or by the first rule that the backend names. */
export const trackValidationError = (failure: string | Partial<ApiError>, form: string) => {
  // A rule's path is joined with dashes: `['address', 'city']` reads "address-city".
  const text =
    typeof failure === 'string' ? failure : failure.response?.data?.data?.validationErrors?.[0]?.path.join('-')
  trackEvent(AnalyticsCategory.forms, AnalyticsAction.validationKo, `${form} - ${text}`, undefined, true)
}

/**
 * Does nothing while there is no telemetry.
 */
export const trackErrorTrace = (text: string, source = '') =>
  getTelemetry()?.trackTrace({ message: source ? `${source}: ${text}` : text, severityLevel: Severity.Error })
