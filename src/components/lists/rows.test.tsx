/*
 * Renders rows and cards inside the app's surroundings and taps them, to pin down which part
 * reacts to a tap, when an arrow shows and what a link hands to the router.
 */
import { useLocation } from 'react-router'
import { expect, test, vi } from 'vitest'
import { DetailsCard } from '#/components/lists/DetailsCard.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

test('a tap anywhere on a card runs its handler once', async () => {
  const open = vi.fn()
  const screen = await renderInApp(
    <DetailsCard
      primary={{ subtitle: 'Forklift operator', text: 'Ghent', onClickHandler: open }}
      secondary={{ left: 'Since March' }}
    />,
  )
  // Three taps on three texts must make three calls: a handler that sat both on a text and on the
  // card around it would run twice for one tap and raise the count.
  for (const text of ['Forklift operator', 'Ghent', 'Since March']) await screen.getByText(text).click()
  expect(open).toHaveBeenCalledTimes(3)
})

test("a file opens by its icon, and its action acts on it; the row's body does neither", async () => {
  const [open, remove] = [vi.fn(), vi.fn()]
  const screen = await renderInApp(
    <NavigationListRow
      subtitle="cv.pdf"
      fileButton={<button onClick={open}>Open</button>}
      fileAction={{ fileActionText: 'Delete', fileActionHandler: remove }}
    />,
  )
  await screen.getByText('cv.pdf').click()
  // The counts stand in the order open, remove and add up over the test, so the last pair, 1 and
  // 1, also proves that Delete didn't open the file again.
  expect([open, remove].map(({ mock }) => mock.calls.length)).toEqual([0, 0])
  await screen.getByRole('button', { name: 'Open' }).click()
  expect([open, remove].map(({ mock }) => mock.calls.length)).toEqual([1, 0])
  await screen.getByRole('button', { name: 'Delete' }).click()
  expect([open, remove].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
})

/**
 * Writes the router's location into the page as JSON, where a test can find it as text.
 */
const Place = () => JSON.stringify([useLocation().pathname, useLocation().state])

test('only a row that does something has an arrow', async () => {
  const screen = await renderInApp(
    <>
      <NavigationListRow subtitle="Open" to="/jobs" />
      <NavigationListRow subtitle="Read" />
    </>,
  )
  expect(screen.getByRole('link').element().querySelectorAll('svg')).toHaveLength(1)
  // One arrow inside the link and still one in the whole container leave none for the row without
  // `to`.
  expect(screen.container.querySelectorAll('svg')).toHaveLength(1)
})

test.each([
  { name: 'row', link: <NavigationListRow subtitle="Open" to="/jobs" state={{ backPath: '/home' }} /> },
  { name: 'card', link: <RecordCard title="Open" to="/jobs" state={{ backPath: '/home' }} left="01 Mar" /> },
])('a $name that leads somewhere carries its navigation state', async ({ link }) => {
  const screen = await renderInApp(
    <>
      {link}
      <Place />
    </>,
  )
  await screen.getByText('Open').click()
  // Path and state are matched in one text, and the check retries until the navigation has been
  // rendered.
  await expect.element(screen.getByText('["/jobs",{"backPath":"/home"}]')).toBeVisible()
})
