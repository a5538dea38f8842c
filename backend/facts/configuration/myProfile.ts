/*
 * Describes the fields of the profile form. The common list serves most tenants as it is; 101 adds
 * a branch and three switches to it, and both 101 and 117 pass their list through `locked`.
 */
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import type { ConfigurationEntry } from './entry.ts'

const required = { type: 'required', params: [] }

/**
 * `more` is spread last and can replace any member, the label included. The rules follow from its
 * `isRequired`: `firstName` gets one, `street` none.
 */
const text = (name: string, more: Partial<FormFieldDescription> = {}): FormFieldDescription => ({
  name,
  label: `translate__my-profile:${name}`,
  inputType: 'text',
  validationType: 'string',
  validations: more.isRequired ? [required] : [],
  ...more,
})
/**
 * Lets the fields below say `{ isRequired }` for short.
 */
const isRequired = true

const fields = [
  text('firstName', { isRequired }),
  text('lastName', { isRequired }),
  text('countryId', { isRequired }),
  text('callingCodeCountryId', { fieldGridSize: 5 }),
  text('phone', { isRequired, fieldGridSize: 7 }),
  text('street'),
  text('postCode', { fieldGridSize: 5 }),
  text('location', { fieldGridSize: 7 }),
  text('dateOfBirth', { inputType: 'date', validationType: 'date' }),
  text('gender', { isSelect: true }),
  text('idealJob'),
  text('industries', { validationType: 'array' }),
]

/** For a tenant whose users have a branch of their own. */
const branch = text('branch', { validationType: 'mixed' })

const switches = ['isVeteran', 'isMilitarySpouse', 'isNationalGuard'].map((name) =>
  text(name, { inputType: 'switch', validationType: 'boolean' }),
)

/** What the identity provider keeps can't be changed in the app. */
const lockedFields = ['firstName', 'lastName', 'postCode']
/**
 * A locked field also becomes required, even if it was optional: `postCode` gains the rule and is
 * disabled, and keeps its width of 5. The spread makes a copy, so the common list stays unlocked.
 */
const locked = (field: FormFieldDescription) =>
  lockedFields.includes(field.name) ? { ...field, isRequired, validations: [required], isDisabled: true } : field

export const myProfile: ConfigurationEntry = {
  feature: 'myProfile',
  config: { personalDetails: { formFields: fields, goBackOnSubmit: false, submitEmptyFields: true } },
  tenants: {
    101: {
      config: {
        personalDetails: { formFields: [...fields, branch, ...switches].map(locked), submitEmptyFields: true },
      },
    },
    117: { config: { personalDetails: { formFields: fields.map(locked), goBackOnSubmit: true } } },
  },
}
