/*
 * Exercises the slices through a real store, dispatching actions and reading the state back, so
 * that rules spanning several slices are covered too. The main ones are what survives a change of
 * user, how pages of notifications are merged, and how lists are updated by id. The last test
 * checks types rather than behaviour. Each test starts with a fresh store, so none depends on the
 * order in which they run.
 */
import { beforeEach, expect, test } from 'vitest'
import { admin, adminWorkflow } from '#/store/slices/admin.ts'
import { auth } from '#/store/slices/auth.ts'
import { featureConfiguration } from '#/store/slices/featureConfiguration.ts'
import { job } from '#/store/slices/job.ts'
import { accountCreate } from '#/store/slices/accountCreate.ts'
import { notification } from '#/store/slices/notification.ts'
import { shared } from '#/store/slices/shared.ts'
import { makeStore } from '#/store/store.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { sessionOf } from '../../tests/helpers/session.ts'

/**
 * Declared with `let` because it is replaced before each test; the first value mainly gives the
 * variable its type.
 */
let store = makeStore()
beforeEach(() => {
  store = makeStore()
})

const notice = (id: string) => ({ id, isRead: false, disabled: false })
/**
 * The total of 9 is deliberately independent of the ids given, and `hasMore` is true unless a test
 * overrides it.
 */
const page = (...ids: string[]) => ({ result: ids.map(notice), hasMore: true, nextIndex: ids.length, total: 9 })

test('what belongs to a user goes with the user', () => {
  const signUp = { ...store.getState().accountCreate.signUp, password: 'secret' }
  store.dispatch(accountCreate.actions.setSignUp(signUp))
  store.dispatch(notification.actions.setNotifications(page('for-guests')))
  // Going from guest to user is the first of four sign-in cases here: the sign-up form stays,
  // while messages loaded for guests are dropped along with their count.
  store.dispatch(auth.actions.auth(sessionOf('u1')))
  expect(store.getState().accountCreate.signUp.password, 'a guest keeps the form on signing in').toBe('secret')
  expect(store.getState().notification, 'and not the messages').toMatchObject({
    notifications: [],
    totalNotifications: 0,
  })

  store.dispatch(notification.actions.setNotifications(page('n1')))
  store.dispatch(shared.actions.setCarouselSlide({ carouselSlide: 2 }))
  // Set while `u1` is signed in, like the carousel slide above, to check at the end that both
  // outlast the change of user and the sign-out.
  store.dispatch(auth.actions.isAccountDeleted(true))
  // The same user signing in again, as when a session is renewed, must not lose the loaded
  // notifications.
  store.dispatch(auth.actions.auth(sessionOf('u1')))
  expect(store.getState().notification.notifications).toHaveLength(1)

  // A different user without a sign-out in between: now the notifications and the typed password
  // both have to go.
  store.dispatch(auth.actions.auth(sessionOf('u2')))
  expect(store.getState().notification.notifications).toEqual([])
  expect(store.getState().accountCreate.signUp.password).toBe('')
  expect(store.getState().auth.userId).toBe('u2')

  // A null session is the sign-out.
  store.dispatch(auth.actions.auth(null))
  const { auth: signedOut, shared: kept } = store.getState()
  expect(signedOut).toMatchObject({ userId: null, user: null, isAccountDeleted: true })
  expect(kept.carouselSlide).toBe(2)
})

test('a saved profile keeps the documents that the reply leaves out, and has one photo', () => {
  const { saveDocument, updateUserProfile } = auth.actions
  const document = (type: string, id: string) => ({ id, tenantId: 100, userId: 'u1', type, name: id, createdAt: '' })
  store.dispatch(auth.actions.auth(sessionOf('u1')))
  // Two kinds of document, since only the photo is limited to one: saving `new` has to replace
  // `old` and leave `passport` alone.
  store.dispatch(saveDocument(document('id', 'passport')))
  store.dispatch(saveDocument(document('profilePhoto', 'old')))
  store.dispatch(updateUserProfile({ ...sessionOf('u1').userProfile, firstName: 'Kim' }))
  store.dispatch(saveDocument(document('profilePhoto', 'new')))
  // `toMatchObject` still compares the length of arrays, so a leftover `old` photo would fail
  // here.
  expect(store.getState().auth.userProfile).toMatchObject({
    firstName: 'Kim',
    documents: [{ id: 'passport' }, { id: 'new' }],
  })
})

test('feature configurations: all are copied, the enabled ones are listed', () => {
  const entry = (feature: string, isEnabled: boolean, config: object) => ({ feature, isEnabled, config })
  const { setFeatureConfigurations } = featureConfiguration.actions
  // One entry for each case: known but disabled, known and enabled, and a name that every object
  // inherits.
  store.dispatch(
    setFeatureConfigurations([
      entry('Security', false, { slidingTimeout: 60 }),
      entry('Login', true, { isIdpEnabled: true }),
      entry('constructor', true, {}),
    ]),
  )
  const state = store.getState().featureConfiguration
  // Exact equality shows that the default security values are replaced, not merged, and that being
  // disabled doesn't prevent the copy.
  expect(state.security).toEqual({ slidingTimeout: 60 })
  expect(state.featureConfigs.map(({ feature }) => feature)).toEqual(['Login', 'constructor'])
  // An empty reply clears the list of enabled entries but leaves the copied configurations in
  // place.
  store.dispatch(setFeatureConfigurations([]))
  expect(store.getState().featureConfiguration.login).toEqual({ isIdpEnabled: true })
})

