/** What sets one tenant apart from the others. A tenant without a theme or style sheet of its own shares the usual one. */
interface TenantRow {
  key: string
  id: number
  theme?: ThemeName
  styleSheet?: 1 | 2 | 3
  /** May be used in a desktop browser, with these entries of the desktop menu (all when none are named). */
  desktop?: { menuIds?: number[] }
}

export type ThemeName =
  | 'general'
  | 'halvexCA'
  | 'halvexUS'
  | 'borund'
  | 'quillMar'
  | 'wextonFray'
  | 'cremsor'
  | 'melVask'

export const tenantTable: TenantRow[] = [
  { key: 'demo', id: 89 },
  { key: 'general', id: 99, styleSheet: 1 },
  { key: 'halvex', id: 100, theme: 'halvexCA', styleSheet: 2 },
  { key: 'tid102', id: 102, styleSheet: 2 },
  { key: 'tid106', id: 106, styleSheet: 2, desktop: { menuIds: [1, 3, 4, 6] } },
  { key: 'tid109', id: 109 },
  { key: 'tid115', id: 115, styleSheet: 2 },
  { key: 'borund', id: 117, theme: 'borund', styleSheet: 2 },
  { key: 'quillmar', id: 121, theme: 'quillMar' },
  { key: 'wextonfray', id: 122, theme: 'wextonFray' },
  { key: 'cremsor', id: 123, theme: 'cremsor' },
  { key: 'melvask', id: 124, theme: 'melVask' },
  { key: 'tid134', id: 134, styleSheet: 2 },
  { key: 'tid135', id: 135, styleSheet: 2 },
  { key: 'tid139', id: 139, styleSheet: 2, desktop: { menuIds: [1, 2, 3, 4, 6] } },
  { key: 'tid196', id: 196, styleSheet: 2, desktop: {} },
  { key: 'tid197', id: 197, styleSheet: 2 },
  { key: 'halvexus', id: 101, theme: 'halvexUS', styleSheet: 3 },
  { key: 'poland', id: 116, desktop: {} },
  { key: 'spain', id: 174 },
  { key: 'switzerland', id: 137 },
  { key: 'genericSwitzerland', id: 94 },
]

export const findTenant = (id: number) => tenantTable.find((tenant) => tenant.id === id)

/** The tenant that new users of a brand's build meet. */
export const findTenantOfBrand = (brand: string) =>
  tenantTable.find(({ key }) => key === brand.charAt(0).toLowerCase() + brand.slice(1))

/** A tenant id held as text matches nothing and gets the general theme: callers convert it first. */
export const getThemeName = (id: number): ThemeName => findTenant(id)?.theme ?? 'general'

/** The tenants that may use the app in a desktop browser. */
export const webEnabledTenantIds = tenantTable.filter(({ desktop }) => desktop).map(({ id }) => id)

/** The desktop menu's items that the tenant shows. */
export const filterMenuItemsByTenant = <Item extends { id: number }>(id: number | null | undefined, items: Item[]) => {
  const kept = id ? findTenant(id)?.desktop?.menuIds : undefined
  return kept ? items.filter((item) => kept.includes(item.id)) : items
}
