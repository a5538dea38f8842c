import { expect, test } from 'vitest'
import { cdp, userEvent } from 'vitest/browser'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { digitsField, nameField, newNameField, phoneField, postCodeField } from '#/components/forms/masks.ts'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

const phone = phoneField('^(\\d{3})(\\d{3})(\\d{4})$')
const loose = phoneField('^(\\d{1,3})(\\d{0,3})(\\d{0,4})$')
const postCode = postCodeField('^([A-Z]\\d[A-Z])(\\d[A-Z]\\d)$')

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
  await input.fill(typed)
  await expect.element(input).toHaveValue(shown)
})

test('every character can be deleted, and the caret stays where it is', async () => {
  const screen = await renderInApp(<FormBuilder fields={[{ name: 'field', label: 'Field', ...loose }]} />)
  const input = screen.getByLabelText('Field')
  await input.fill('4185550142')
  await expect.element(input).toHaveValue('418-555-0142')
  await userEvent.keyboard('{Home}{ArrowRight}{Delete}')
  await expect.element(input).toHaveValue('485-550-142')
  await userEvent.keyboard('9')
  await expect.element(input).toHaveValue('498-555-0142')
  await userEvent.keyboard('{End}' + '{Backspace}'.repeat(12))
  await expect.element(input).toHaveValue('')
})

test('a word that the keyboard composes is rewritten once it ends', async () => {
  const fields = [
    { name: 'field', label: 'Field', ...postCode },
    { name: 'next', label: 'Next' },
  ]
  const screen = await renderInApp(<FormBuilder fields={fields} />)
  const input = screen.getByLabelText('Field')
  await input.click()
  for (const text of ['k', 'k1', 'k1a', 'k1a0', 'k1a0b', 'k1a0b1'])
    await cdp().send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length })
  await expect.element(input).toHaveValue('k1a0b1')
  await screen.getByLabelText('Next').click()
  await expect.element(input).toHaveValue('K1A-0B1')
})

test('a new name loses the blank that the keyboard has added, and keeps those inside', async () => {
  const screen = await renderInApp(<FormBuilder fields={[{ name: 'field', label: 'Field', ...newNameField() }]} />)
  const input = screen.getByLabelText('Field')
  await input.fill('Mary Ann ')
  await userEvent.keyboard('{Tab}')
  await expect.element(input).toHaveValue('Mary Ann')
})
