/*
 * Checks which step stepOnShow picks from a pathname, the navigation state and the step that is
 * due. Each row is one case, and the state and the due step are null where a row leaves them out.
 */
import { expect, test } from 'vitest'
import { stepOnShow } from '#/onboarding/stepOnShow.ts'

test.each([
  {
    what: 'the step that the way there has named',
    path: 'payment-method',
    state: { stepKey: 'PAYMENT_INTRO' },
    shown: 'PAYMENT_INTRO',
  },
  {
    what: 'the step that is due, on a route that several share',
    path: 'client-forms-nsww',
    due: 'CLIENT_FORMS_MCKESSON_NON_STANDARD_WORK_2',
  },
  { what: 'the handbook, read at the hub of the paperwork', path: 'paperwork-employment', due: 'EMPLOYMENT_HANDBOOK' },
  {
    what: "the route's own step, when another is due",
    path: 'payment-method',
    due: 'PAYMENT_METHOD_DEPOSIT',
    shown: 'PAYMENT_METHOD',
  },
  { what: 'a due step that the app has no name for', path: 'payment-crypto', due: 'PAYMENT_CRYPTO' },
  {
    what: 'no step, on a page opened by itself',
    path: 'mandatory-contact-notice',
    due: 'PAPERWORK_CONTACT',
    shown: undefined,
  },
])('a completion is for $what', ({ path, state = null, due = null, ...wanted }) => {
  // Asks for the key, not its value: without `shown` the due step is expected, while `shown:
  // undefined` expects no step.
  expect(stepOnShow({ pathname: `/onboarding/${path}`, state }, due)).toBe('shown' in wanted ? wanted.shown : due)
})
