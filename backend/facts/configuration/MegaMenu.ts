import type { MegaMenuConfig, MegaMenuNode } from '#/lib/records/menu.ts'
import type { ConfigurationEntry } from './entry.ts'

const group = (id: string, entries: string[]): MegaMenuNode => ({
  id,
  type: 'header',
  items: entries.map((entry) => ({ id: `${id}_${entry}` })),
})

const help = group('helpAndSupport', ['contactUs', 'branches', 'faq', 'chat', 'showTips'])
const logout: MegaMenuNode = { id: 'logout', type: 'item' }

const work = ['assignments', 'jobs', 'eventRequest', 'recommendedJobs', 'jobAlerts', 'availability', 'sickLeavePay']

export const megaMenu: ConfigurationEntry = {
  feature: 'MegaMenu',
  config: {
    guest: {
      headingButtons: ['jobSearch', 'createAccount'],
      menu: [group('helpAndSupport', ['contactUs', 'branches', 'showTips'])],
    },
    candidate: {
      headingButtons: ['jobSearch', 'updateProfile'],
      menu: [
        group('myEmployment', ['jobs', 'recommendedJobs', 'jobAlerts']),
        group('myInformation', ['linkAccount', 'documents', 'accountSettings']),
        help,
        logout,
      ],
    },
    associate: {
      headingButtons: ['jobSearch', 'updateProfile', 'availability', 'timesheets', 'availableForWork'],
      menu: [
        group('myEmployment', [...work, 'myOnboardingDocuments']),
        group('myInformation', ['documents', 'accountSettings', 'getPayStub']),
        help,
        logout,
      ],
    },
    linkedAssociate: {
      headingButtons: ['jobSearch', 'updateProfile', 'timesheets', 'myPayrollInfo', 'availableForWork'],
      menu: [
        group('myEmployment', [...work, 'dailypay', 'myOnboardingDocuments']),
        group('myInformation', ['documents', 'accountSettings', 'getPayStub']),
        help,
        logout,
      ],
    },
  } satisfies MegaMenuConfig,
}
