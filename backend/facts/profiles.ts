import type { UserProfile } from '#/lib/records/user.ts'
import { branches } from './branches.ts'
import { industries } from './places.ts'

/** What people have told of themselves beside their names, by their id. */
export const profileDetails: Partial<Record<string, Partial<UserProfile>>> = {
  u1: {
    countryId: 'c1',
    callingCodeCountryId: 'c1',
    phone: '4165550142',
    postCode: 'M5V2T6',
    street: '14 Portland Street',
    location: 'Toronto',
    idealJob: 'Warehouse supervisor',
    gender: 'female',
    dateOfBirth: '1994-05-17T00:00:00.000Z',
    branch: branches[0],
    industries: industries.slice(9, 11),
  },
  // Without a post code the profile isn't complete.
  u2: { countryId: 'c1', callingCodeCountryId: 'c1', phone: '5145550177', branch: null, industries: [] },
}
