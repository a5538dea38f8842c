/*
 * Follows a profile on its way into the form and back out: toFormValues fills the form, a case
 * lays its changes over that, and toRequest makes of it what a save sends. The last table puts the
 * same form values through the validation schema instead. The cases share the constants below and
 * spread them into new objects without changing them, so they don't depend on their order.
 */
import { expect, test } from 'vitest'
import { findErrors } from '#/components/forms/schema.ts'
import {
  buildPersonalDetailsSchema,
  countryValues,
  toFormValues,
  toRequest,
} from '#/features/profile/personal-details/personalDetails.ts'
import type { UserProfile } from '#/lib/records/user.ts'

const countries = [
  { id: 'c1', name: 'Canada', code: 'CA', callingCode: '1' },
  { id: 'c2', name: 'Norway', code: 'NO', callingCode: '47' },
]
const profile: UserProfile = {
  userId: 'u1',
  tenantId: 100,
  firstName: 'Zoë',
  lastName: "O'Neill",
  countryId: 'c1',
  phone: '4165550142',
  street: '14 Portland Street',
  dateOfBirth: '1994-05-17T00:00:00+02:00',
  industries: [{ id: 'i1', name: 'Logistics' }],
  isVeteran: null,
}
/**
 * The source of a regular expression, so the backslashes must survive: its three groups split
 * 4165550142 into 416-555-0142.
 */
const phoneFormat = String.raw`^(\d{3})(\d{3})(\d{4})$`
const values = toFormValues(profile, countries, phoneFormat)

test('an unchanged form sends the profile as it was', () => {
  expect(values).toMatchObject({ countryId: 'Canada', callingCodeCountryId: 'CA +1', phone: '416-555-0142' })
  // The empty postCode is left out because submitEmptyFields isn't given, and isVeteran because
  // pick drops null. The calling code's country isn't in the profile: toRequest takes it from the
  // country found by name.
  expect(toRequest(values, profile, countries)).toEqual({
    firstName: 'Zoë',
    lastName: "O'Neill",
    countryId: 'c1',
    callingCodeCountryId: 'c1',
    phone: '4165550142',
    street: '14 Portland Street',
    dateOfBirth: '1994-05-17T00:00:00+02:00',
    industries: profile.industries,
  })
})

// A number goes out without its calling code only if that code belongs to the chosen country. With
// Canada, +47 41 55 01 42 keeps its +47; once Norway is chosen, 41550142 is left.
test.each([
  { stored: '+1 (416) 555-0142', country: 'c1', sent: '4165550142' },
  { stored: '+1 (416) 555-0142', country: 'c1', chosen: 'c2', sent: '+14165550142' },
  { stored: '+47 41 55 01 42', country: 'c1', sent: '+4741550142' },
  { stored: '+47 41 55 01 42', country: 'c1', chosen: 'c2', sent: '41550142' },
  { stored: '+47 41 55 01 42', country: 'c2', sent: '41550142' },
])('a stored phone stays the same number: %o', ({ stored, country, chosen = country, sent }) => {
  const former = { ...profile, phone: stored, countryId: country }
  // Sets the country and its calling code together, as the form does after a choice. Without a
  // chosen country, the stored one is set again, which changes nothing.
  const changes = countryValues(countries.find(({ id }) => id === chosen))
  const request = toRequest({ ...toFormValues(former, countries, phoneFormat), ...changes }, former, countries)
  expect(request.phone).toBe(sent)
})

test('what was chosen elsewhere meanwhile goes out as it is by then', () => {
  // The form values hold no documents, so the empty list can only come from the newer profile
  // handed to toRequest.
  const since = { ...profile, notifications: false, documents: [] }
  expect(toRequest({ ...values, notifications: true }, since, countries)).toMatchObject({ documents: [] })
})

test.each([
  ['an emptied street', { street: '' }, true, { street: '' }],
  ['an emptied street, where empty texts are left out', { street: '' }, false, { street: undefined }],
  ['another country', { countryId: 'Norway' }, false, { countryId: 'c2', callingCodeCountryId: 'c2' }],
  ['an unknown country', { countryId: 'Atlantis' }, false, { countryId: undefined, callingCodeCountryId: undefined }],
  ['a post code', { postCode: 'm5v-2t6' }, false, { postCode: 'M5V2T6' }],
  ['no date of birth', { dateOfBirth: null }, true, { dateOfBirth: undefined }],
])('%s', (_name, change, submitEmptyFields, sent) => {
  const request = toRequest({ ...values, ...change }, profile, countries, submitEmptyFields)
  // Compares just the fields that the case names. An expected undefined means that the field must
  // not be sent with a value.
  expect(Object.fromEntries(Object.keys(sent).map((name) => [name, request[name]]))).toEqual(sent)
})

/**
 * Only firstName is marked as required. An empty phone fails all the same, since its own rule
 * demands a number.
 */
const fields = ['firstName', 'phone', 'location'].map((name) => ({ name, isRequired: name === 'firstName' }))

test.each([
  ['all is well', {}, []],
  ['a digit in a name', { firstName: 'R2' }, ['firstName']],
  ['a long name', { firstName: 'a'.repeat(41) }, ['firstName']],
  ['a missing name', { firstName: '' }, ['firstName']],
  ['no phone', { phone: '' }, ['phone']],
  ['a phone of another country', { phone: '+4741550142' }, []],
  ['one whose country was chosen after it', { phone: '+4741550142', callingCodeCountryId: 'NO +47' }, []],
  ['a long place', { location: 'a'.repeat(31) }, ['location']],
])('%s', async (_name, change, wrong) => {
  const errors = await findErrors(buildPersonalDetailsSchema(fields), { ...values, ...change })
  expect(Object.keys(errors)).toEqual(wrong)
})
