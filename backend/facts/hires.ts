/**
 * The new hires. What each has to do follows from the state where they will work and from the company that they are sent
 * to: between them they meet every step.
 */
export const hires = [
  { id: 'h1', email: 'newhire@example.com', name: ['Robin', 'Castillo'], state: 'SC', client: 'Radial' },
  { id: 'h2', email: 'newhire.md@example.com', name: ['Jamie', 'Whitlock'], state: 'MD', client: 'McKesson' },
  { id: 'h3', email: 'newhire.il@example.com', name: ['Sasha', 'Brandt'], state: 'IL', client: 'McKesson' },
] as const

export type Hire = (typeof hires)[number]

export const homes: Record<Hire['state'], object> = {
  SC: { phone: '8035550142', address: '12 Orchard Lane', city: 'Columbia', state: 'SC', zipCode: '29201' },
  MD: { phone: '4105550187', address: '8 Harbor Street', city: 'Baltimore', state: 'MD', zipCode: '21201' },
  IL: { phone: '3125550119', address: '301 Prairie Avenue', city: 'Chicago', state: 'IL', zipCode: '60601' },
}

const stateTaxSteps: Record<Hire['state'], string[]> = {
  SC: ['STATE_TAX_FORMS_EXEMPTION_SC'],
  MD: ['STATE_TAX_FORMS_FILING_STATUS_MD', 'STATE_TAX_FORMS_EXEMPTION_MD', 'STATE_TAX_FORMS_DEPENDENTS_MD'],
  IL: ['STATE_TAX_FORMS_ALOWANCES_IL', 'STATE_TAX_FORMS_DEDUCTIONS_IL'],
}

const clientSteps: Record<Hire['client'], string[]> = {
  Radial: [
    'CLIENT_FORMS_RADIAL_TEMPORARY_WORKER_1',
    'CLIENT_FORMS_RADIAL_USE_POLICY_2',
    'CLIENT_FORMS_RADIAL_MEAL_PERIOD_3',
    'CLIENT_FORMS_RADIAL_ASSOCIATE_DRIVER_4',
  ],
  McKesson: [
    'CLIENT_FORMS_MCKESSON_BEELINE_1',
    'CLIENT_FORMS_MCKESSON_ACKNOWLEDGEMENT_3',
    'CLIENT_FORMS_MCKESSON_HIRERIGHT_4',
    'CLIENT_FORMS_MCKESSON_OHIO_5',
  ],
}

/** The steps of a hire, by the groups that the app names. */
export const stepsOf = ({ state, client }: Hire): Record<string, string[]> => ({
  GET_STARTED: ['GET_STARTED_INTRO', 'GET_STARTED_OFFER', 'GET_STARTED_SIGNATURE'],
  I9_FORMS: ['I9_FORMS_DETAILS', 'I9_AUTHORIZED_REPRESENTATIVE', 'I9_FORMS_USVERIFY', 'I9_ARBITRATION_AGREEMENT'],
  DISCLOSURE: [
    'DISCLOSURE_INTRO',
    'DISCLOSURE_CONSUMER',
    'DISCLOSURE_CONSUMER_2',
    'DISCLOSURE_AUTHORIZATION',
    'DISCLOSURE_CALIFORNIA',
  ],
  PAPERWORK: ['PAPERWORK_CONTACT'],
  PAYMENT: ['PAYMENT_INTRO', 'PAYMENT_METHOD', 'STATE_TAX_FORMS_START', ...stateTaxSteps[state]],
  CLIENT_FORMS: clientSteps[client],
  CONGRATULATIONS: ['PAYMENT_I9_CONFIRMED'],
})
