/*
 * Renders PageLayout in a real browser and measures what the user would see: the room left for the
 * content, where header parts stand, which tabs the footer shows and where the controls lead.
 * Store and localStorage outlive a single test, so each one starts from the same tenant, features
 * and phone-sized window and then changes what it needs. The last groups count requests for
 * notifications and check the target of the back control.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { useLocation } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { RoleName } from '#/lib/records/role.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { setStoredRole } from '#/store/roles.ts'
import { auth, type Session } from '#/store/slices/auth.ts'
import { featureConfiguration } from '#/store/slices/featureConfiguration.ts'
import { notification } from '#/store/slices/notification.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { setStoredTenantId, writeJson } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

/**
 * Takes configs by feature name and switches each of them on.
 */
const configure = (configs: Record<string, object>) =>
  store.dispatch(
    featureConfiguration.actions.setFeatureConfigurations(
      Object.entries(configs).map(([feature, config]) => ({ feature, config, isEnabled: true })),
    ),
  )
const icons = { favorite: { isEnabled: true }, notification: { isEnabled: true } }
/**
 * The outer key names the feature, the inner one belongs to its config.
 */
const footerWith = (...included: string[]) => ({ footerPage: { footerPage: { included } } })

const phone = () => page.viewport(412, 839)
const wide = () => page.viewport(1280, 900)

beforeEach(async () => {
  localStorage.clear()
  setStoredTenantId(100)
  store.dispatch(tenant.actions.setTenant({ tenantId: 100, tenantAlias: '', tenantName: '' }))
  store.dispatch(tenant.actions.setAppConfig({ appConfig: { componentsVersion: 2 } }))
  configure({ headerIcons: icons, ...footerWith('home', 'jobs', 'chat') })
  await phone()
})

/**
 * In rem, taking a root font size of 16 px.
 */
const heightOf = (selector: string) => document.querySelector(selector)!.getBoundingClientRect().height / 16
const title: HeaderProps = { customScreenName: 'Profile', headerBackground: 'primary' }

// What is taken is header plus footer. The two logo rows differ by the footer, 10.375 - 6.125 =
// 4.25 rem; that leaves 10 rem for the high header and 6.125 for a low one.
test.each([
  { header: title, footer: true, taken: 14.25 },
  { header: { ...title, headerStatic: true }, footer: true, taken: 10.375 },
  { header: { logo: true }, footer: true, taken: 10.375 },
  { header: { logo: true }, footer: false, taken: 6.125 },
  { header: undefined, footer: false, taken: 0 },
])('beside $header and footer $footer the content keeps all but $taken rem', async ({ header, footer, taken }) => {
  await renderInApp(
    <PageLayout header={header} footer={footer}>
      <div style={{ height: 2000 }} />
    </PageLayout>,
  )
  // For the first row 839 / 16 = 52.4375, less 14.25, so main must be 38.1875 rem high.
  expect(heightOf('main')).toBeCloseTo(839 / 16 - taken, 2)
  // The 2000 px of content must scroll inside main and not stretch the document.
  expect(document.documentElement.scrollHeight).toBe(839)
})

test('a field in a low window has all of it: header and buttons scroll away with the content', async () => {
  await page.viewport(740, 180)
  const screen = await renderInApp(
    <PageLayout header={title} buttons={<button>Save</button>}>
      <input style={{ margin: '400px 0' }} />
    </PageLayout>,
  )
  const field = screen.getByRole('textbox').element()
  // The margins of 400 px leave room to scroll the field to the middle from either side.
  field.scrollIntoView({ block: 'center' })
  const { top, bottom } = field.getBoundingClientRect()
  // Points 50 px above and below the field must hit main; a header or button bar that stayed in
  // place would be hit instead.
  for (const y of [top - 50, bottom + 50]) expect(document.elementFromPoint(370, y)?.closest('main')).not.toBeNull()
})

test('the way back can be seen in a brand that has no pictures', async () => {
  setStoredTenantId(174)
  const screen = await renderInApp(<PageLayout header={{ ...title, backBtn: true }} />)
  const arrow = screen.getByRole('button').element().querySelector('svg')
  // An arrow that is in the document but has no width would still be found, so its size is
  // checked.
  expect(arrow?.getBoundingClientRect().width).toBeGreaterThan(10)
})

