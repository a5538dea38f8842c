import type { Context } from '#/onboarding/kit/row.ts'

/** The values that the backend stores for an answer. */
export type FilingStatus =
  | 'noPersonalExemption'
  | 'single'
  | 'marriedFilingJointly'
  | 'marriedFilingSeparately'
  | 'headOfHousehold'

type Claim = Partial<Record<FilingStatus, string | true>>

interface StateForm {
  name: string
  form: string
  /** People may claim no exemption for themselves. */
  noPersonalExemption?: true
  /** Whoever is married files jointly. */
  noSeparateFiling?: true
  /** What the state's certificate wants to know of the filing status: the fields, and what stands in each. */
  claims?: Record<string, Claim>
}

const lettered = {
  claim1: { single: 'S', headOfHousehold: 'H', noPersonalExemption: '0' },
  claim2: { marriedFilingJointly: 'M' },
  claim3: { marriedFilingSeparately: 'MS' },
}

/** States that take the federal form. */
const likeFederal = (name: string): StateForm => ({
  name,
  form: 'W-4',
  claims: {
    singleOrMarriedW4: { single: true, marriedFilingSeparately: true },
    marriedFilingJointlyW4: { marriedFilingJointly: true },
    headOfHouseholdW4: { headOfHousehold: true },
  },
})

/** The states whose certificates are asked for by the same pages. */
const stateForms: Partial<Record<string, StateForm>> = {
  RI: { name: 'Rhode Island', form: 'W-4' },
  OH: { name: 'Ohio', form: 'IT-4' },
  NC: {
    name: 'North Carolina',
    form: 'NC-4',
    claims: {
      claim1: { single: 'S', marriedFilingSeparately: 'MS' },
      claim2: { headOfHousehold: 'H' },
      claim3: { marriedFilingJointly: 'M' },
    },
  },
  NY: { name: 'New York', form: 'IT-2104', noPersonalExemption: true, claims: lettered },
  IL: { name: 'Illinois', form: 'IL-1040' },
  GA: { name: 'Georgia', form: 'G-4' },
  AR: {
    name: 'Arkansas',
    form: 'AR4EC',
    noSeparateFiling: true,
    claims: {
      claim1: { single: 'S', marriedFilingSeparately: 'S' },
      claim2: { marriedFilingJointly: 'M' },
      claim3: { headOfHousehold: 'H' },
      numberOfExemptionsAR1: { single: '1', marriedFilingSeparately: '1' },
      numberOfExemptionsAR2: { marriedFilingJointly: '2' },
      numberOfExemptionsAR3: { headOfHousehold: '2' },
    },
  },
  AL: { name: 'Alabama', form: 'A-4', noPersonalExemption: true, claims: lettered },
  WV: {
    name: 'West Virginia',
    form: 'WV/IT-104',
    noPersonalExemption: true,
    claims: {
      claim1: { noPersonalExemption: '0', single: '1' },
      claim2: { marriedFilingJointly: '2', marriedFilingSeparately: '1', headOfHousehold: '2' },
    },
  },
  ME: {
    name: 'Maine',
    form: 'W-4',
    noPersonalExemption: true,
    claims: {
      maritalStatusME: {
        noPersonalExemption: 'single',
        single: 'single',
        marriedFilingJointly: 'married',
        marriedFilingSeparately: 'married_higher_rate',
        headOfHousehold: 'single',
      },
    },
  },
  DC: {
    name: 'DC',
    form: 'IT-4',
    claims: {
      claim1: { single: true },
      claim2: { marriedFilingJointly: true },
      claim3: { marriedFilingSeparately: true },
      claim4: { headOfHousehold: true },
    },
  },
  VT: {
    name: 'Vermont',
    form: 'W-4',
    claims: {
      maritalStatusVT: {
        single: 'single',
        marriedFilingJointly: 'married_filing_jointly',
        marriedFilingSeparately: 'married_filing_separately',
        headOfHousehold: 'married_higher_rate',
      },
    },
  },
  IA: {
    name: 'Iowa',
    form: 'W-4',
    claims: {
      claim1: { single: true },
      claim2: { marriedFilingJointly: true, marriedFilingSeparately: true, headOfHousehold: true },
    },
  },
  CO: likeFederal('Colorado'),
  DE: likeFederal('Delaware'),
  ID: likeFederal('Idaho'),
  MT: likeFederal('Montana'),
  NE: likeFederal('Nebraska'),
  NM: likeFederal('New Mexico'),
  ND: likeFederal('North Dakota'),
  OK: likeFederal('Oklahoma'),
  UT: likeFederal('Utah'),
}

export const stateFormOf = ({ onboardingParameters: { state = '' } }: Pick<Context, 'onboardingParameters'>) =>
  stateForms[state]

/** "New York form IT-2104"; a state that isn't among them has the title of the first page. */
export const stateFormTitle = (_: unknown, context: Context) => {
  const found = stateFormOf(context)
  return found ? `${found.name} form ${found.form}` : context.t('onboardingPayment:start.header')
}

/** What a step builds on that begins with these federal answers, if those for the state are the same. */
export const ifSameAsFederal =
  (...names: string[]) =>
  (_: unknown, { userData: { isDeductionsSameAsFederal } }: Context) => [
    'isDeductionsSameAsFederal',
    ...(isDeductionsSameAsFederal ? names : []),
  ]

/** What the certificate of the state says for a filing status. */
export const claimsOf = (form: StateForm | undefined, status: FilingStatus) =>
  Object.fromEntries(
    Object.entries(form?.claims ?? {}).map(([field, claim]) => {
      const isFlag = Object.values(claim).includes(true)
      return [field, claim[status] ?? (isFlag ? false : '')]
    }),
  )
