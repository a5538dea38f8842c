/*
 * Checks which certificate fields come out, and with what values, when a state's code goes through
 * stateFormOf and then claimsOf with a filing status.
 */
import { expect, test } from 'vitest'
import { claimsOf, type FilingStatus, stateFormOf } from '#/onboarding/tax/stateForms.ts'

/**
 * Fields that don't apply are listed too: '' where the field holds texts, false where it is a
 * flag. RI has a form without claims and TX has no form here, and both must give an empty object.
 */
const cases: [state: string, status: FilingStatus, claims: object][] = [
  ['NY', 'marriedFilingSeparately', { claim1: '', claim2: '', claim3: 'MS' }],
  ['AL', 'noPersonalExemption', { claim1: '0', claim2: '', claim3: '' }],
  ['NC', 'marriedFilingSeparately', { claim1: 'MS', claim2: '', claim3: '' }],
  [
    'AR',
    'headOfHousehold',
    {
      claim1: '',
      claim2: '',
      claim3: 'H',
      numberOfExemptionsAR1: '',
      numberOfExemptionsAR2: '',
      numberOfExemptionsAR3: '2',
    },
  ],
  ['WV', 'marriedFilingSeparately', { claim1: '', claim2: '1' }],
  ['ME', 'headOfHousehold', { maritalStatusME: 'single' }],
  ['VT', 'headOfHousehold', { maritalStatusVT: 'married_higher_rate' }],
  ['DC', 'headOfHousehold', { claim1: false, claim2: false, claim3: false, claim4: true }],
  ['IA', 'single', { claim1: true, claim2: false }],
  [
    'CO',
    'marriedFilingSeparately',
    { singleOrMarriedW4: true, marriedFilingJointlyW4: false, headOfHouseholdW4: false },
  ],
  ['RI', 'single', {}],
  ['TX', 'single', {}],
]

test.each(cases)('%s, %s', (state, status, claims) => {
  expect(claimsOf(stateFormOf({ onboardingParameters: { state } }), status)).toEqual(claims)
})