test('the header has one band on a phone and another on a wide screen, each with the way out', async () => {
  const header: HeaderProps = { ...title, backBtn: true, cancel: () => undefined, closeBtn: true, favoriteIcon: true }
  const screen = await renderInApp(<PageLayout header={header} />)
  // The back control may be a link or a button, depending on whether it has a path, so the label
  // singles it out.
  const back = screen.getByRole('link').or(screen.getByRole('button')).and(screen.getByLabelText('header.back'))
  // The heading is beside the control if it starts above the control's lower edge, and below it
  // otherwise.
  const isBeside = () => {
    const [first, second] = [back, screen.getByRole('heading')].map((one) => one.element().getBoundingClientRect())
    return second!.top < first!.bottom
  }
  // The header stays mounted, so the change of layout has to come from the resize itself.
  for (const resize of [phone, wide]) {
    await resize()
    // The new layout may come a moment after the resize, hence the repeated check.
    await vi.waitFor(() => expect(isBeside()).toBe(resize === wide))
    for (const name of ['cancel', 'aria-labels.close', 'header.favoriteJobs'])
      await expect.element(screen.getByRole('button', { name })).toBeVisible()
  }
})

test('the smallest phone has room for the longest logo and every icon', async () => {
  await page.viewport(320, 640)
  setStoredTenantId(122)
  const languages = [{ code: 'en-US', short: 'Eng', long: 'English' }]
  configure({ headerIcons: icons, Localization: { languages, selectorPlacement: ['/'] } })
  const screen = await renderInApp(<PageLayout header={{ logo: true, favoriteIcon: true, notificationIcon: true }} />)
  await expect.element(screen.getByText('Eng')).toBeVisible()
  const [logo, bell] = [document.querySelector('header svg')!, screen.getByLabelText('header.notifications').element()]
  // The first button in document order; the logo must end before it begins.
  const first = screen.getByRole('button').first().element()
  expect(logo.getBoundingClientRect().right).toBeLessThanOrEqual(first.getBoundingClientRect().left)
  expect(bell.getBoundingClientRect().right).toBeLessThanOrEqual(320)
})

test('a wide header leads by its menu, and signs out only after a question', async () => {
  await wide()
  const screen = await renderInApp(
    <>
      <PageLayout header={{ logo: true, desktopHeader: true }} />
      <Place />
    </>,
    { pathname: '/home' },
  )
  // The entry for event requests is reached by hovering over its parent.
  await screen.getByRole('link', { name: 'megaMenu.myEmployment' }).hover()
  await screen.getByRole('link', { name: 'megaMenu.myEmployment_eventRequest' }).click()
  await expect.element(screen.getByTestId('place')).toHaveTextContent('/event-requests')
  await screen.getByRole('link', { name: 'megaMenu.logout' }).click()
  await expect.element(screen.getByRole('dialog')).toBeVisible()
  // The path is unchanged, so the click on the logout entry opened the dialog without navigating.
  await expect.element(screen.getByTestId('place')).toHaveTextContent('/event-requests')
})

/** Tells where the app has gone, and with what. */
function Place() {
  const { pathname, state } = useLocation()
  // The state is appended as JSON, and a location without one gives null: /home then reads
  // /homenull.
  return <output data-testid="place">{pathname + JSON.stringify(state)}</output>
}

// Tabs appear in the app's own order, not the tenant's. Names without a tab draw nothing but still
// count for the width: five names with three known ones give tabs of 1/5 each.
test.each([
  { included: ['chat', 'home'], shown: 'footer.home footer.chat', share: 1 / 2 },
  { included: ['home', 'jobs', 'chat'], shown: 'footer.home footer.jobs footer.chat', share: 1 / 3 },
  { included: ['home', 'jobsMarketplace'], shown: 'footer.home', share: 1 / 2 },
  { included: ['home', 'jobs', 'chat', 'x', 'y'], shown: 'footer.home footer.jobs footer.chat', share: 1 / 5 },
  { included: [], shown: '', share: 0 },
])('the tabs of $included are $shown', async ({ included, shown, share }) => {
  configure(footerWith(...included))
  const screen = await renderInApp(<PageLayout footer />)
  const tabs = screen.getByRole('navigation').element()
  const cells = Array.from(tabs.children)
  expect(cells.map(({ textContent }) => textContent).join(' ')).toBe(shown)
  // clientWidth includes the padding, which the tabs can't use.
  const room = tabs.clientWidth - Number.parseFloat(getComputedStyle(tabs).paddingRight)
  // A precision of -1 allows a difference of less than 5 px.
  for (const cell of cells) expect(cell.clientWidth).toBeCloseTo(room * share, -1)
})

