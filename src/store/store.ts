/*
 * Builds the app's Redux store and ties its contents to the signed-in user. An action first runs
 * through the combined slices; if auth.userId differs afterwards, a second pass returns some
 * slices to their initial state, chosen by whether a user or a guest was there before. Components
 * reach the one shared store through the typed hooks, plain modules by dispatching on it directly.
 */
import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import { accountCreate } from '#/store/slices/accountCreate.ts'
import { admin, adminWorkflow } from '#/store/slices/admin.ts'
import { apiKeys } from '#/store/slices/apiKeys.ts'
import { auth } from '#/store/slices/auth.ts'
import { availability } from '#/store/slices/availability.ts'
import { branch } from '#/store/slices/branch.ts'
import { featureConfiguration } from '#/store/slices/featureConfiguration.ts'
import { job } from '#/store/slices/job.ts'
import { linkAccount } from '#/store/slices/linkAccount.ts'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { news } from '#/store/slices/news.ts'
import { notification } from '#/store/slices/notification.ts'
import { personalDocuments } from '#/store/slices/personalDocuments.ts'
import { shared } from '#/store/slices/shared.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { timesheets } from '#/store/slices/timesheets.ts'
import { toastr } from '#/store/slices/toastr.ts'
import { userDeactivation } from '#/store/slices/userDeactivation.ts'
import { workplace } from '#/store/slices/workplace.ts'

/**
 * A slice added here is reset when a user leaves unless kept names it, and survives a guest's
 * sign-in unless toldToGuests names it.
 */
const slices = combineReducers({
  shared: shared.reducer,
  auth: auth.reducer,
  accountCreate: accountCreate.reducer,
  featureConfiguration: featureConfiguration.reducer,
  tenant: tenant.reducer,
  admin: admin.reducer,
  adminWorkflow: adminWorkflow.reducer,
  job: job.reducer,
  workplace: workplace.reducer,
  availability: availability.reducer,
  toastr: toastr.reducer,
  branch: branch.reducer,
  userDeactivation: userDeactivation.reducer,
  news: news.reducer,
  personalDocuments: personalDocuments.reducer,
  linkAccount: linkAccount.reducer,
  notification: notification.reducer,
  megaMenu: megaMenu.reducer,
  timesheets: timesheets.reducer,
  apiKeys: apiKeys.reducer,
})

/**
 * Taken from the combined reducer, not from the store, whose type itself depends on rootReducer.
 */
export type RootState = ReturnType<typeof slices>
type SliceName = keyof RootState

/** What belongs to the run of the app and not to its user. */
const kept: SliceName[] = ['auth', 'tenant', 'featureConfiguration', 'shared', 'toastr', 'apiKeys']
/** What the backend tells guests. The rest, such as a half-written form, a guest takes along into the account. */
const toldToGuests: SliceName[] = ['notification', 'news']

/** When a user leaves, or another takes over, every slice with the former user's data returns to its start. */
const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState => {
  const next = slices(state, action)
  // The first call has no state and so no former user to clear up after.
  if (!state || next.auth.userId === state.auth.userId) return next
  // The former user decides: from 'a' to none, job is dropped and auth stays; from none to 'a',
  // job stays and news is dropped.
  const stays = (name: SliceName) => (state.auth.userId ? kept.includes(name) : !toldToGuests.includes(name))
  // Filters next and not state, so that the new userId survives in auth.
  const remaining = Object.fromEntries(Object.entries(next).filter(([name]) => stays(name as SliceName)))
  // A slice missing from the object gets undefined, and its reducer answers with its initial
  // state.
  return slices(remaining as unknown as RootState, { type: 'userChanged' })
}

/** The one function in the store: what installs a waiting update. */
const serializableCheck = {
  ignoredPaths: ['tenant.codePushCallback'],
  ignoredActionPaths: ['payload.codePushCallback'],
}

export const makeStore = () =>
  configureStore({
    reducer: rootReducer,
    // Passing the option through getDefaultMiddleware keeps the toolkit's other default
    // middleware.
    middleware: (getDefaultMiddleware) => getDefaultMiddleware({ serializableCheck }),
  })

export const store = makeStore()

export type AppDispatch = typeof store.dispatch

export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
export const useAppSelector = useSelector.withTypes<RootState>()
