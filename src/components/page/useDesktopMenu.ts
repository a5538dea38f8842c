/*
 * Builds the wide header's menu for the current tenant. Fixed rows become items with translated
 * texts, the first item gets the employment rows as its children, and the tenant's filter decides
 * last what is returned. The language and the tenant come from hooks, so the menu follows a change
 * of either.
 */
import { useTranslation } from 'react-i18next'
import { useAppSelector } from '#/store/store.ts'
import { filterMenuItemsByTenant } from '#/tenant/tenantTable.ts'

export interface DesktopMenuItem {
  id: number
  text: string
  navTo: string
  children?: DesktopMenuItem[]
}

/**
 * Three rows lead to '/', so only the id tells the logout entry from the others.
 */
export const logoutItemId = 6

/** The wide header's menu: id, text and path, with the entries of its first item. */
const rows: [id: number, text: string, navTo: string][] = [
  [1, 'megaMenu.myEmployment', '/'],
  [2, 'megaMenu.myInformation', '/account'],
  [3, 'megaMenu.helpAndSupport', '/contact-us'],
  [4, 'header.jobs', '/job/my-assignments'],
  [5, 'header.chat', '/'],
  [logoutItemId, 'megaMenu.logout', '/'],
]
const employmentRows: typeof rows = [
  [7, 'megaMenu.myEmployment_assignments', '/job/my-assignments'],
  [8, 'megaMenu.myEmployment_eventRequest', '/event-requests'],
]

export const useDesktopMenu = () => {
  const { t } = useTranslation('common')
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  const itemsOf = (table: typeof rows): DesktopMenuItem[] =>
    table.map(([id, text, navTo]) => ({ id, text: t(text), navTo }))
  // `first!` holds because `rows` is never empty; whichever row stands first gets the children.
  const [first, ...others] = itemsOf(rows)
  return filterMenuItemsByTenant(tenantId, [{ ...first!, children: itemsOf(employmentRows) }, ...others])
}
