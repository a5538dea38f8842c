// The build's stand-in backend reads this, too, before the short paths are known.
import { numbered, type ValueOf } from '../constantTable.ts'

/** The role of the current user as it is stored. */
export const RoleName = {
  Associate: 'associate',
  Candidate: 'candidate',
  Guest: 'guest',
  Admin: 'admin',
  Common: 'common',
  LinkedAssociate: 'linkedAssociate',
} as const
export type RoleName = ValueOf<typeof RoleName>

/** The backend's number of each role. */
export const RoleId = numbered({ Admin: 1, Associate: 2, Candidate: 3, Guest: 4, Common: 5, LinkedAssociate: 6 })
export type RoleId = ValueOf<typeof RoleId>
