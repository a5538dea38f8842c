import dayjs, { type Dayjs } from 'dayjs'
import i18next from 'i18next'
import { object, string } from 'yup'
import { callingCodeText } from '#/components/forms/choiceFields.tsx'
import type { FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'
import { formatPhoneIn, withoutMasks } from '#/components/forms/masks.ts'
import type { Shape } from '#/components/forms/schema.ts'
import { readDay, writeDay } from '#/i18n/dates.ts'
import type { Country } from '#/lib/records/country.ts'
import type { UserProfile } from '#/lib/records/user.ts'

/** What the form holds as the profile has it. A save names them all, also those that the tenant doesn't show. */
const kept = [
  'idealJob',
  'location',
  'gender',
  'street',
  'branch',
  'industries',
  'isVeteran',
  'isMilitarySpouse',
  'isNationalGuard',
]

/** Chosen or changed elsewhere, perhaps since the form was opened: a save sends them as they are by then. */
const ofOthers = ['preferredLanguage', 'documents', 'notifications', 'portability', 'dataAccess']

const pick = (record: object, names: string[]) =>
  Object.fromEntries(Object.entries(record).filter(([name, value]) => names.includes(name) && value !== null))

/** The form shows a country by its name. */
export const countryValues = (country?: Country) =>
  country ? { countryId: country.name, callingCodeCountryId: callingCodeText(country) } : {}

export const toFormValues = (profile: UserProfile, countries: Country[], phoneFormat?: string): FormValues => {
  const country = countryValues(countries.find(({ id }) => id === profile.countryId))
  return {
    ...pick(profile, kept),
    firstName: profile.firstName ?? '',
    lastName: profile.lastName ?? '',
    postCode: profile.postCode ?? '',
    phone: formatPhoneIn({}, profile.phone ?? '', phoneFormat),
    dateOfBirth: readDay(profile.dateOfBirth),
    countryId: profile.countryId,
    ...country,
  }
}

/** The profile as the backend takes it. */
export const toRequest = (
  values: FormValues,
  profile: UserProfile,
  countries: Country[],
  submitEmptyFields?: boolean,
): FormValues => {
  const { countryId, callingCodeCountryId: _, dateOfBirth, ...others } = withoutMasks(values)
  const isSent = (value: unknown) => value !== null && value !== undefined && (value !== '' || submitEmptyFields)
  const country = countries.find(({ name }) => name === countryId)
  return {
    ...pick(profile, ofOthers),
    ...Object.fromEntries(Object.entries(others).filter(([, value]) => isSent(value))),
    ...(dateOfBirth ? { dateOfBirth: writeDay(dayjs(dateOfBirth as Dayjs | string), profile.dateOfBirth) } : {}),
    ...(country && { countryId: country.id, callingCodeCountryId: country.id }),
  }
}

const text = (key: string) => () => i18next.t(`validation:special.${key}`)
const [validName, validNumber] = [text('enterValidName'), text('enterValidNumber')]

const name = string()
  .matches(/^[A-Za-z\u00C0-\u017F\-' ]*$/, validName)
  .max(40)

const rules: Shape = {
  firstName: name,
  lastName: name,
  location: string().max(30),
  phone: string()
    .required(validNumber)
    .max(30, validNumber)
    .test('number', validNumber, (phone, { parent }) => /^\+?[\d-]+$/.test(formatPhoneIn(parent as FormValues, phone))),
  countryId: string(),
  callingCodeCountryId: string(),
}

/** The rules of the fields on show. An identity provider's tenants have rules of their own in the configuration. */
export const buildPersonalDetailsSchema = (fields: FormFieldDescription[]) =>
  object(
    Object.fromEntries(
      fields.flatMap(({ name: field, isRequired }) => {
        const rule = rules[field]
        return rule ? [[field, isRequired ? rule.required() : rule]] : []
      }),
    ),
  )
