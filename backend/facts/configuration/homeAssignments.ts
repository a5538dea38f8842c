import type { ConfigurationEntry } from './entry.ts'

const home = (tiles: string[]) => ({
  config: {
    assignments: {
      jobProfile: { included: tiles },
      homePage: { included: ['call', 'directions', 'absence', 'checkIn', 'readyToWorkCard'] },
      showNextCheckInOut: true,
      showEndDate: true,
      disableAssignmentsCard: false,
      myPayrollInfo: {},
    },
  },
})

const everyAssociate = ['jobSearch', 'userProfile', 'availableForWork']
const associate = ['timeSheets', 'availability', ...everyAssociate]

export const homeAssignments: ConfigurationEntry = {
  feature: 'homeAssignments',
  ...home(['jobSearch', 'createAccount']),
  roles: {
    candidate: home(['jobSearch', 'userProfile', 'linkPayroll']),
    associate: home(associate),
    linkedAssociate: home([...associate, 'myPayrollInfo']),
  },
  tenants: {
    // Its brand has no pictures for the other tiles.
    101: { roles: { associate: home(everyAssociate), linkedAssociate: home([...everyAssociate, 'myPayrollInfo']) } },
  },
}
