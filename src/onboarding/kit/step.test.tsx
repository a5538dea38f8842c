/*
 * Runs whole steps in a browser and checks what they hand to `changeToNextStep`. Each test calls
 * `show`, which lays its changes over one shared row about a pet, renders the step with a mocked
 * flow and returns the button and the data sent so far. The tests then type and tap as a user
 * would, and compare either the state of the page or the sent answers, mostly written as `start`
 * plus what differs.
 */
import { expect, test, vi } from 'vitest'
import { cdp, userEvent } from 'vitest/browser'
import { formatDollars } from '#/onboarding/kit/amounts.ts'
import { inCapitals, upTo } from '#/onboarding/kit/entries.ts'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import type { Row, Start } from '#/onboarding/kit/row.ts'
import { step } from '#/onboarding/kit/step.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

/**
 * The cast widens `legs`: from a bare undefined its type would be undefined alone, and the '4'
 * that `also` sets below wouldn't compile.
 */
const start = { hasPet: false, name: '', food: 'hay', legs: undefined as string | undefined }

const row: Row<typeof start> = {
  ns: ['common'],
  title: () => 'Pets',
  button: () => 'Send',
  items: [
    { toggle: 'hasPet', text: () => 'I have a pet' },
    {
      input: 'name',
      text: () => 'Its name',
      // While this is false the empty name is no fault, which is why the button can start enabled.
      when: ({ hasPet }) => hasPet,
      error: ({ name }) => !name && 'validation:mixed.required',
    },
    { input: 'legs', text: () => 'Its legs', entry: (typed, old) => (/^\d?$/.test(typed) ? typed : old) },
    {
      choose: 'food',
      keeps: true,
      // Sets the legs only when the same food is written again, as a tap on 'hay' does while 'hay'
      // is chosen. A change from 'hay' to 'fish' adds nothing.
      also: (now, was) => (now.food === was.food ? { legs: '4' } : {}),
      options: [
        { value: 'hay', text: () => 'Hay' },
        { value: 'fish', text: () => 'Fish' },
      ],
    },
  ],
}

/**
 * What is given replaces a field of the row as a whole: a test with its own `items` has none of
 * the shared ones.
 */
const show = async (more: Partial<Row<typeof start>> & Start<typeof start> = {}) => {
  const changeToNextStep = vi.fn()
  const Step = step({ ...row, start, ...more })
  const flow = { changeToNextStep, userData: {}, isPageLoading: false } as Partial<OnboardingProps> as OnboardingProps
  const screen = await renderInApp(<Step {...flow} />)
  const button = screen.getByRole('button', { name: 'Send' })
  return {
    screen,
    button,
    changeToNextStep,
    // Keeps the first argument of each call and drops the completed form behind it. So [] means
    // that nothing was sent, and [[answers]] that it was sent once.
    sent: () => changeToNextStep.mock.calls.map(([data]) => [data as unknown]),
  }
}

test('a fault holds the button back while its field is on show, and is told once the field was left', async () => {
  const { screen, button, sent } = await show()
  await expect.element(button).toBeEnabled()
  await screen.getByLabelText('I have a pet').click()
  await expect.element(button).toBeDisabled()
  await expect.element(screen.getByText('Required')).not.toBeInTheDocument()
  await screen.getByLabelText('Its name').click()
  // Moves the focus out of the name, and only that brings up its error.
  await screen.getByLabelText('Its legs').click()
  await expect.element(screen.getByText('Required')).toBeVisible()
  await screen.getByLabelText('Its name').fill('Rex')
  await button.click()
  expect(sent()).toEqual([[{ hasPet: true, name: 'Rex', food: 'hay', legs: undefined }]])
})

test('a button that is always open leads to the first fault and sends nothing', async () => {
  const { screen, button, sent } = await show({ ready: true })
  await screen.getByLabelText('I have a pet').click()
  await button.click()
  await expect.element(screen.getByText('Required')).toBeVisible()
  await expect.element(screen.getByLabelText('Its name')).toHaveFocus()
  expect(sent()).toEqual([])
})

test('a field refuses what it can’t hold, and a choice that stays still tells of the tap', async () => {
  const { screen, button, sent } = await show()
  await screen.getByLabelText('Its legs').fill('many')
  await expect.element(screen.getByLabelText('Its legs')).toHaveValue('')
  await screen.getByLabelText('Hay').click()
  await button.click()
  expect(sent()).toEqual([[{ ...start, legs: '4' }]])
})

test('a word that the keyboard composes is rewritten and cut once it ends', async () => {
  const { screen, button, sent } = await show({
    items: [{ input: 'name', text: () => 'Its state', entry: inCapitals(upTo(2)) }],
  })
  const input = screen.getByLabelText('Its state')
  await input.click()
  // Each call replaces the word being composed without ending the composition, so the field has to
  // show the raw 'ala', three letters in lower case, until the button is clicked.
  for (const text of ['a', 'al', 'ala'])
    await cdp().send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length })
  await expect.element(input).toHaveValue('ala')
  await button.click()
  // `upTo(2)` alone would answer 'ala' with the old text. The test wants the part that fits
  // instead, in capitals.
  await expect.element(input).toHaveValue('AL')
  expect(sent()).toEqual([[{ ...start, name: 'AL' }]])
})

