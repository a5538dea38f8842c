/*
 * Chooses the tiles of the home screen by role and, for some tenants, by role within the tenant.
 * One helper wraps each list of tiles in the same surrounding settings, so the variants differ in
 * `jobProfile` alone.
 */
import { alike, type ConfigurationEntry } from './entry.ts'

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
/**
 * Five tiles, with the two for hours and availability ahead of the three that tenant 101 keeps.
 */
const associate = ['timeSheets', 'availability', ...everyAssociate]

/** Either all tiles have a picture in the tenant's brand, or none: the menu has the others. */
const associates = (...tiles: string[]) => ({ associate: home(tiles), linkedAssociate: home(tiles) })

/**
 * Each tenant id stands in one group only, so the order of the spreads doesn't matter. Were an id
 * in two groups, the later would replace the earlier whole, roles included.
 */
export const homeAssignments: ConfigurationEntry = {
  feature: 'homeAssignments',
  ...home(['jobSearch', 'createAccount']),
  roles: {
    candidate: home(['jobSearch', 'userProfile', 'linkPayroll']),
    associate: home(associate),
    linkedAssociate: home([...associate, 'myPayrollInfo']),
  },
  tenants: {
    99: { roles: associates('availability', 'availableForWork') },
    ...alike([102, 116], { roles: associates('timeSheets', 'jobSearch', 'userProfile') }),
    ...alike([106, 139, 196, 197], {
      roles: { candidate: home(['jobSearch', 'linkPayroll']), ...associates('timeSheets', 'userProfile') },
    }),
    // Its brand has no pictures for the other tiles.
    101: { roles: { associate: home(everyAssociate), linkedAssociate: home([...everyAssociate, 'myPayrollInfo']) } },
  },
}
