/*
 * Lists the entries of the check-in card and the switches beside them, for everyone and for tenant
 * 101; tenant 116 changes one switch only.
 */
import type { CheckInConfig } from '#/lib/records/workConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

/**
 * `more` is spread last, so a `menuItems` in it would replace the list built from `included`.
 */
const card = (included: string[], more: CheckInConfig = {}) => ({ config: { menuItems: { included }, ...more } })

const boarding = ['onBoarding', 'offBoarding']

export const checkIn: ConfigurationEntry = {
  feature: 'checkIn',
  ...card(['jobDescription', 'directions', 'contact', 'email', 'absenceRequest', ...boarding], {
    enableCheckInAction: true,
  }),
  tenants: {
    101: card(['customerName', 'jobTitle', 'reportTo', 'workLocation', 'callCompany', 'emailHalvex', ...boarding], {
      enableCheckInOutGeolocation: true,
    }),
    // Its hours are kept by an outside service.
    116: { config: { enableCheckInAction: false } satisfies CheckInConfig },
  },
}
