/*
 * Drives FormBuilder in a browser as its user would: fields are found by label, filled and left,
 * and the verdict is read from whether Send is enabled, which messages show and what onSubmit
 * received. Forms with fixed props go through `show`; where props change later, the form is
 * rerendered or wrapped in a component with state. Rules are judged asynchronously, so
 * expectations about the page mostly use `expect.element`, which retries, while a plain `expect`
 * looks once. The language and `console.error` outlive a test, so tests that change them put them
 * back at their end.
 */
import i18next from 'i18next'
import { createRef, useState } from 'react'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import * as yup from 'yup'
import { industriesField, pickerField } from '#/components/forms/choiceFields.tsx'
import type { FormFieldDescription, FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { FormBuilder, type FormBuilderProps } from '#/components/forms/FormBuilder.tsx'
import { later } from '../../../tests/helpers/later.ts'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

const required = { type: 'required' }
/**
 * The label equals the name, so a test finds a field by the name under which its value is sent.
 * `others` is spread last and can replace any default, the input type included.
 */
const text = (name: string, others?: Partial<FormFieldDescription>): FormFieldDescription => ({
  name,
  label: name,
  inputType: 'text',
  validationType: 'string',
  ...others,
})

/**
 * The props come last, so a test can replace the empty field list or the submit button. The type
 * argument is plain FormValues: tests pass values by field name without a type of their own.
 */
const show = (props: Partial<FormBuilderProps<FormValues>>) =>
  renderInApp(<FormBuilder fields={[]} submitButton={{ buttonText: 'Send' }} {...props} />)

test('sends a changed and valid form, as typed', async () => {
  const onSubmit = vi.fn()
  // The rule is about a number, but the input reports text: '12' has to pass as a number and still
  // be sent as '12'.
  const age = text('age', {
    inputType: 'number',
    validationType: 'number',
    validations: [{ type: 'min', params: [0] }],
  })
  const screen = await show({ fields: [text('city', { validations: [required] }), age], onSubmit })
  const send = screen.getByRole('button', { name: 'Send' })
  await expect.element(send).toBeDisabled()
  await screen.getByLabelText('age').fill('12')
  // The form has changed by now, but the required city is empty: a change alone doesn't open the
  // button.
  await expect.element(send).toBeDisabled()
  await screen.getByLabelText('city').fill('Ghent')
  await send.click()
  expect(onSubmit).toHaveBeenCalledExactlyOnceWith({ city: 'Ghent', age: '12' }, expect.anything())
})

// `isDirty: false` lifts the demand for a change and nothing else. With 'Ghent' that opens the
// button, while an empty city still breaks its rule and keeps it closed.
test.each([
  { isDirty: false, city: 'Ghent', opens: true },
  { isDirty: true, city: 'Ghent', opens: false },
  { isDirty: false, city: '', opens: false },
])('an unchanged form can be sent: $opens with $city and isDirty $isDirty', async ({ isDirty, city, opens }) => {
  const fields = [text('city', { validations: [required] })]
  const screen = await show({ fields, isDirty, initialValues: { city } })
  const send = screen.getByRole('button', { name: 'Send' })
  await (opens ? expect.element(send).toBeEnabled() : expect.element(send).toBeDisabled())
})

test('a field shows its message once it has been left', async () => {
  const screen = await show({ fields: [text('city', { validations: [required] }), text('street')] })
  // The rule is broken from the start, but BoundField passes a message on only for a touched
  // field.
  expect(screen.getByText('Required').query()).toBeNull()
  await screen.getByLabelText('city').click()
  await screen.getByLabelText('street').click()
  await expect.element(screen.getByText('Required')).toBeVisible()
})

test('a message follows the language', async () => {
  // Adds the one French text that the test needs. The message on show must be translated again by
  // the change of language itself, as no field is touched or filled after it.
  i18next.addResourceBundle('fr', 'validation', { mixed: { required: 'Requis' } })
  const screen = await show({ fields: [text('city', { validations: [required] }), text('street')] })
  await screen.getByLabelText('city').click()
  await screen.getByLabelText('street').click()
  await expect.element(screen.getByText('Required')).toBeVisible()
  await i18next.changeLanguage('fr')
  await expect.element(screen.getByText('Requis')).toBeVisible()
  // The i18next instance is shared by the tests of this file, and others look for English
  // messages.
  await i18next.changeLanguage('en')
})

test('a changed password judges its confirmation anew', async () => {
  // The rule of `confirmation` refers to `password`, so a verdict on one field can go stale when
  // only the other changes.
  const schema = yup.object({
    password: yup.string().required(),
    confirmation: yup.string().oneOf([yup.ref('password')], 'No match'),
  })
  const screen = await show({ fields: [text('password'), text('confirmation')], formValidationSchema: schema })
  await screen.getByLabelText('password').fill('one')
  await screen.getByLabelText('confirmation').fill('one')
  // Only the password changes here: 'one' against 'two' must bring the message to the
  // confirmation, which was touched when the focus left it. Typing 'one' again must take it away,
  // also without touching the confirmation.
  await screen.getByLabelText('password').fill('two')
  await expect.element(screen.getByText('No match')).toBeVisible()
  await screen.getByLabelText('password').fill('one')
  await expect.element(screen.getByText('No match')).not.toBeInTheDocument()
  await expect.element(screen.getByRole('button', { name: 'Send' })).toBeEnabled()
})

test('a rule that another field brings applies at once', async () => {
  function Conditional() {
    const [isOther, setOther] = useState(false)
    const other = text('other', { validations: isOther ? [required] : [] })
    // The callback's second argument is the state of the field after the change, so `field.value`
    // is already the new text. Setting the state redraws the form with a new description of
    // `other`.
    const kind = text('kind', { onChangeCallback: (_, { field }) => setOther(field.value === 'other') })
    return <FormBuilder fields={[kind, other]} submitButton={{ buttonText: 'Send' }} />
  }
  const screen = await renderInApp(<Conditional />)
  const send = screen.getByRole('button', { name: 'Send' })
  await screen.getByLabelText('kind').fill('some')
  await expect.element(send).toBeEnabled()
  // `other` is still empty when its description gains the required rule. The button has to close
  // although the value of that field never changed.
  await screen.getByLabelText('kind').fill('other')
  await expect.element(send).toBeDisabled()
  await screen.getByLabelText('other', { exact: true }).fill('x')
  await expect.element(send).toBeEnabled()
})

test('a late answer about an earlier value changes nothing', async () => {
  // Delays in milliseconds. The answer about 'taken' comes after 40, when the one about 'free' is
  // long there, so the answers arrive in the reverse order of the questions.
  const answers = { taken: 40, free: 0 } as Record<string, number>
  const ask = async (value = '') => {
    await new Promise((resolve) => setTimeout(resolve, answers[value]))
    return value !== 'taken'
  }
  const schema = yup.object({ email: yup.string().test('free', 'Taken', ask) })
  const screen = await show({ fields: [text('email')], formValidationSchema: schema })
  await screen.getByLabelText('email').fill('taken')
  await screen.getByLabelText('email').fill('free')
  // 80 ms outlast the slow answer of 40. Without this wait the button would be seen enabled before
  // the late refusal had a chance to close it.
  await new Promise((resolve) => setTimeout(resolve, 80))
  await expect.element(screen.getByRole('button', { name: 'Send' })).toBeEnabled()
  // Shows that the rule does refuse 'taken' when it is the current value; otherwise the check
  // above would prove nothing.
  await screen.getByLabelText('email').fill('taken')
  await expect.element(screen.getByRole('button', { name: 'Send' })).toBeDisabled()
})

test('initial values read back keep the touched marks, others start the form anew', async () => {
  let form: FormRecord | undefined
  function Stored() {
    const [values, setValues] = useState<object>({ city: '', street: '' })
    // Feeds the form's own values back to it as initial values, as a screen does that keeps them
    // in a store. The spread below makes them a new object at each drawing, so the form can't tell
    // its own values from others by identity.
    const take = (record: FormRecord) => {
      form = record
      setValues(record.values)
    }
    return (
      <>
        <FormBuilder
          fields={[text('city', { validations: [required] }), text('street')]}
          initialValues={{ ...values }}
          onStateUpdate={take}
        />
        <button type="button" onClick={() => setValues({ city: 'Bruges', street: '' })}>
          Other
        </button>
      </>
    )
  }
  const screen = await renderInApp(<Stored />)
  await screen.getByLabelText('city').click()
  await screen.getByLabelText('street').fill('Main')
  await expect.element(screen.getByText('Required')).toBeVisible()
  // `street` went out through `take` and came back as an initial value. Had that started the form
  // anew, the mark on `city` would be gone.
  expect(form).toMatchObject({ values: { street: 'Main' }, touched: { city: true } })
  // These values differ from what the form holds: they replace it, and the touched marks go with
  // the old values.
  await screen.getByRole('button', { name: 'Other' }).click()
  await expect.element(screen.getByLabelText('city')).toHaveValue('Bruges')
  expect(form!.touched.city).toBeFalsy()
})

test('what was picked on another page counts as a change of the initial values', async () => {
  const initialValues = { city: 'Ghent', street: 'Main' }
  // The picked city lies over the initial one, and `street` keeps its initial value. The
  // comparison is still with 'Ghent': the button is open before anything is typed, and typing
  // 'Ghent' closes it.
  const screen = await show({ fields: [text('city'), text('street')], initialValues, picked: { city: 'Bruges' } })
  const send = screen.getByRole('button', { name: 'Send' })
  await expect.element(send).toBeEnabled()
  await expect.element(screen.getByLabelText('street')).toHaveValue('Main')
  await screen.getByLabelText('city').fill('Ghent')
  await expect.element(send).toBeDisabled()
})

test('what is being saved is still a change', async () => {
  const form = createRef<FormRecord>()
  // The promise is never settled, so the form stays in the middle of its submission until the test
  // ends.
  const props = { fields: [text('city')], picked: { city: 'Bruges' }, innerRef: form, onSubmit: () => later().promise }
  const screen = await show({ ...props, initialValues: { city: 'Ghent' } })
  await screen.getByRole('button', { name: 'Send' }).click()
  // The record shows it already.
  await screen.rerender(<FormBuilder {...props} initialValues={{ city: 'Bruges' }} />)
  // The new initial value equals what the form holds, yet the change must stay: the save could
  // still be refused.
  expect(form.current?.changes()).toEqual({ city: 'Bruges' })
})

test('what has been saved is no change any more', async () => {
  const form = createRef<FormRecord>()
  const props = { fields: [text('city'), text('street')], innerRef: form, onSubmit: () => Promise.resolve() }
  const screen = await show({ ...props, initialValues: { city: '', street: '' } })
  await screen.getByLabelText('city').fill('Ghent')
  await screen.getByRole('button', { name: 'Send' }).click()
  // The submission settles some time after the tap, hence the wait. `initialValues` still says
  // that the city is empty, so it is the sent values that have become the new base.
  await vi.waitFor(() => expect(form.current?.changes()).toEqual({}))
  await screen.getByLabelText('street').fill('Main')
  // Only what was typed after the save counts. A base that was still empty would list the city as
  // well.
  expect(form.current?.changes()).toEqual({ street: 'Main' })
})

test('a field redraws for its own value alone', async () => {
  // Stands in as the subtitle of the 30 fields. BoundField calls it once per drawing, so its calls
  // count the drawings of all of them together.
  const drawn = vi.fn(() => null)
  const fields = Array.from({ length: 30 }, (_, index) =>
    text(`f${index}`, { subtitle: drawn, validations: [required] }),
  )
  const screen = await show({ fields })
  await screen.getByLabelText('f0', { exact: true }).fill('a')
  // The first letter is left out of the count. The focus stays in `f0`, so the keyboard goes on
  // typing there.
  drawn.mockClear()
  await userEvent.keyboard('twenty more letters.')
  await expect.element(screen.getByLabelText('f0', { exact: true })).toHaveValue('atwenty more letters.')
  // The text has 20 characters: one drawing for each, and none for the 29 other fields. A form
  // that redrew as a whole would come to 600.
  expect(drawn).toHaveBeenCalledTimes(20)
})

test('an answer is the text of its button, which sends nothing', async () => {
  const onSubmit = vi.fn()
  const buttonList = [
    { ariaLabel: 'is-no', value: '0', name: 'No' },
    { ariaLabel: 'is-yes', value: '1', name: 'Yes' },
  ]
  const field = text('veteran', { inputType: 'toggleButton', toggleButtonOptions: { buttonList } })
  const screen = await show({ fields: [field], onSubmit })
  // A button inside a form submits it unless its type says otherwise, so picking an answer has to
  // be kept apart from sending.
  await screen.getByText('Yes').click()
  await expect.element(screen.getByText('Yes')).toHaveAttribute('aria-pressed', 'true')
  await expect.element(screen.getByText('No')).toHaveAttribute('aria-pressed', 'false')
  expect(onSubmit).not.toHaveBeenCalled()
  await screen.getByRole('button', { name: 'Send' }).click()
  // The value is the button's text, 'Yes', and not the `value` '1' of its description: BoundField
  // reads the `textContent` of a button.
  expect(onSubmit.mock.lastCall![0]).toEqual({ veteran: 'Yes' })
})

test('another key is another form', async () => {
  const form = (formKey: string) => (
    <FormBuilder formKey={formKey} fields={[text('city')]} submitButton={{ buttonText: 'Send' }} />
  )
  const screen = await renderInApp(form('one'))
  await screen.getByLabelText('city').fill('Ghent')
  // The same key with a new field list and new descriptions keeps what was typed. The key 'two'
  // makes React mount another form, which begins empty.
  await screen.rerender(form('one'))
  await expect.element(screen.getByLabelText('city')).toHaveValue('Ghent')
  await screen.rerender(form('two'))
  await expect.element(screen.getByLabelText('city')).toHaveValue('')
})

test('a broken rule without a message holds the form back too', async () => {
  const screen = await show({ fields: [text('city', { validations: [{ type: 'required', params: [''] }] })] })
  await screen.getByLabelText('city').fill('Ghent')
  await expect.element(screen.getByRole('button', { name: 'Send' })).toBeEnabled()
  await screen.getByLabelText('city').fill('')
  // Leaving the field marks it as touched. BoundField then compares the message with undefined and
  // not for being truthy, so a message without text still marks the input as invalid.
  await userEvent.tab()
  await expect.element(screen.getByRole('button', { name: 'Send' })).toBeDisabled()
  await expect.element(screen.getByLabelText('city')).toHaveAttribute('aria-invalid', 'true')
})

// The limits are 2000-01-01 and 2020-12-31, so the first two cases fall outside them on either
// side. 1994 was no leap year and had no 29 February. '05100021' gives the year 0021 in full. The
// backspace empties only the day of a date that was whole.
test.each([
  ['after its last day', '05102026', 'At most 31/12/2020'],
  ['before its first day', '05101999', 'At least 01/01/2000'],
  ['that never was', '29021994', 'No such date'],
  ['of a year in two digits that is over', '05100021', 'No such date'],
  ['without a day', '{Backspace}', 'Something is missing'],
])('an optional date %s holds the form back', async (_reason, typed, message) => {
  const datePickerOptions = { format: 'DD/MM/YYYY', minDate: '2000-01-01', maxDate: '2020-12-31' }
  const start = { name: 'start', label: 'start', inputType: 'date', datePickerOptions }
  const screen = await show({ fields: [start, text('city')] })
  const send = screen.getByRole('button', { name: 'Send' })
  // The parts of the date are spinbuttons, the day first; typing moves on to month and year by
  // itself. The click on `city` leaves the field, which brings out its message.
  const type = async (keys: string) => {
    await screen.getByRole('spinbutton').first().click()
    await userEvent.keyboard(keys)
    await screen.getByLabelText('city').click()
  }
  // Begins with a good date, so that the button is open and the backspace case has something to
  // break. The same date at the end shows that the fault goes away with its cause.
  await type('05102010')
  await expect.element(send).toBeEnabled()
  await type(typed)
  await expect.element(send).toBeDisabled()
  await expect.element(screen.getByText(message)).toBeVisible()
  await type('05102010')
  await expect.element(send).toBeEnabled()
})

// The limits decide the century. With no future allowed '85' is 1985 and not 2085, and with no
// past allowed '60' is 2060. '15' would be 2015, past the known end in 2012: it isn't moved to
// another century but stays 0015 and holds the form back.
test.each([
  ['a birth', { disableFuture: true }, '85', '1985'],
  ['a recent birth', { maxDate: '2026-12-01' }, '05', '2005'],
  ['an expiry', { disablePast: true }, '60', '2060'],
  ['a beginning after the known end', { maxDate: '2012-06-01' }, '15', '0015'],
])('the year of %s may have two digits', async (_what, limits, typed, year) => {
  const datePickerOptions = { format: 'DD/MM/YYYY', ...limits }
  const screen = await show({
    fields: [{ name: 'day', label: 'day', inputType: 'date', datePickerOptions }, text('city')],
  })
  await screen.getByRole('spinbutton').first().click()
  await userEvent.keyboard(`0501${typed}`)
  await screen.getByLabelText('city').click()
  // Read after the field has been left, when the year on show is the one that the form will use.
  await expect.element(screen.getByRole('group', { name: 'day' })).toHaveTextContent(`05/01/${year}`)
  const send = expect.element(screen.getByRole('button', { name: 'Send' }))
  await (year === '0015' ? send.toBeDisabled() : send.toBeEnabled())
})

test('a date that cannot be used holds nothing back once its field is closed', async () => {
  const form = (isDisabled: boolean) => {
    const end = { name: 'end', label: 'end', inputType: 'date', isDisabled }
    // With `isDirty` false a form without changes can be sent, so the unfinished date is all that
    // closes the button.
    return <FormBuilder fields={[end, text('city')]} submitButton={{ buttonText: 'Send' }} isDirty={false} />
  }
  const screen = await renderInApp(form(false))
  const send = screen.getByRole('button', { name: 'Send' })
  await screen.getByRole('spinbutton').first().click()
  // One digit leaves a day without month and year. No date comes of it, but the field still
  // reports that it can't be used.
  await userEvent.keyboard('1')
  await screen.getByLabelText('city').click()
  await expect.element(send).toBeDisabled()
  await screen.rerender(form(true))
  await expect.element(send).toBeEnabled()
})

test('a date that its limits forbade can be used once they allow it', async () => {
  const form = (maxDate: string) => {
    const start = {
      name: 'start',
      label: 'start',
      inputType: 'date',
      datePickerOptions: { format: 'DD/MM/YYYY', maxDate },
    }
    return <FormBuilder fields={[start, text('city')]} submitButton={{ buttonText: 'Send' }} isDirty={false} />
  }
  const screen = await renderInApp(form('2012-06-01'))
  const send = screen.getByRole('button', { name: 'Send' })
  await screen.getByRole('spinbutton').first().click()
  await userEvent.keyboard('05102015')
  // 5 October 2015 lies after the limit of June 2012. Nothing is typed between this and the next
  // check: the new limit alone has to free the date.
  await expect.element(send).toBeDisabled()
  await screen.rerender(form('2019-06-01'))
  await expect.element(send).toBeEnabled()
})

test('a locked field only informs: it opens nothing, and offers to by no arrow or cross', async () => {
  // One spy serves the picker and both callbacks of the industries, so a call from any of them
  // fails the test.
  const open = vi.fn()
  const tags = industriesField([{ id: 1, name: 'Logistics' }], { open, keep: open })
  const choices = { isSelect: true, selectOptions: [{ value: 'male', label: 'Male' }] }
  const fields = [
    text('country', pickerField('Canada', open)),
    text('industries', tags),
    text('gender', { ...choices, value: 'male' }),
    text('birth', { inputType: 'date', value: '1994-05-17' }),
  ].map((field) => ({ ...field, isDisabled: true }))
  const screen = await renderInApp(<FormBuilder fields={fields} />)
  await expect.element(screen.getByText('1994')).toBeVisible()
  // Clicks through the DOM, which doesn't wait for an element to be enabled. The clicks bubble up
  // to the grid cell, where BoundField leaves out the handler of a disabled field.
  for (const part of screen.container.querySelectorAll<HTMLElement>('label, input, span')) part.click()
  expect(open).not.toHaveBeenCalled()
  expect(screen.getByRole('dialog').query()).toBeNull()
  // An icon may stay in the document as long as it isn't displayed: an element without a box has
  // no client rects.
  const pictures = Array.from(screen.container.querySelectorAll('svg'))
  expect(pictures.filter((picture) => picture.getClientRects().length > 0)).toEqual([])
})

test('a stored date that its limits forbid today is no fault of the user', async () => {
  const datePickerOptions = { format: 'DD/MM/YYYY', minDate: '2020-01-01' }
  const start = { name: 'start', label: 'start', inputType: 'date', datePickerOptions }
  // The stored day is the last one before the limit. The user hasn't touched it, so it neither
  // closes the button nor marks the field as wrong.
  const screen = await show({ fields: [start], initialValues: { start: '2019-12-31' }, isDirty: false })
  await expect.element(screen.getByRole('group', { name: 'start' })).toHaveTextContent('31/12/2019')
  await expect.element(screen.getByRole('button', { name: 'Send' })).toBeEnabled()
  expect(screen.container.querySelector('.Mui-error')).toBeNull()
})

test('a stored value holds nothing back while it is left alone', async () => {
  // The pattern takes small letters from a to z only, so the stored 'Nguyễn' breaks it twice, by
  // its capital and by its accented letter.
  const name = { ...text('name'), validationType: 'string', validations: [{ type: 'matches', params: ['^[a-z]*$'] }] }
  const onSubmit = vi.fn(() => Promise.reject(new Error('refused')))
  const initialValues = { name: 'Nguyễn' }
  const screen = await show({ fields: [name, text('street')], initialValues, sparesStored: true, onSubmit })
  const send = screen.getByRole('button', { name: 'Send' })
  // The change is in another field. The name breaks its rule but is as stored, so it is spared;
  // 'Nguyễn1' is no longer the stored value and is judged.
  await screen.getByLabelText('street').fill('Elm')
  await expect.element(send).toBeEnabled()
  await screen.getByLabelText('name').fill('Nguyễn1')
  await expect.element(send).toBeDisabled()
  // Nor does it once another has been refused.
  await screen.getByLabelText('name').fill('nguyen')
  await send.click()
  await vi.waitFor(() => expect(onSubmit).toHaveBeenCalled())
  // A refused 'nguyen' must not become the stored value. 'Nguyễn' is therefore spared again, and
  // the street is still a change to send.
  await screen.getByLabelText('name').fill('Nguyễn')
  await expect.element(send).toBeEnabled()
})

test('two taps send a form once', async () => {
  const { promise, resolve } = later<void>()
  const onSubmit = vi.fn(() => promise)
  // `isDirty` is false because what was saved is no change any more: otherwise the button would
  // stay closed after the first submission has ended.
  const screen = await show({ fields: [text('city')], onSubmit, isDirty: false })
  const send = screen.getByRole('button', { name: 'Send' })
  await send.dblClick()
  await expect.element(send).toBeDisabled()
  resolve()
  await expect.element(send).toBeEnabled()
  expect(onSubmit).toHaveBeenCalledOnce()
})

test('what is sent is what was on show at the tap, however long its rules take', async () => {
  const answer = later<boolean>()
  const onSubmit = vi.fn()
  // The rule waits for a promise that the test settles itself, so the city can be changed between
  // the tap and the verdict.
  const formValidationSchema = yup.object({ city: yup.string().test('slow', () => answer.promise) })
  const props = { fields: [text('city')], formValidationSchema, isDirty: false, validateOnMount: false, onSubmit }
  const screen = await show({ ...props, initialValues: { city: 'Ghent' } })
  await screen.getByRole('button', { name: 'Send' }).click()
  await screen.getByLabelText('city').fill('Bruges')
  answer.resolve(true)
  // 'Ghent' is sent although the field says 'Bruges' by now: the values are taken at the tap and
  // not when the rules have answered. The later text stays in the field.
  await vi.waitFor(() => expect(onSubmit).toHaveBeenCalledExactlyOnceWith({ city: 'Ghent' }, expect.anything()))
  await expect.element(screen.getByLabelText('city')).toHaveValue('Bruges')
})

test('a failed submission returns to the form with its values, and logs none of them', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => undefined)
  // Shaped like the error of a failed request, which carries what was sent. The log may hold only
  // the error's name, 'Error', and nothing of its response.
  const refusal = Object.assign(new Error('refused'), { response: { data: { passwordPlain: 'secret' } } })
  const onSubmit = vi.fn(() => Promise.reject(refusal))
  const screen = await show({ fields: [text('city')], onSubmit })
  await screen.getByLabelText('city').fill('Ghent')
  const send = screen.getByRole('button', { name: 'Send' })
  await send.click()
  await expect.element(send).toBeEnabled()
  await expect.element(screen.getByLabelText('city')).toHaveValue('Ghent')
  expect(log).toHaveBeenCalledExactlyOnceWith('Sending the form failed:', 'Error')
  log.mockRestore()
})

