/*
 * Tries out the form builder with one list of field descriptions that ranges from plain text to
 * dates, switches and pickers. The first sample builds the whole list and prints what was
 * submitted as JSON, and the page sample reuses the first two entries. The password sample brings
 * its own fields, and both it and the page sample use aSecond in place of real saving.
 */
import { type ReactNode, useState } from 'react'
import { industriesField, pickerField } from '#/components/forms/choiceFields.tsx'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { NewPasswordForm } from '#/components/password/NewPasswordForm.tsx'
import { aSecond, Sample } from './Sample.tsx'

const required = { type: 'required' }
/**
 * Spread first in a field, so later keys override it: the email field has inputType 'email' but
 * keeps validationType 'string'.
 */
const text = { inputType: 'text', validationType: 'string' }
/**
 * Values count from 1, so Belgium is 1 and Poland 3, and no choice has the falsy value 0.
 */
const countries = ['Belgium', 'Canada', 'Poland'].map((label, index) => ({ value: index + 1, label }))
/**
 * The value is the word itself, 'No' or 'Yes', and not a boolean.
 */
const yesOrNo = ['No', 'Yes'].map((name) => ({ ariaLabel: `veteran-${name}`, value: name, name }))

/**
 * Keep the two name fields in front, because the page sample takes them by position. Names must
 * differ even where labels don't, as with the two country fields. The latest date of birth is
 * fixed when the module loads, not when the calendar opens.
 */
const fields: FormFieldDescription[] = [
  { ...text, name: 'firstName', label: 'First name', isRequired: true, validations: [required], fieldGridSize: 6 },
  { ...text, name: 'lastName', label: 'Last name', isRequired: true, validations: [required], fieldGridSize: 6 },
  { ...text, name: 'email', label: 'Email', inputType: 'email', validations: [{ type: 'email' }] },
  {
    name: 'hours',
    label: 'Hours a week',
    inputType: 'number',
    validationType: 'number',
    validations: [
      { type: 'min', params: [0] },
      { type: 'max', params: [60, 'At most 60 hours'] },
    ],
  },
  { name: 'country', label: 'Country', isSelect: true, selectOptions: countries },
  { name: 'native', label: 'Country', isSelect: true, selectOptions: countries, SelectProps: { native: true } },
  {
    name: 'birth',
    label: 'Date of birth',
    inputType: 'date',
    className: 'light-refresh',
    datePickerOptions: { maxDate: new Date() },
  },
  {
    name: 'veteran',
    inputType: 'toggleButton',
    toggleButtonOptions: { buttonList: yesOrNo },
    subtitle: () => 'Are you a veteran?',
  },
  {
    name: 'current',
    label: 'I work here now',
    inputType: 'switch',
    switchProps: { switchOnLabel: 'Yes', switchOffLabel: 'No' },
  },
  {
    name: 'city',
    label: 'City',
    ...pickerField('Ghent', () => undefined),
  },
  {
    name: 'industries',
    label: 'Industries',
    ...industriesField(
      ['Logistics', 'Health care', 'Hotels and restaurants'].map((name, id) => ({ id, name })),
      { open: () => undefined, keep: () => undefined },
    ),
  },
  { name: 'about', label: 'About you', isMultiline: true, minRows: 3 },
  { ...text, name: 'closed', label: 'Not to be changed', isDisabled: true, value: 'Fixed' },
]

export function FormSamples() {
  // Stays empty, and the output hidden, until the first submission. JSON leaves out fields whose
  // value is undefined.
  const [sent, setSent] = useState('')
  return (
    <Sample title="Form">
      <FormBuilder
        fields={fields}
        formCompletionMessage="Everything is filled in"
        submitButton={{ buttonText: 'Send' }}
        onSubmit={(values) => setSent(JSON.stringify(values, null, 2))}
      />
      {sent && <pre>{sent}</pre>}
    </Sample>
  )
}

/** A whole screen that is one form. */
export function FormPageSample({ back }: { back: ReactNode }) {
  // The keys of initialValues match the names of the two fields. The last name starts empty, so
  // its required rule can be tried at once.
  return (
    <FormPage
      header={{ headerId: 'sample', customScreenName: 'Your name', headerBackground: 'secondary' }}
      isMarked
      fields={fields.slice(0, 2)}
      initialValues={{ firstName: 'Robin', lastName: '' }}
      save={async () => {
        // Waiting without returning makes save resolve to undefined, whatever aSecond gives.
        await aSecond()
      }}
      result={{ title: 'Saving your name…', successText: 'Saved', errorText: "Your name wasn't saved", next: 'page' }}
      submitButton={{ buttonText: 'Save' }}
      below={back}
    />
  )
}

export function NewPasswordSample() {
  return (
    <Sample title="New password">
      <NewPasswordForm save={aSecond} isTerse />
    </Sample>
  )
}
