/*
 * Checks which tenant a start of the app resolves to, given the build's settings, the stored
 * values and the route, and which theme name a tenant id leads to. The environment and storage are
 * stubbed once, before the modules under test load; each case then fills the emptied storage with
 * its own values.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { stubStorage } from '../../tests/helpers/storage.ts'

vi.stubEnv('ENV_BRAND', 'Halvex')
vi.stubEnv('TENANT_ALIASES', '{"halvex":"alias of 100","borund":"alias of 117"}')
const stored = stubStorage()
/**
 * Imported dynamically because static imports are hoisted above the stubs, and whatever the
 * modules read while loading would miss them.
 */
const { resolveTenant } = await import('#/tenant/resolvedTenant.ts')
const { getThemeName } = await import('#/tenant/tenantTable.ts')

beforeEach(() => stored.clear())

const ofBuild = { tenantId: 100, tenantAlias: 'alias of 100', tenantName: 'halvex', isDefault: true }

// A stored selectedTenantId counts as a choice, an empty one does not. A choice beats the link:
// with '100' chosen, tenantId=117 in the route still gives 100. isDefault is false even for a
// chosen 100.
it.each([
  { start: 'the first start', storage: {}, expected: ofBuild },
  {
    start: 'a later start without a choice',
    storage: { tenantId: '100', tenantAlias: 'alias of 100', selectedTenantId: '' },
    expected: ofBuild,
  },
  {
    start: 'a chosen tenant',
    storage: { tenantId: '117', selectedTenantId: '117' },
    expected: { tenantId: 117, tenantAlias: 'alias of 117', tenantName: 'borund', isDefault: false },
  },
  {
    start: "the build's own tenant, chosen",
    storage: { tenantId: '100', selectedTenantId: '100' },
    expected: { ...ofBuild, isDefault: false },
  },
  {
    start: 'a chosen tenant that this build does not know',
    storage: { tenantId: '500', tenantAlias: 'from the backend', selectedTenantId: '500' },
    expected: { tenantId: 500, tenantAlias: 'from the backend', tenantName: '', isDefault: false },
  },
  {
    start: 'a mail’s link, where none was chosen',
    storage: { tenantId: '100', selectedTenantId: '' },
    route: '#/password/reset?tenantId=117&code=a==',
    expected: { tenantId: 117, tenantAlias: 'alias of 117', tenantName: 'borund', isDefault: false },
  },
  {
    start: 'a mail’s link, where another one was chosen',
    storage: { tenantId: '100', selectedTenantId: '100' },
    route: '#/password/reset?tenantId=117&code=a==',
    expected: { ...ofBuild, isDefault: false },
  },
  { start: 'a link that names none of the tenants', storage: {}, route: '#/?tenantId=117/user', expected: ofBuild },
])('resolves the tenant of $start', ({ storage, route = '#/', expected }) => {
  // Only the keys that a case names are present, since the storage was cleared before it.
  for (const [key, value] of Object.entries(storage)) stored.set(key, value)
  expect(resolveTenant(route)).toEqual(expected)
})

it('gives a tenant without a brand of its own the general one', () => {
  // The results follow the order of the ids: 94 and 500 are the two that fall back to 'general'.
  expect([100, 101, 122, 94, 500].map(getThemeName)).toEqual([
    'halvexCA',
    'halvexUS',
    'wextonFray',
    'general',
    'general',
  ])
})
