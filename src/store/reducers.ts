import type { PayloadAction } from '@reduxjs/toolkit'
import type { RequestStatus } from '#/lib/requestStatus.ts'

/** The reducers whose shape repeats from slice to slice. */

/** The members that can hold the status of a request. */
type StatusName<State> = {
  [Name in keyof State]-?: string extends State[Name] ? never : RequestStatus extends State[Name] ? Name : never
}[keyof State]

/** Sets the status field that the payload names. */
export const status =
  <State extends object>() =>
  (state: State, { payload }: PayloadAction<{ name: StatusName<State>; value: RequestStatus }>) => {
    Object.assign(state, { [payload.name]: payload.value })
  }

/** Leaves the state as it is: the data action of requests whose caller keeps the result itself. */
export const same = (_state: unknown, _action: PayloadAction<unknown>) => undefined

/** Replaces one member with the payload. */
export const set =
  <State extends object, Name extends keyof State>(name: Name) =>
  (state: State, { payload }: PayloadAction<State[Name]>) => {
    state[name] = payload
  }

/** Replaces the members that the payload has. */
export const merge =
  <State extends object>() =>
  (state: State, { payload }: PayloadAction<Partial<State>>) => {
    Object.assign(state, payload)
  }

/** Returns the slice to its start. */
export const reset =
  <State>(initialState: State) =>
  () =>
    initialState

interface Identified {
  id: string | number
  tenantId?: number
}

const sameId = (one: Identified, other: Identified) => one.id === other.id

/** Appends to, merges into and removes from a list member, found by id or by what `matches` compares. */
export const listOf = <Name extends string>(name: Name, matches = sameId) => {
  type State = Record<Name, Identified[]>
  return {
    add: (state: State, { payload }: PayloadAction<Identified>) => {
      state[name].push(payload)
    },
    update: (state: State, { payload }: PayloadAction<Identified>) => {
      const found = state[name].find((element) => matches(element, payload))
      if (found) Object.assign(found, payload)
    },
    remove: (state: State, { payload }: PayloadAction<Identified>) => {
      state[name] = state[name].filter((element) => !matches(element, payload))
    },
  }
}
