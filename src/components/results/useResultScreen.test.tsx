/*
 * Sends a real form through useResultScreen and follows what the user sees: the page hidden behind
 * the result, its return after a failure, and where a success leads. Page joins the hook to the
 * form, and open() fills in and sends it, so each test begins with a submission under way. The
 * times add up from 100 ms of validation, 2000 until the result and 3000 until its callback.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Route, Routes, useNavigate } from 'react-router'
import { object } from 'yup'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { type ResultOptions, useResultScreen } from '#/components/results/useResultScreen.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

// The fake clock also runs along with real time, so the slow rules can finish while a test merely
// waits for an element.
beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true }))
afterEach(() => void vi.useRealTimers())

/** On a slow phone the rules take so long that the closed button has lost the focus before the form is sent. */
const slowRules = object().test(() => new Promise<boolean>((resolve) => setTimeout(() => resolve(true), 100)))

const fields = [{ name: 'name', label: 'Name', validationType: 'string' as const, validations: [] }]

/**
 * Takes save as a function, so the request is made on submission and a rejection has its handler
 * at once. The Leave button stands outside show() and stays usable while the result hides the
 * form.
 */
function Page({ save, next }: { save: () => Promise<unknown>; next?: ResultOptions['next'] }) {
  const { start, show } = useResultScreen()
  const navigate = useNavigate()
  return (
    <>
      {show(
        <FormBuilder
          fields={fields}
          formValidationSchema={slowRules}
          initialValues={{ name: '' }}
          onSubmit={() => start(save(), { title: 'Saving', successText: 'Saved', errorText: 'Failed', next })}
          submitButton={{ buttonText: 'Save' }}
        />,
      )}
      <button onClick={() => void navigate('/elsewhere')}>Leave</button>
    </>
  )
}

const open = async (save: () => Promise<unknown>, next?: ResultOptions['next']) => {
  const screen = await renderInApp(
    <Routes>
      <Route path="/" element={<Page save={save} next={next} />} />
      <Route path="/list" element="The list" />
      <Route path="*" element="Elsewhere" />
    </Routes>,
  )
  await screen.getByLabelText('Name').fill('Ada')
  await screen.getByRole('button', { name: 'Save' }).click()
  return screen
}

test('a failure brings the page back as it was left, with the focus on the button that was pressed', async () => {
  const screen = await open(() => Promise.reject(new Error()))
  // The field is hidden, not removed, which is why its value can still be there later.
  await expect.element(screen.getByLabelText('Name')).not.toBeVisible()
  await vi.advanceTimersByTimeAsync(2100)
  await expect.element(screen.getByText('Failed')).toBeVisible()
  await vi.advanceTimersByTimeAsync(3000)
  await expect.element(screen.getByLabelText('Name')).toHaveValue('Ada')
  await expect.element(screen.getByRole('button', { name: 'Save' })).toHaveFocus()
})

// Without next the result stays, 'page' uncovers the form again, and a path leads away. The exact
// match below keeps 'Save' from finding 'Saved'.
test.each([
  { next: undefined, shown: 'Saved' },
  { next: 'page', shown: 'Save' },
  { next: { path: '/list' }, shown: 'The list' },
] as const)('after a success with $next', async ({ next, shown }) => {
  const screen = await open(() => Promise.resolve(), next)
  // The whole way takes 100 + 2000 + 3000 = 5100 ms.
  await vi.advanceTimersByTimeAsync(5200)
  await expect.element(screen.getByText(shown, { exact: true })).toBeVisible()
})

test('whoever has gone elsewhere stays there', async () => {
  const screen = await open(() => Promise.resolve(), { path: '/list' })
  await screen.getByRole('button', { name: 'Leave' }).click()
  await vi.advanceTimersByTimeAsync(5200)
  await expect.element(screen.getByText('Elsewhere')).toBeVisible()
})
