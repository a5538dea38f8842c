/*
 * Draws FormField by itself, without a form engine, and checks in a browser what its input types
 * show and report. Values come in as props and leave through callbacks; where a test needs a value
 * to last, it holds the state itself. The checks go by role and accessible name where they can,
 * and by class or computed style where only the looks matter.
 */
import type { Dayjs } from 'dayjs'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { FormField } from '#/components/forms/FormField.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

// A value of false wins over `checked: true`, so only undefined may fall back to the settings; a
// test for truthiness would break the first case.
test.each([
  { value: false, checked: true, isOn: false },
  { value: undefined, checked: true, isOn: true },
  { value: true, checked: false, isOn: true },
])('a switch follows its value, then its settings: %o', async ({ value, checked, isOn }) => {
  const screen = await renderInApp(
    <FormField inputType="switch" label="On" value={value} switchProps={{ checked }} onChange={() => undefined} />,
  )
  const input = screen.getByRole('switch')
  await (isOn ? expect.element(input).toBeChecked() : expect.element(input).not.toBeChecked())
})

test('a switch is heard without the word in its track', async () => {
  const switchProps = { switchOnLabel: 'Yes', switchOffLabel: 'No' }
  const screen = await renderInApp(<FormField inputType="switch" label="Text messages" switchProps={switchProps} />)
  // `exact` matters: with the word of the track in it, the name would be longer than the label and
  // not match.
  await expect.element(screen.getByRole('switch', { name: 'Text messages', exact: true })).toBeInTheDocument()
})

test('a tag is taken away without opening the picker', async () => {
  const onContainerClick = vi.fn()
  const tagList = [{ id: 1, name: 'Logistics' }]
  const screen = await renderInApp(
    <FormField inputType="multiSelect" label="Industries" tagList={tagList} onContainerClick={onContainerClick} />,
  )
  await screen.getByText('Logistics').click()
  // A click on the tag itself hands over the list as it is, to open the picker. The cross hands
  // over the list without the tag, and true.
  expect(onContainerClick).toHaveBeenLastCalledWith(tagList)
  await screen.getByRole('button', { name: 'delete Logistics' }).click()
  expect(onContainerClick).toHaveBeenLastCalledWith([], true)
  // Two clicks, two calls: the one on the cross must not also count as a click on the container
  // around it.
  expect(onContainerClick).toHaveBeenCalledTimes(2)
})

test('a date is none until it is whole and within its limits', async () => {
  const report = vi.fn()
  function Birth() {
    const [date, setDate] = useState<unknown>(null)
    const change = (picked: unknown, text: unknown) => {
      setDate(picked)
      // Lets null through as it is and formats only a real date.
      report(picked && (picked as Dayjs).format('YYYY-MM-DD'), text)
    }
    return (
      <FormField
        inputType="date"
        label="Birth"
        className="light-refresh"
        value={date}
        onChange={change}
        datePickerOptions={{ format: 'DD/MM/YYYY', maxDate: '2020-12-31' }}
      />
    )
  }
  const screen = await renderInApp(<Birth />)
  const field = screen.getByRole('group', { name: 'Birth' })
  await screen.getByRole('spinbutton').first().click()
  await userEvent.keyboard('3112')
  // Day and month without a year report nothing at all, not even null.
  expect(report).not.toHaveBeenCalled()
  await userEvent.keyboard('2019')
  await vi.waitFor(() => expect(report).toHaveBeenLastCalledWith('2019-12-31', '31/12/2019'))
  // The focus is still in the year, so this replaces 2019. The date now lies past the limit: null
  // is reported, but the field keeps showing what was typed.
  await userEvent.keyboard('2021')
  await vi.waitFor(() => expect(report).toHaveBeenLastCalledWith(null, ''))
  await expect.element(field).toHaveTextContent('31/12/2021')
  expect(field.element().closest('.light-refresh-date-time')).not.toBeNull()
})

test('a week begins on Monday, whatever the language says', async () => {
  const datePickerOptions = { showDaysOutsideCurrentMonth: true }
  const screen = await renderInApp(
    <FormField inputType="date" label="Start" value="2026-08-05" datePickerOptions={datePickerOptions} />,
  )
  await screen.getByRole('button').click()
  await expect.element(screen.getByRole('columnheader').first()).toHaveAccessibleName('Monday')
  // 1 August 2026 is a Saturday, so a week from Monday begins with 27 to 31 July and then the 1st.
  // The digits are the day numbers read without spaces.
  await expect.element(screen.getByRole('rowgroup')).toHaveTextContent(/^27282930311/)
})

test.each([
  { inputType: 'text', role: 'textbox' as const },
  { inputType: 'date', role: 'group' as const },
])("the frame of a focused $inputType field doesn't take the brand's colour", async ({ inputType, role }) => {
  const screen = await renderInApp(<FormField inputType={inputType} label="Start" variant="outlined" />)
  await screen.getByRole(role, { name: 'Start' }).click()
  const frame = screen.container.querySelector('.Mui-focused fieldset')!
  // The colour may change in a transition, so it is read again until it has arrived.
  await vi.waitFor(() => expect(getComputedStyle(frame).borderColor).toBe('rgba(0, 0, 0, 0.87)'))
})

test('a password that is shown stays as it was typed', async () => {
  const screen = await renderInApp(<FormField name="password" label="Password" inputType="password" />)
  await screen.getByRole('button').click()
  const input = screen.getByLabelText('Password').first()
  // As plain text the input is open to the browser's spelling help and corrections, which could
  // alter a password; both have to be off.
  await expect.element(input).toHaveAttribute('type', 'text')
  await expect.element(input).toHaveAttribute('spellcheck', 'false')
  await expect.element(input).toHaveAttribute('autocorrect', 'off')
})
