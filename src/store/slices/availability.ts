import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { same, set, status } from '#/store/reducers.ts'

interface UnavailabilityReasons {
  reasons: unknown[]
  hasRepeatEveryWeek: boolean
  hasRepeatName: string
  defaultValue: string
}

const application = {
  dates: [] as unknown[],
  reason: '',
  unavailabilityReasons: {
    reasons: [],
    hasRepeatEveryWeek: false,
    hasRepeatName: '',
    defaultValue: '',
  } as UnavailabilityReasons,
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
    approved: [] as unknown[],
    pending: [] as unknown[],
    disabled: [] as unknown[],
    application,
    disablePast: true,
    disableWeekends: false,
    showOutsideDays: true,
    firstDayOfWeek: 1,
    fetchAvailabilityStatus: RequestStatus.none as RequestStatus,
    fetchSettings: RequestStatus.none as RequestStatus,
    createStatus: RequestStatus.none as RequestStatus,
  },
  reducers: {
    setStatus: status(),
    setApproved: set('approved'),
    setPending: set('pending'),
    setApplicationDates: setOfApplication('dates'),
    setApplicationReason: setOfApplication('reason'),
    setUnAvailabilityReasons: setOfApplication('unavailabilityReasons'),
    noop: same,
  },
})
