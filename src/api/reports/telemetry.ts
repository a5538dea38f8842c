import { currentRoute } from '#/lib/addresses.ts'
import { Environment } from '#/lib/environment.ts'

export const Severity = { Information: 1, Error: 3 } as const

interface Trace {
  message: string
  severityLevel?: number
}

interface Telemetry {
  trackTrace: (trace: Trace) => void
}

const ingestionAddress = 'https://dc.services.visualstudio.com/v2/track'

let telemetry: Telemetry | undefined

/** Starts the traces of this run; a build without a key sends none. */
export const initTelemetry = () => {
  const iKey = Environment.telemetryKey
  if (!iKey) return
  const trackTrace = ({ message, severityLevel }: Trace) => {
    const baseData = { ver: 2, message, severityLevel, properties: { route: currentRoute() } }
    const envelope = {
      name: 'Microsoft.ApplicationInsights.Message',
      time: new Date().toISOString(),
      iKey,
      data: { baseType: 'MessageData', baseData },
    }
    // A trace that doesn't arrive is no fault of the app.
    void fetch(ingestionAddress, { method: 'POST', body: JSON.stringify([envelope]), keepalive: true }).catch(() => {})
  }
  telemetry = { trackTrace }
}

/** Nothing before the start, or without a key. */
export const getTelemetry = () => telemetry
