import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { ReasonsUnAvailability } from '#/lib/enumerations.ts'
import type { UnavailabilityEntry, UnavailabilityOffer } from '#/lib/records/availability.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { same, status } from '#/store/reducers.ts'

const application = {
  /** The chosen days, as the backend takes them. */
  dates: [] as string[],
  reason: '' as ReasonsUnAvailability | '',
  unavailabilityReasons: {
    reasons: [],
    hasRepeatEveryWeek: false,
    hasRepeatName: '',
    defaultValue: '',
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
    approved: [] as UnavailabilityEntry[],
    pending: [] as UnavailabilityEntry[],
    application,
    disablePast: true,
    disableWeekends: false,
    showOutsideDays: true,
    fetchAvailabilityStatus: RequestStatus.none as RequestStatus,
    createStatus: RequestStatus.none as RequestStatus,
  },
  reducers: {
    setStatus: status(),
    /** Days that are booked still wait for an answer. */
    setDeclared: (state, { payload }: PayloadAction<{ result?: UnavailabilityEntry[] }>) => {
      const { result = [] } = payload
      const isPending = ({ reason }: UnavailabilityEntry) => reason === ReasonsUnAvailability.Booked
      state.pending = result.filter(isPending)
      state.approved = result.filter((entry) => !isPending(entry))
    },
    setApplicationDates: setOfApplication('dates'),
    setApplicationReason: setOfApplication('reason'),
    setUnAvailabilityReasons: setOfApplication('unavailabilityReasons'),
    clearApplication: (state) => {
      state.application = application
    },
    noop: same,
  },
})