test('a page of notifications adds only what is new', () => {
  const { setNotifications, setNotificationRead, decrementNotificationCount } = notification.actions
  store.dispatch(setNotifications(page('a', 'b')))
  // `b` comes twice and must be listed once. The total of 0 prepares the check that the count
  // doesn't fall below zero.
  store.dispatch(setNotifications({ ...page('b', 'c'), total: 0 }))
  store.dispatch(setNotificationRead('c'))
  // An id that isn't listed changes nothing and doesn't throw.
  store.dispatch(setNotificationRead('unknown'))
  store.dispatch(decrementNotificationCount())
  const { notifications, totalNotifications } = store.getState().notification
  expect(notifications.map(({ id, isRead }) => [id, isRead])).toEqual([
    ['a', false],
    ['b', false],
    ['c', true],
  ])
  expect(totalNotifications).toBe(0)
})

// Each case starts from `a, b, c`. With `new, a, b` the last shared entry is `b`, so `c` is kept
// after it. With `new, newer` nothing is shared, so there may be a gap and the old entries are
// dropped. With `hasMore` false the list ends at `b`, so `c` goes.
test.each([
  { name: 'a new one', newest: page('new', 'a', 'b'), shown: ['new', 'a', 'b', 'c'] },
  { name: 'more than a page of new ones', newest: page('new', 'newer'), shown: ['new', 'newer'] },
  { name: 'an end that has moved up', newest: { ...page('a', 'b'), hasMore: false }, shown: ['a', 'b'] },
])('the newest notifications stand first: $name', ({ newest, shown }) => {
  const { setNotifications, setNewestNotifications } = notification.actions
  // No `askedAt` is given, so the page counts as being as recent as the newest one and is not
  // rejected as late.
  store.dispatch(setNewestNotifications(page('a', 'b')))
  store.dispatch(setNotifications(page('c')))
  store.dispatch(setNewestNotifications(newest))
  expect(store.getState().notification.notifications.map(({ id }) => id)).toEqual(shown)
})

test('a page that was asked for before a notification was read and another deleted undoes neither', () => {
  const { setNewestNotifications, setNotificationRead, deleteNotification } = notification.actions
  store.dispatch(setNewestNotifications(page('a', 'b')))
  store.dispatch(setNotificationRead('a'))
  store.dispatch(deleteNotification('b'))
  // The same page again stands for a late reply: it still brings `b` and has `a` unread. The
  // remembered deletion filters out `b`, and the stored read copy of `a` wins over the one in the
  // page.
  store.dispatch(setNewestNotifications(page('a', 'b')))
  expect(store.getState().notification.notifications).toMatchObject([{ id: 'a', isRead: true }])
})

test('lists merge and remove by id, relations by tenant and id', () => {
  store.dispatch(admin.actions.setTenants([{ id: 1, name: 'one' }]))
  store.dispatch(admin.actions.updateTenant({ id: 1, tenantId: 5 }))
  // No tenant has id 2, so the update is dropped rather than added as a new entry.
  store.dispatch(admin.actions.updateTenant({ id: 2 }))
  expect(store.getState().admin.tenants).toEqual([{ id: 1, name: 'one', tenantId: 5 }])

  // Both relations share the id `r`, so removing by id alone would delete the two of them.
  const relations = [1, 2].map((tenantId) => ({ id: 'r', tenantId }))
  store.dispatch(adminWorkflow.actions.setProfessionAttributeRels(relations))
  store.dispatch(adminWorkflow.actions.deleteProfessionAttributeRel({ id: 'r', tenantId: 1 }))
  expect(store.getState().adminWorkflow.professionAttributeRels).toEqual([{ id: 'r', tenantId: 2 }])
})

// The status reducer takes the member's name in the payload, which lets one action serve slices
// that have several statuses.
test('status fields are set by name', () => {
  store.dispatch(job.actions.setStatus({ name: 'fetchJobsStatus', value: 'pending' }))
  expect(store.getState().job.fetchJobsStatus).toBe('pending')
})

// Nothing is asserted at run time; the type checker does the work, as it reports an expected error
// that fails to occur.
test('a status that the slice lacks, or data in its place, does not compile', () => {
  // The valid call comes first, to show that the errors below stem from the status name alone.
  storeUpdate(job.actions, 'fetchJobsStatus', 'setJobs')
  // @ts-expect-error misspelt
  storeUpdate(job.actions, 'fetchJobStatus', 'setJobs')
  // @ts-expect-error a text, not a status
  storeUpdate(job.actions, 'jobTitle', 'setJobs')
})
