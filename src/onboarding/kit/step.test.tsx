import { expect, test, vi } from 'vitest'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import type { Row } from '#/onboarding/kit/row.ts'
import { step } from '#/onboarding/kit/step.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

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
      when: ({ hasPet }) => hasPet,
      error: ({ name }) => !name && 'validation:mixed.required',
    },
    { input: 'legs', text: () => 'Its legs', entry: (typed, old) => (/^\d?$/.test(typed) ? typed : old) },
    {
      choose: 'food',
      keeps: true,
      also: (now, was) => (now.food === was.food ? { legs: '4' } : {}),
      options: [
        { value: 'hay', text: () => 'Hay' },
        { value: 'fish', text: () => 'Fish' },
      ],
    },
  ],
}

const show = async (more: Partial<Row<typeof start>> = {}) => {
  const changeToNextStep = vi.fn()
  const Step = step({ ...row, ...more, start })
  const flow = { changeToNextStep, userData: {}, isPageLoading: false } as Partial<OnboardingProps> as OnboardingProps
  const screen = await renderInApp(<Step {...flow} />)
  const button = screen.getByRole('button', { name: 'Send' })
  return { screen, button, changeToNextStep, sent: () => changeToNextStep.mock.calls }
}

test('a fault holds the button back while its field is on show, and is told once the field was left', async () => {
  const { screen, button, sent } = await show()
  await expect.element(button).toBeEnabled()
  await screen.getByLabelText('I have a pet').click()
  await expect.element(button).toBeDisabled()
  await expect.element(screen.getByText('Required')).not.toBeInTheDocument()
  await screen.getByLabelText('Its name').click()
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

test('what is no amount is told and never sent, not even once its field is hidden', async () => {
  const { screen, button, sent } = await show({
    items: [
      { toggle: 'hasPet', text: () => 'I have a pet' },
      { input: 'name', type: 'amount', text: () => 'Its price', when: ({ hasPet }) => hasPet },
    ],
  })
  await screen.getByLabelText('I have a pet').click()
  await screen.getByLabelText('Its price').fill('500')
  await expect.element(button).toBeEnabled()
  for (const typed of ['$500', '-500']) {
    await screen.getByLabelText('Its price').fill(typed)
    await expect.element(button).toBeDisabled()
  }
  await screen.getByLabelText('I have a pet').click()
  await button.click()
  expect(sent()).toEqual([[{ ...start, name: '' }]])
})
