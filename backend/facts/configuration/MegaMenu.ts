/*
 * Builds the menu of each role, with its heading buttons, for the default and for single tenants.
 * One function makes the full menu minus the ids it is given; a second starts from the full menu
 * and replaces only the heading buttons of some roles. The tenants' entries are calls of these
 * two, so a new entry in the common menu reaches all of them unless it is left out by id.
 */
import type { MegaMenuConfig, MegaMenuNode } from '#/lib/records/menu.ts'
import { alike, type ConfigurationEntry } from './entry.ts'

/**
 * The same object stands in every menu that has a logout, so don't change it in place.
 */
const logout: MegaMenuNode = { id: 'logout', type: 'item' }

/** The menu of a tenant whose brand has no pictures for some of the entries, and so doesn't offer them. */
const menuWithout = (...left: string[]) => {
  // Compares whole ids: "availability" removes the heading button but leaves the menu's
  // "myEmployment_availability".
  const offered = (ids: string[]) => ids.filter((id) => !left.includes(id))
  // Prefixes come before filtering, so a menu entry must be left out by its full id, such as
  // "myInformation_documents". A group stays even if all its entries go.
  const group = (id: string, entries: string[]): MegaMenuNode => ({
    id,
    type: 'header',
    items: offered(entries.map((entry) => `${id}_${entry}`)).map((entry) => ({ id: entry })),
  })
  const help = group('helpAndSupport', ['contactUs', 'branches', 'faq', 'chat', 'showTips'])
  // For candidates, who get no chat; associates have it.
  const helpWithoutChat = group('helpAndSupport', ['contactUs', 'branches', 'faq', 'showTips'])
  // Shared by both kinds of associate; the linked one gets "dailypay" in addition.
  const work = ['assignments', 'jobs', 'eventRequest', 'recommendedJobs', 'jobAlerts', 'availability', 'sickLeavePay']
  // Only the associates' heading buttons pass through "offered"; those of guests and candidates
  // stay whatever is left out.
  const config: MegaMenuConfig = {
    guest: {
      headingButtons: ['jobSearch', 'createAccount'],
      menu: [group('helpAndSupport', ['contactUs', 'branches', 'showTips'])],
    },
    candidate: {
      headingButtons: ['jobSearch', 'updateProfile'],
      menu: [
        group('myEmployment', ['jobs', 'recommendedJobs', 'jobAlerts', 'myOnboardingDocuments']),
        group('myInformation', ['linkAccount', 'documents', 'accountSettings']),
        helpWithoutChat,
        logout,
      ],
    },
    associate: {
      headingButtons: offered(['jobSearch', 'updateProfile', 'availability', 'timesheets', 'availableForWork']),
      menu: [
        group('myEmployment', work),
        group('myInformation', ['documents', 'accountSettings', 'getPayStub']),
        help,
        logout,
      ],
    },
    linkedAssociate: {
      headingButtons: offered(['jobSearch', 'updateProfile', 'timesheets', 'myPayrollInfo', 'availableForWork']),
      menu: [
        group('myEmployment', [...work, 'dailypay']),
        group('myInformation', ['documents', 'accountSettings', 'getPayStub']),
        help,
        logout,
      ],
    },
  }
  return { config }
}

/** A menu whose tiles either all have a picture in the tenant's brand, or none; home has the others. */
const menuWithTiles = (tiles: Partial<Record<keyof MegaMenuConfig, string[]>>) => {
  // A fresh menu for each call, so the assignments below don't reach the default menu.
  const { config } = menuWithout()
  // Roles that aren't named keep their usual buttons: tenant 116 names no candidate, who keeps
  // "jobSearch" and "updateProfile".
  for (const [role, headingButtons] of Object.entries(tiles))
    config[role as keyof MegaMenuConfig]!.headingButtons = headingButtons
  return { config }
}

export const megaMenu: ConfigurationEntry = {
  feature: 'MegaMenu',
  ...menuWithout(),
  tenants: {
    ...alike(
      [99, 102, 116],
      menuWithTiles({
        associate: ['jobSearch', 'updateProfile', 'timesheets'],
        linkedAssociate: ['jobSearch', 'updateProfile', 'timesheets', 'myPayrollInfo'],
      }),
    ),
    ...alike(
      [106, 139, 196, 197],
      menuWithTiles({
        candidate: ['updateProfile'],
        associate: ['jobSearch', 'availability', 'availableForWork'],
        linkedAssociate: ['jobSearch', 'availability', 'availableForWork', 'myPayrollInfo'],
      }),
    ),
    101: menuWithout('availability', 'timesheets', 'myEmployment_eventRequest', 'myInformation_documents'),
    117: menuWithout(
      'myEmployment_eventRequest',
      'myEmployment_sickLeavePay',
      'myEmployment_dailypay',
      'myInformation_documents',
    ),
  },
}
