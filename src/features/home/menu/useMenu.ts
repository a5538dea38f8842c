/*
 * Settles which of four roles the user has, takes that role's part of the configured mega menu
 * from the store, and returns its tiles and nodes. Both lists go through the same test by id, so
 * an entry is judged alike as a tile, a node or an item below a header.
 */
import { useAvailableForWork } from '#/features/home/useAvailableForWork.ts'
import { findDestination } from '#/features/home/destinations.ts'
import { useSickLeaveUrl } from '#/features/home/menu/useSickLeaveUrl.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { MegaMenuNode } from '#/lib/records/menu.ts'
import { RoleId } from '#/lib/records/role.ts'
import { useAppSelector } from '#/store/store.ts'

/** The user's menu as the tenant has configured it, without what has nothing to offer now or isn't known to the app. */
export const useMenu = () => {
  const { user, userId, userProfile } = useAppSelector((state) => state.auth)
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  const config = useAppSelector((state) => state.featureConfiguration.megaMenu)
  const isAvailable = useAvailableForWork()
  const sickLeaveUrl = useSickLeaveUrl()

  // A missing userId makes a guest. A signed-in user with another role id, or whose user record is
  // absent, falls through to 'candidate'.
  const role = !userId
    ? 'guest'
    : user?.roleId === RoleId.Associate
      ? 'associate'
      : user?.roleId === RoleId.LinkedAssociate
        ? 'linkedAssociate'
        : 'candidate'
  const { headingButtons = [], menu = [] } = config?.[role] ?? {}

  const hasOnboardingDocuments = userProfile?.documents?.some(
    (document) => document.tenantId === tenantId && document.type === UserDocumentType.onboarding,
  )
  const isShown = (id: string) => {
    if (id === 'availableForWork') return isAvailable
    if (id === 'myEmployment_sickLeavePay') return Boolean(sickLeaveUrl)
    // Until the profile is there the entry stays; after that it needs an onboarding document of
    // this very tenant.
    if (id === 'myEmployment_myOnboardingDocuments') return !userProfile || hasOnboardingDocuments
    return id === 'logout' || Boolean(findDestination(id))
  }
  const shownOf = (node: MegaMenuNode): MegaMenuNode[] => {
    if (node.type === 'item') return isShown(node.id) ? [node] : []
    const items = node.items?.filter(({ id }) => isShown(id))
    // A header stands or falls with its items, not with its own id: of items a and b with b alone
    // shown, a copy holding b comes back. The copy leaves the configuration in the store
    // unchanged.
    return node.type === 'header' && items?.length ? [{ ...node, items }] : []
  }

  return { role, tiles: headingButtons.filter(isShown), nodes: menu.flatMap(shownOf) }
}
