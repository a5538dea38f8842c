/*
 * Checks how configured fields are prepared and how their values are judged. Descriptions are
 * merged with a screen's overrides and translated, while `schemaOf` turns rules into a schema from
 * which `findErrors` gives messages by field name. The last test counts how often `askOnce` lets a
 * question through.
 */
import i18next from 'i18next'
import { expect, test, vi } from 'vitest'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { mergeFieldOverrides, removeEmptyValues, translateFieldDescriptions } from '#/components/forms/fields.ts'
import { askOnce, findErrors, schemaOf } from '#/components/forms/schema.ts'

/**
 * The angle brackets show which texts went through translation, and that the `translate__` mark
 * was cut off first.
 */
const translate = (key: string) => `<${key}>`

test('a screen lays its settings over the configured fields', () => {
  const fields = [
    { name: 'staffingAgency', switchProps: { switchOnLabel: 'Yes', checked: false } },
    { name: 'city', label: 'City', inputProps: { maxLength: 3 } },
    { name: 'street' },
  ]
  const overrides = {
    staffingAgency: { switchProps: { checked: true } },
    city: { id: 'own', inputProps: { minLength: 1 } },
    unknown: { label: 'Nothing' },
  }
  // `switchProps` are merged key by key, so the label survives, but `inputProps` are replaced
  // whole and `maxLength` is gone. An id is made of the prefix and the name unless the override
  // brings one, and an override for an unknown name adds no field.
  expect(mergeFieldOverrides(fields, overrides, 'form')).toEqual([
    { name: 'staffingAgency', id: 'form_staffingAgency', switchProps: { switchOnLabel: 'Yes', checked: true } },
    { name: 'city', label: 'City', id: 'own', inputProps: { minLength: 1 } },
    { name: 'street', id: 'form_street' },
  ])
})

test('only marked texts are translated', () => {
  const values = ['a', 'b']
  const [field] = translateFieldDescriptions(
    [
      {
        name: 'answer',
        label: 'translate__job:answer',
        placeholder: 'As it is',
        validations: [{ type: 'oneOf', params: [values, 'translate__job:wrong'] }, { type: 'required' }],
        switchProps: { switchOnLabel: 'translate__yes', switchOffLabel: 'No' },
      },
    ],
    translate,
  )
  // A list among the params stays as it is, and a rule without params gets an empty list.
  expect(field).toEqual({
    name: 'answer',
    label: '<job:answer>',
    placeholder: 'As it is',
    validations: [
      { type: 'oneOf', params: [values, '<job:wrong>'] },
      { type: 'required', params: [] },
    ],
    switchProps: { switchOnLabel: '<yes>', switchOffLabel: 'No' },
  })
})

test('zero and false are values', () => {
  expect(removeEmptyValues({ a: '', b: null, blanks: '  ', c: 0, d: false })).toEqual({ c: 0, d: false })
})

/**
 * Both limits are inclusive: 11 passes and 12 gives "high". The values arrive as typed text.
 */
const hours = [
  { type: 'min', params: [0, 'low'] },
  { type: 'max', params: [11, 'high'] },
]
const postCode = [{ type: 'matches', params: ['^\\d{5}$', 'Five digits'] }]
/**
 * Each case holds a name, a field, a value and the expected message, or undefined where the value
 * passes. With `textOf`, the rules see the shown text: "+12345" is cut to "12345" and fits the
 * pattern. "constructor" is a name that plain objects inherit, so a careless lookup would find
 * something under it, and "((" is no valid regular expression; the `required` rule after them must
 * still count.
 */
const cases: [string, Partial<FormFieldDescription>, unknown, string | undefined][] = [
  ['a number at its limit', { validationType: 'number', validations: hours }, '11', undefined],
  ['a number over it', { validationType: 'number', validations: hours }, '12', 'high'],
  ['a number below', { validationType: 'number', validations: hours }, '-1', 'low'],
  ['an optional number left empty', { validationType: 'number', validations: hours }, '', undefined],
  ['a text of the pattern', { validationType: 'string', validations: postCode }, '12345', undefined],
  ['another text', { validationType: 'string', validations: postCode }, '1234', 'Five digits'],
  [
    'a text that is shown otherwise',
    { validationType: 'string', validations: postCode, textOf: (value) => String(value).slice(1) },
    '+12345',
    undefined,
  ],
  ['an optional text left empty', { validationType: 'string', validations: postCode }, '', undefined],
  ['a kind that is none', { validationType: 'constructor', validations: [{ type: 'required' }] }, '', undefined],
  [
    'rules that are none',
    {
      validationType: 'string',
      validations: [
        { type: 'unheardOf' },
        { type: 'matches', params: ['(('] },
        { type: 'constructor' },
        { type: 'required', params: ['Missing'] },
      ],
    },
    '',
    'Missing',
  ],
]
test.each(cases)('%s is judged by its rules', async (_name, field, value, message) => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  expect(await findErrors(schemaOf([{ name: 'field', ...field }]), { field: value })).toEqual(
    message ? { field: message } : {},
  )
})

test.each([
  ['2', 'Au moins 3'],
  ['9', 'Au plus 5'],
  ['abc', 'Des chiffres'],
])('the number %s is refused in the language of the app', async (value, message) => {
  // The rules bring no message of their own, so these texts are used, with the limit put in for
  // `x`: 2 against a minimum of 3 gives "Au moins 3".
  const texts = { greaterOrEqualThan: 'Au moins {{x}}', lessOrEqualThan: 'Au plus {{x}}', mustBeNumber: 'Des chiffres' }
  await i18next.init({ lng: 'fr-CA', resources: { 'fr-CA': { validation: texts } } })
  const limits = [
    { type: 'min', params: [3] },
    { type: 'max', params: [5] },
  ]
  const schema = schemaOf([{ name: 'field', validationType: 'number', validations: limits }])
  expect(await findErrors(schema, { field: value })).toEqual({ field: message })
})

test('the backend is asked once for each value, and again after a failure, but not while something is typed', async () => {
  const ask = vi.fn((value: string) =>
    value === 'down' ? Promise.reject(new Error()) : Promise.resolve(`no ${value}`),
  )
  const check = askOnce(ask)
  // Both calls start before either has an answer, so the second must share the first one's
  // question.
  await expect(Promise.all([check('a'), check('a')])).resolves.toEqual(['no a', 'no a'])
  await expect(check('down')).rejects.toThrow()
  await expect(check('down', { isTyping: true })).rejects.toThrow()
  await expect(check('down')).rejects.toThrow()
  // "a" was asked once for two checks. "down" was checked three times but asked twice, since the
  // check made while typing only repeated the failure.
  expect(ask.mock.calls.flat()).toEqual(['a', 'down', 'down'])
})
