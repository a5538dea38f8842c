/*
 * Renders pieces of the app with wordless controls once for each tenant of the table, and checks
 * that the expected labels are there and that no button or link lacks both text and a drawn shape.
 * The store is filled once beforehand with the features and the news slide, while the tenant
 * changes before each render.
 */
import { beforeAll, expect, test, vi } from 'vitest'
import { PageHeader } from '#/components/page/PageHeader.tsx'
import { SplashNewsCarousel } from '#/features/home/news/SplashNewsCarousel.tsx'
import { NotificationCard } from '#/features/home/notifications/NotificationCard.tsx'
import { AssignmentCard } from '#/features/home/page/AssignmentCard.tsx'
import { JobCard } from '#/features/jobs/list/JobCard.tsx'
import { ButtonKind } from '#/lib/enumerations.ts'
import { featureConfiguration } from '#/store/slices/featureConfiguration.ts'
import { news } from '#/store/slices/news.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { setStoredTenantId } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { tenantTable } from '#/tenant/tenantTable.ts'
import { renderInApp } from '../../tests/helpers/renderInApp.tsx'

/** The pictures come with the first paint, not with what moves them. */
vi.mock('#/components/icons/animation/player.ts', () => ({
  getPlayer: () => undefined,
  loadPlayer: () => Promise.resolve(undefined),
}))

const act = () => Promise.resolve()

const message = {
  id: 'n1',
  isRead: false,
  disabled: false,
  message: { title: 'Message', action: { actionType: ButtonKind.link, url: '/profile', actionText: 'follow' } },
}

/** Every piece of the app with controls that show no word and take their picture from the tenant's own. */
const pieces = (
  <>
    <PageHeader backBtn closeBtn favoriteIcon notificationIcon hasNotifications={false} />
    <PageHeader notificationIcon hasNotifications />
    <NotificationCard notification={message} onFollow={act} onClose={act} />
    <AssignmentCard assignment={{ id: 's1', job: { title: 'Welder' }, contactPhone: '555', directions: 'North' }} />
    <JobCard job={{ id: 'j1', title: 'Driver' }} isFavorite clickHandler={act} favClickHandler={act} />
    <JobCard job={{ id: 'j2', title: 'Baker' }} isFavorite={false} clickHandler={act} favClickHandler={act} />
    <SplashNewsCarousel />
  </>
)

/** What these controls are called for those who can't see them. */
const names = [
  'header.back',
  'aria-labels.close',
  'header.favoriteJobs',
  'header.notifications',
  'follow',
  'home.actions.call',
  'home.actions.checkIn',
  'home.actions.absence',
  'home.actions.directions',
  'favoriteJobs.a11y.favoriteIconOn Driver',
  'favoriteJobs.a11y.favoriteIconOff Baker',
]

/**
 * The four assignment actions answer to labels in the list above, 'checkIn' to
 * 'home.actions.checkIn' for example. A label added there may need its feature switched on here.
 */
const configs = {
  headerIcons: { favorite: { isEnabled: true }, notification: { isEnabled: true } },
  homeAssignments: { assignments: { homePage: { included: ['call', 'checkIn', 'absence', 'directions'] } } },
}

beforeAll(() => {
  // The key becomes a field of its own: headerIcons turns into a record with feature
  // 'headerIcons', its config and isEnabled true.
  const features = Object.entries(configs).map(([feature, config]) => ({ feature, config, isEnabled: true }))
  store.dispatch(featureConfiguration.actions.setFeatureConfigurations(features))
  const slide = { imageUrl: 'news', button: { secondary: 'Close' } }
  store.dispatch(news.actions.setNews({ name: 'news', news: [slide], newsTips: [] }))
})

const isDrawn = (shape: SVGGraphicsElement) => {
  const { width, height } = shape.getBoundingClientRect()
  const { fill, stroke } = getComputedStyle(shape)
  return width + height > 0 && [fill, stroke].some((colour) => !['none', 'rgba(0, 0, 0, 0)'].includes(colour))
}

/**
 * Text alone is enough. Otherwise one drawn path or rect will do; an icon made only of circles
 * would count as bare, so a new kind of shape has to join the selector.
 */
const isBare = (control: HTMLElement) =>
  !control.innerText.trim() && !Array.from(control.querySelectorAll<SVGGraphicsElement>('path, rect')).some(isDrawn)

test.each(tenantTable)('each control of $key has a picture or a word', async ({ key, id }) => {
  // Storage and store both get the tenant before anything is rendered, so that the pieces don't
  // start out with the one of the run before.
  setStoredTenantId(id)
  store.dispatch(tenant.actions.setTenant({ tenantId: id, tenantAlias: '', tenantName: key }))
  await renderInApp(pieces)
  const controls = Array.from(document.querySelectorAll<HTMLElement>('button, a'))
  // Further controls and another order are fine here, a missing label is not. The check after it
  // compares with an empty list instead of a count, so a failure shows the bare controls
  // themselves.
  expect(controls.map(({ ariaLabel }) => ariaLabel)).toEqual(expect.arrayContaining(names))
  expect(controls.filter(isBare)).toEqual([])
})
