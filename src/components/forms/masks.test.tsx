/*
 * Drives masked fields in a real browser, because their rewriting depends on the caret, focus and
 * keyboard composition of a live input. Each test renders a form, types or fills text and waits
 * for the rewritten value to show. The phone cases go further: they change the calling code beside
 * the number, reopen the form from stored values, and compare what shows with what withoutMasks
 * makes of the form's values.
 */
import { createRef } from 'react'
import { expect, test } from 'vitest'
import { cdp, userEvent } from 'vitest/browser'
import type { FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import {
  digitsField,
  nameField,
  newNameField,
  phoneField,
  postCodeField,
  withoutMasks,
} from '#/components/forms/masks.ts'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

/**
 * Matches ten digits and nothing shorter, so an unfinished number stays ungrouped: "4185" shows as
 * it is.
 */
const phone = phoneField('^(\\d{3})(\\d{3})(\\d{4})$')
/**
 * Later groups may be empty, so a number is grouped while it grows or shrinks. "418" becomes
 * "418--", and the mask then cuts the trailing dashes.
 */
const loose = phoneField('^(\\d{1,3})(\\d{0,3})(\\d{0,4})$')
const postCode = postCodeField('^([A-Z]\\d[A-Z])(\\d[A-Z]\\d)$')

// The format "((" is no valid regular expression: the mask then does without grouping, but still
// takes out letters, so "12a" becomes "12".
test.each([
  ['a phone number', phone, '(418) 555 0142', '418-555-0142'],
  ['the beginning of one', phone, '418x5', '4185'],
  ['one without a format', phoneField(), '329 1', '3291'],
  ['one with the calling code that stands beside it', phone, '+1 (418) 555-0142', '418-555-0142'],
  ['one with that of another country', phone, '+48 512 345 678', '+48512345678'],
  ['a typographic apostrophe', nameField(), 'O’Brien', "O'Brien"],
  ['a number in groups', digitsField(), '111 000 025 ', '111000025'],
  ['what is no number', digitsField(), 'C 12', 'C 12'],
  ['a post code', postCode, 'g1r_5b!2', 'G1R-5B2'],
  ['a format that is none', phoneField('(('), '12a', '12'],
])('%s is written as the tenant does', async (_name, mask, typed, shown) => {
  // The calling code is read from callingCodeCountryId when the form has no callingCode. Only the
  // phone masks look at it.
  const screen = await renderInApp(
    <FormBuilder
      fields={[{ name: 'field', label: 'Field', ...mask }]}
      initialValues={{ callingCodeCountryId: 'CA +1' }}
    />,
  )
  const input = screen.getByLabelText('Field')
  await input.click()
  await userEvent.keyboard(typed)
  await expect.element(input).toHaveValue(shown)
  // Fill replaces the whole text in one change, as pasting does, where the keyboard made one
  // change per character. Both ways must end in the same text.
  await input.fill(typed)
  await expect.element(input).toHaveValue(shown)
})

/**
 * Allows the dashes of the mask but no "+", since the rules judge the text that textOf returns. A
 * number that keeps a foreign calling code therefore breaks it.
 */
const onlyDigits = { type: 'matches', params: [String.raw`^[\d-]+$`, 'No number'] }

// "0048 512 345 678" beside +1 is kept as "+48512345678", as "00" before at least nine digits
// turns into "+". Choosing +48 hides the code and shows "512-345-678"; going back to +1 shows it
// again, because the form's value never lost it.
test.each([
  { typed: '512 345 678', beside: ['PL +48'], shown: '512-345-678', sent: '512345678' },
  { typed: '+48 512 345 678', beside: ['PL +48'], shown: '512-345-678', sent: '512345678' },
  { typed: '0048 512 345 678', beside: ['PL +48'], shown: '512-345-678', sent: '512345678' },
  { typed: '+380 67 123 45 67', beside: ['PL +48'], shown: '+380671234567', sent: '+380671234567' },
  { typed: '00380 67 123 45 67', beside: ['PL +48'], shown: '+380671234567', sent: '+380671234567' },
  { typed: '+380 67 123 45 67', beside: [''], shown: '+380671234567', sent: '+380671234567' },
  // The country is chosen afterwards, and another one again.
  { typed: '+48 512 345 678', beside: ['CA +1', 'PL +48'], shown: '512-345-678', sent: '512345678' },
  { typed: '0048 512 345 678', beside: ['CA +1', 'PL +48', 'CA +1'], shown: '+48512345678', sent: '+48512345678' },
  { typed: '512 345 678', beside: ['CA +1', 'PL +48'], shown: '512-345-678', sent: '512345678' },
  // Countries that share a calling code.
  { typed: '+1 416 555 0142', beside: ['US +1'], shown: '416-555-0142', sent: '4165550142' },
  { typed: '+7 701 234 56 78', beside: ['PL +48', 'RU +7', 'KZ +7'], shown: '701-234-5678', sent: '7012345678' },
  { typed: '+44 1534 555 014', beside: ['JE +44', 'GB +44'], shown: '153-455-5014', sent: '1534555014' },
  // The 0 before a number is for callers at home.
  { typed: '020 7946 0958', beside: ['GB +44'], shown: '020-794-60958', sent: '02079460958' },
  { typed: '+44 (0)20 7946 0958', beside: ['PL +48'], shown: '+442079460958', sent: '+442079460958' },
  { typed: '+44 (0)20 7946 0958', beside: ['PL +48', 'GB +44'], shown: '207-946-0958', sent: '2079460958' },
])('$typed beside $beside is sent as $sent', async ({ typed, beside, shown, sent }) => {
  const form = createRef<FormRecord<FormValues>>()
  const formBeside = (country: string, start: FormValues) => {
    const field = phoneField(String.raw`^(\d{3})(\d{3})(\d{3,5})$`, country)
    const fields = [{ name: 'phone', label: 'Phone', validationType: 'string', validations: [onlyDigits], ...field }]
    return <FormBuilder formKey={start.phone as string} fields={fields} initialValues={start} innerRef={form} />
  }
  const [first, ...others] = beside as [string, ...string[]]
  // The same number starts out in two ways: typed into an empty field, and stored just as it was
  // typed, without the mask having rewritten it.
  const [typedIn, stored] = ['', typed].map((phone) => ({ callingCode: first, phone }))
  const saved = { callingCode: beside.at(-1), phone: sent }

  const screen = await renderInApp(formBeside(first, typedIn!))
  const input = screen.getByLabelText('Phone')
  await input.fill(typed)
  // The third start is what would have been sent, opened again. Its calling code is already the
  // last one, so no country is chosen there.
  for (const start of [typedIn!, stored!, saved]) {
    await screen.rerender(formBeside(start.callingCode!, start))
    for (const country of start === saved ? [] : others) {
      form.current!.setFieldValue('callingCode', country)
      // The field's textOf is bound to the country it was made with, so the description must be
      // made anew. The initial values stay the same, which leaves the typed number alone.
      await screen.rerender(formBeside(country, start))
    }
    // Setting a value marks nothing as touched, so the mark is set by hand before the invalid
    // state is read.
    form.current!.setFieldTouched('phone', true)
    await expect.element(input).toHaveValue(shown)
    await expect.element(input).toHaveAttribute('aria-invalid', String(shown.startsWith('+')))
    expect(withoutMasks(form.current!.values).phone).toBe(sent)
  }
})

test('every character can be deleted, and the caret stays where it is', async () => {
  const screen = await renderInApp(<FormBuilder fields={[{ name: 'field', label: 'Field', ...loose }]} />)
  const input = screen.getByLabelText('Field')
  await input.fill('4185550142')
  await expect.element(input).toHaveValue('418-555-0142')
  // Deleting the 1 leaves nine digits, regrouped as 485-550-142. The caret stays behind the 4, so
  // the 9 typed next lands there and gives 498-555-0142.
  await userEvent.keyboard('{Home}{ArrowRight}{Delete}')
  await expect.element(input).toHaveValue('485-550-142')
  await userEvent.keyboard('9')
  await expect.element(input).toHaveValue('498-555-0142')
  // A dash goes together with the last digit behind it: "498-5" becomes "498-" and then "498", so
  // deleting never gets stuck.
  await userEvent.keyboard('{End}' + '{Backspace}'.repeat(12))
  await expect.element(input).toHaveValue('')

  await input.fill('8005550142')
  // Without its 8 the number begins with "00", but only seven digits follow. It is not taken for
  // an international prefix, and the 9 completes it.
  await userEvent.keyboard('{Home}{Delete}9')
  await expect.element(input).toHaveValue('900-555-0142')
})

test('a word that the keyboard composes is rewritten once it ends', async () => {
  const fields = [
    { name: 'field', label: 'Field', ...postCode },
    { name: 'next', label: 'Next' },
  ]
  const screen = await renderInApp(<FormBuilder fields={fields} />)
  const input = screen.getByLabelText('Field')
  await input.click()
  // Each step replaces the whole composed text, as a phone's keyboard does while a word grows.
  for (const text of ['k', 'k1', 'k1a', 'k1a0', 'k1a0b', 'k1a0b1'])
    await cdp().send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length })
  // The input still shows the text as composed, although the mask has already rewritten the form's
  // value.
  await expect.element(input).toHaveValue('k1a0b1')
  // Moving the focus ends the composition, and the input shows the form's value again.
  await screen.getByLabelText('Next').click()
  await expect.element(input).toHaveValue('K1A-0B1')
})

test('a new name loses the blank that the keyboard has added, and keeps those inside', async () => {
  const screen = await renderInApp(<FormBuilder fields={[{ name: 'field', label: 'Field', ...newNameField() }]} />)
  const input = screen.getByLabelText('Field')
  await input.fill('Mary Ann ')
  // The blank is cut on leaving the field, not while typing: otherwise the one between "Mary" and
  // "Ann" would vanish before the second word.
  await userEvent.keyboard('{Tab}')
  await expect.element(input).toHaveValue('Mary Ann')
})
