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

const associate = ['timeSheets', 'availability', 'jobSearch', 'userProfile', 'availableForWork']

export const homeAssignments: ConfigurationEntry = {
  feature: 'homeAssignments',
  ...home(['jobSearch', 'createAccount']),
  roles: {
    candidate: home(['jobSearch', 'userProfile', 'linkPayroll']),
    associate: home(associate),
    linkedAssociate: home([...associate, 'myPayrollInfo']),
  },
}