test.each([
  { type: 'amount', right: ['500', '12,50'], wrong: ['$500', '-500', '1.250'] },
  { type: 'digits', right: ['0', '12', '1 200 '], wrong: ['-3', '1.5', '1e5', '0x10'] },
])('what is none of the $type is told', async ({ type, right, wrong }) => {
  // There is no `entry` here, so nothing rewrites the text and `type` alone decides what counts as
  // wrong.
  const { screen, button } = await show({ items: [{ input: 'name', type, text: () => 'Its price' }] })
  // The wrong texts come first, so the button has to open again after having been shut.
  for (const typed of [...wrong, ...right]) {
    await screen.getByLabelText('Its price').fill(typed)
    await (right.includes(typed) ? expect.element(button).toBeEnabled() : expect.element(button).toBeDisabled())
  }
})

test('an amount is sent with a point before its cents, also straight from its field', async () => {
  const { screen, button, sent } = await show({
    items: [{ input: 'name', type: 'amount', text: () => 'Its price', entry: formatDollars }],
  })
  // Types key by key, so `entry` meets each unfinished amount on the way, such as '1.' and '1.2',
  // which `fill` would skip.
  await userEvent.type(screen.getByLabelText('Its price'), '1.250,75')
  // No phone moves the focus here.
  ;(button.element() as HTMLElement).click()
  // Nothing is awaited after the click, so the step has to send within the click itself.
  expect(sent()).toEqual([[{ ...start, name: '$1,250.75' }]])
})

// A 0 goes only if it would stand in front or was there alone: '25' typed before a lone '0' gives
// '25', not '250'. Once the 1 of '10' is deleted, though, the 0 left over keeps its place, and a 2
// before it makes '20'.
test.each([
  { what: 'behind a 0', met: '0', keys: '{End}25', expected: '25' },
  { what: 'in front of a 0', met: '0', keys: '{Home}25', expected: '25' },
  { what: 'before the 0 of $0', met: '$0', keys: '{Home}{ArrowRight}25', expected: '$25', entry: formatDollars },
  { what: 'behind a 0 without its sign', met: '0', keys: '{End}2', expected: '$2', entry: formatDollars },
  { what: 'behind a 0 that was typed', met: '', keys: '05', expected: '5' },
  { what: 'as cents', met: '0', keys: '{End}.5', expected: '0.5' },
  { what: 'in place of the 1 of 10', met: '10', keys: '{Home}{Delete}2', expected: '20' },
  {
    what: 'in place of the 1 of $1,000',
    met: '$1,000',
    keys: '{Home}{ArrowRight}{Delete}2',
    expected: '$2,000',
    entry: formatDollars,
  },
  { what: 'over a selected 0', met: '0', keys: '{Home}{Shift>}{End}{/Shift}20', expected: '20' },
])('what is typed $what leaves no 0 in front', async ({ met, keys, expected, entry }) => {
  const { screen, button, sent } = await show({
    start: { ...start, name: met },
    items: [{ input: 'name', type: 'amount', text: () => 'Its price', entry }],
  })
  // The click may put the caret anywhere, so the keys begin with {Home} or {End}, except in the
  // empty field.
  await screen.getByLabelText('Its price').click()
  await userEvent.keyboard(keys)
  await button.click()
  expect(sent()).toEqual([[{ ...start, name: expected }]])
})

const pet = { toggle: 'hasPet', text: () => 'I have a pet' } as const
const name = { input: 'name', text: () => 'Its name', when: ({ hasPet }: typeof start) => hasPet } as const

test.each([
  { what: 'isn’t sent', item: name, typed: 'Rex', expected: '' },
  {
    what: 'is sent where the form wants it',
    item: { ...name, isSentHidden: true as const },
    typed: 'Rex',
    expected: 'Rex',
  },
  {
    what: 'isn’t sent if it is wrong, which nobody could mend',
    item: { ...name, isSentHidden: true as const, type: 'amount' },
    typed: 'Rex',
    expected: '',
  },
])('an answer that no longer shows $what', async ({ item, typed, expected }) => {
  // The toggle is switched on to type the name and off again to hide it. The hidden text must not
  // hold the button back, and where it isn't sent, the name from `start` goes out in its place.
  const { screen, button, sent } = await show({ items: [pet, item] })
  await screen.getByLabelText('I have a pet').click()
  await screen.getByLabelText('Its name').fill(typed)
  await screen.getByLabelText('I have a pet').click()
  await button.click()
  expect(sent()).toEqual([[{ ...start, name: expected }]])
})

test('blanks alone are no answer', async () => {
  const { screen } = await show({ items: [{ input: 'name', text: () => 'Its name' }] })
  const field = screen.getByLabelText('Its name')
  await field.fill('  ')
  await expect.element(field).toHaveValue('')
  await field.fill('Rex the Second')
  await expect.element(field).toHaveValue('Rex the Second')
})
