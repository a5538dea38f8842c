import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { ReasonsUnAvailability } from '#/lib/enumerations.ts'
import type { UnavailabilityOffer } from '#/lib/records/availability.ts'

const application = {
  /** The chosen days, as the backend takes them. */
  dates: [] as string[],
  reason: '' as ReasonsUnAvailability | '',
  unavailabilityReasons: {
    reasons: [],
    hasRepeatEveryWeek: false,
    hasRepeatName: '',
    defaultValue: ReasonsUnAvailability.Booked,
  } as UnavailabilityOffer,
}

/** Sets a member of the period being entered from the payload's member of that name. */
const setOfApplication =
  <Name extends keyof typeof application>(name: Name) =>
  (state: { application: typeof application }, { payload }: PayloadAction<Pick<typeof application, Name>>) => {
    state.application[name] = payload[name]
  }

/** The availability calendar of the profile. */
export const availability = createSlice({
  name: 'availability',
  initialState: {
    application,
    disablePast: true,
    disableWeekends: false,
    showOutsideDays: true,
  },
  reducers: {
    setApplicationDates: setOfApplication('dates'),
    setApplicationReason: setOfApplication('reason'),
    setUnAvailabilityReasons: setOfApplication('unavailabilityReasons'),
    clearApplication: (state) => {
      state.application = application
    },
  },
})