test('only the chat tab tells the way back, and only the exact path marks a tab', async () => {
  const screen = await renderInApp(
    <>
      <PageLayout footer />
      <Place />
    </>,
    { pathname: '/job/assignments' },
  )
  // The start path is the second one of the jobs tab, so that tab must be marked although it leads
  // to /job.
  const place = screen.getByTestId('place')
  const current = () => document.querySelector('[aria-current=page]')?.textContent
  expect(current()).toBe('footer.jobs')
  await screen.getByRole('button', { name: 'footer.chat' }).click()
  await expect.element(place).toHaveTextContent('/chat{"backPath":"/job/assignments"}')
  await screen.getByRole('button', { name: 'footer.home' }).click()
  await expect.element(place).toHaveTextContent('/homenull')
  expect(current()).toBe('footer.home')
})

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000)

// The limit lies at 10 minutes: after 9 nothing is asked, after 10 it is. In the last row the time
// is stored but the store holds no successful answer, so the 9 minutes don't count.
test.each([
  { who: 'a guest', role: undefined, asks: 0 },
  { who: 'a user', role: RoleName.Candidate, asks: 1 },
  { who: 'a user without the icon', role: RoleName.Candidate, notificationIcon: false, asks: 0 },
  { who: 'a user who asked 9 minutes ago', role: RoleName.Candidate, asked: 9, asks: 0 },
  { who: 'a user who asked 10 minutes ago', role: RoleName.Candidate, asked: 10, asks: 1 },
  { who: 'a user whose forerunner asked', role: RoleName.Candidate, asked: 9, holds: false, asks: 1 },
])('$who asks for notifications $asks times', async (visit) => {
  // Unless a row says otherwise, the store holds an answer exactly when an earlier request is
  // given.
  const { role, notificationIcon = true, asked, holds = Boolean(asked), asks } = visit
  // The store still has the status from the row before.
  store.dispatch(notification.actions.resetNotificationState())
  const session = { user: { id: 'u1' }, token: { tenantId: 100 }, userProfile: {} } as unknown as Session
  store.dispatch(auth.actions.auth(role && session))
  if (role) setStoredRole(role)
  if (asked) writeJson('notificationCooldown', minutesAgo(asked))
  // Serves twice: as the earlier answer, and as the effect of the mocked request, which thus
  // leaves the store as a successful one would.
  const succeed = async () =>
    store.dispatch(notification.actions.setStatus({ name: 'fetchNotificationStatus', value: RequestStatus.success }))
  if (holds) await succeed()
  const fetch = vi.spyOn(apiService, 'fetchUserNotifications').mockImplementation(succeed as never)
  const header = <PageLayout header={{ notificationIcon }} />
  const first = await renderInApp(header)
  // Mounting the header a second time must not add a request, so a user who may ask is still
  // counted once.
  await first.unmount()
  await renderInApp(header)
  expect(fetch).toHaveBeenCalledTimes(asks)
  fetch.mockRestore()
})

// A path in back wins over backPath, while history.goBack gives way to backPath. With neither path
// there is no href.
test.each([
  { header: { back: 'history.goBack', backPath: '/account' }, leadsTo: '/account' },
  { header: { back: '/profile', backPath: '/account' }, leadsTo: '/profile' },
  { header: { back: 'history.goBack' }, leadsTo: undefined },
])('the back control of $header leads to $leadsTo', async ({ header, leadsTo }) => {
  await renderInApp(<PageLayout header={{ backBtn: true, ...header }} />)
  const back = document.getElementById(PageLocators.commonLocators.aBackButton)
  // getAttribute gives null for a missing href, where the table has undefined.
  expect(back?.getAttribute('href') ?? undefined).toBe(leadsTo)
})