test('a record shows at once what is saved of it: refused, that stays in its form, and saved, news take its place', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => undefined)
  const answers = [later<void>(), later<void>()]
  // The mock has recorded a call before it runs, so the first one finds a length of 1 and takes
  // `answers[0]`.
  const onSubmit = vi.fn(() => answers[onSubmit.mock.calls.length - 1]!.promise)
  const form = (city: string) => (
    <FormBuilder
      fields={[text('city')]}
      initialValues={{ city }}
      onSubmit={onSubmit}
      submitButton={{ buttonText: 'Send' }}
    />
  )
  const screen = await renderInApp(form('Ghent'))
  const send = screen.getByRole('button', { name: 'Send' })
  await screen.getByLabelText('city').fill('bruges')
  await send.click()
  // The parent shows the new value while it is being saved, and takes it back after the refusal.
  // The form must not follow it back to 'Ghent', or the user would lose what was typed.
  await screen.rerender(form('bruges'))
  answers[0]!.reject(new Error())
  await screen.rerender(form('Ghent'))
  await expect.element(screen.getByLabelText('city')).toHaveValue('bruges')

  await send.click()
  await screen.rerender(form('bruges'))
  answers[1]!.resolve()
  await vi.waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(2))
  // The save has succeeded, so 'bruges' is the new base and nothing is left to send. With no
  // change to protect, the different spelling that arrives next replaces the field's value.
  await expect.element(send).toBeDisabled()
  await screen.rerender(form('Bruges'))
  await expect.element(screen.getByLabelText('city')).toHaveValue('Bruges')
  log.mockRestore()
})

test('a refusal shows at its field, which has the focus, until that changes; the same value can be sent again', async () => {
  // The submission itself doesn't fail here: it puts a message at a field through the record that
  // it receives as its second argument.
  const onSubmit = vi.fn((_values: FormValues, form: FormRecord) => form.setFieldError('code', 'Unknown code'))
  const screen = await show({ fields: [text('name'), text('code')], onSubmit })
  const code = screen.getByLabelText('code')
  const send = screen.getByRole('button', { name: 'Send' })
  await code.fill('7')
  await send.click()
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Unknown code')
  // The tap had moved the focus to the button. After the submission BuiltForm gives it to the
  // first input that is marked as invalid.
  await expect.element(code).toHaveFocus()
  await screen.getByLabelText('name').fill('Ada')
  await expect.element(screen.getByRole('alert')).toBeVisible()
  // Unlike a broken rule, a refusal doesn't close the button: the unchanged '7' goes out a second
  // time.
  await send.click()
  expect(onSubmit).toHaveBeenCalledTimes(2)
  await code.fill('8')
  await expect.element(screen.getByRole('alert')).not.toBeInTheDocument()
})
