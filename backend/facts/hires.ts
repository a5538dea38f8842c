/*
 * Lists made-up new hires and works out what each has to do and how to reach them. A hire records
 * little more than a state, a company and a place; `stepsOf` joins the steps common to everyone
 * with those looked up by state and by company. `emailOf` and `phoneOf` derive the contact details
 * from the same record, the first with the help of the `hires` list, the second from a position
 * that the caller passes.
 */
import { stateNotices } from './stateNotices.ts'
import { exemptionSteps, stateTaxSteps } from './stateTaxSteps.ts'

/**
 * The forms of each company, in the order in which a hire gets them. `stepsOf` puts
 * `CLIENT_FORMS_INTRO` in front, so the lists leave it out. A list is met only if some hire is
 * sent to that company: the one with two notices and two disclosures is reached by the AL hire
 * alone, and sending that hire elsewhere would leave its five steps to nobody.
 */
const clientSteps = {
  Radial: [
    'CLIENT_FORMS_RADIAL_TEMPORARY_WORKER_1',
    'CLIENT_FORMS_RADIAL_USE_POLICY_2',
    'CLIENT_FORMS_RADIAL_MEAL_PERIOD_3',
    'CLIENT_FORMS_RADIAL_ASSOCIATE_DRIVER_4',
    'CLIENT_FORMS_RADIAL_NON_STANDARD_WORKWEEK_5',
  ],
  McKesson: [
    'CLIENT_FORMS_MCKESSON_BEELINE_1',
    'CLIENT_FORMS_MCKESSON_NON_STANDARD_WORK_2',
    'CLIENT_FORMS_MCKESSON_ACKNOWLEDGEMENT_3',
    'CLIENT_FORMS_MCKESSON_HIRERIGHT_4',
    'CLIENT_FORMS_MCKESSON_OHIO_5',
  ],
  ThermoFisher: [
    'CLIENT_FORMS_THERMOFISHER_NOTICE_1',
    'CLIENT_FORMS_THERMOFISHER_NOTICE_2',
    'CLIENT_FORMS_THERMOFISHER_DISCLOSURE_1',
    'CLIENT_FORMS_THERMOFISHER_DISCLOSURE_2',
    'CLIENT_FORMS_NSWW',
  ],
  XPO: [
    'CLIENT_FORMS_XPO_SONEPAR_EXHIBIT_B',
    'CLIENT_FORMS_XPO_SONEPAR_ADVANTAGE_ASSOCIATE_PERSONAL',
    'CLIENT_FORMS_XPO_SONEPAR_NON_DRIVING_AGREEMENT',
  ],
  CVS: [
    'CLIENT_FORMS_CVS_TEMPRORARY_ASSIGNMENT',
    'CLIENT_FORMS_CVS_ACKNOWLEDGEMENT',
    'CLIENT_FORMS_CVS_ASSOCIATE_ATTESTATION',
    'CLIENT_FORMS_CVS_CONSULTING_SERVICES_AGREEMENT',
    'CLIENT_FORMS_CVS_NDA',
    'CLIENT_FORMS_CVS_PATIENT_AND_PROPERTY',
    'CLIENT_FORMS_CVS_CONTIGENT_WORKFORCE_GUIDE',
    'CLIENT_FORMS_CVS_NON_STANDARD_WORK_WEEK',
    'CLIENT_FORMS_CVS_MANUAL',
  ],
}

/**
 * Taken from the table's keys, so a company is added there first, and a hire with a company that
 * has no forms doesn't compile.
 */
type Client = keyof typeof clientSteps

export interface Hire {
  /**
   * Limited to the states that have tax steps, so `stepsOf` can spread those without a fallback.
   * Notices are looked up with one, and a state that has none adds nothing to the paperwork. CA
   * also adds a disclosure, which makes seven there and six elsewhere.
   */
  state: keyof typeof stateTaxSteps
  /**
   * Decides the last steps before the congratulations: the AL hire gets the intro and five forms,
   * the TX hire the intro and nine.
   */
  client: Client
  name: string
  city: string
  /**
   * Text and not a number, because codes such as 06103 begin with a zero.
   */
  zipCode: string
  /**
   * Three digits, which open the number that `phoneOf` makes.
   */
  areaCode: string
  /** Pays no tax in their state, and says so in several states' forms at once. */
  isExempt?: true
}

/**
 * The new hires, one for each state, and one who is exempt from its tax. What each has to do follows from the state and
 * from the company that they are sent to: between them they meet every step.
 */
export const hires: Hire[] = [
  { state: 'SC', client: 'Radial', name: 'Robin Castillo', city: 'Columbia', zipCode: '29201', areaCode: '803' },
  { state: 'MD', client: 'McKesson', name: 'Jamie Whitlock', city: 'Baltimore', zipCode: '21201', areaCode: '410' },
  { state: 'IL', client: 'McKesson', name: 'Sasha Brandt', city: 'Chicago', zipCode: '60601', areaCode: '312' },
  { state: 'AL', client: 'ThermoFisher', name: 'Avery Dobbs', city: 'Montgomery', zipCode: '36104', areaCode: '334' },
  { state: 'AR', client: 'XPO', name: 'Blake Ferris', city: 'Little Rock', zipCode: '72201', areaCode: '501' },
  { state: 'AZ', client: 'Radial', name: 'Carmen Ortega', city: 'Phoenix', zipCode: '85004', areaCode: '602' },
  { state: 'CA', client: 'McKesson', name: 'Dana Nakamura', city: 'Sacramento', zipCode: '95814', areaCode: '916' },
  { state: 'CO', client: 'Radial', name: 'Ellis Varga', city: 'Denver', zipCode: '80202', areaCode: '303' },
  { state: 'CT', client: 'McKesson', name: 'Frankie Doyle', city: 'Hartford', zipCode: '06103', areaCode: '860' },
  { state: 'DC', client: 'Radial', name: 'Gale Pemberton', city: 'Washington', zipCode: '20001', areaCode: '202' },
  { state: 'DE', client: 'McKesson', name: 'Harper Quill', city: 'Dover', zipCode: '19901', areaCode: '302' },
  { state: 'GA', client: 'Radial', name: 'Indira Mercer', city: 'Atlanta', zipCode: '30303', areaCode: '404' },
  { state: 'HI', client: 'McKesson', name: 'Jude Kealoha', city: 'Honolulu', zipCode: '96813', areaCode: '808' },
  { state: 'IA', client: 'Radial', name: 'Kit Sorensen', city: 'Des Moines', zipCode: '50309', areaCode: '515' },
  { state: 'ID', client: 'McKesson', name: 'Lane Aldridge', city: 'Boise', zipCode: '83702', areaCode: '208' },
  { state: 'IN', client: 'Radial', name: 'Marley Stroud', city: 'Indianapolis', zipCode: '46204', areaCode: '317' },
  { state: 'KS', client: 'McKesson', name: 'Nico Hadley', city: 'Topeka', zipCode: '66603', areaCode: '785' },
  { state: 'KY', client: 'Radial', name: 'Oakley Rhodes', city: 'Frankfort', zipCode: '40601', areaCode: '502' },
  { state: 'LA', client: 'McKesson', name: 'Perry Thibault', city: 'Baton Rouge', zipCode: '70802', areaCode: '225' },
  { state: 'MA', client: 'Radial', name: 'Quinn Fallon', city: 'Boston', zipCode: '02108', areaCode: '617' },
  { state: 'ME', client: 'McKesson', name: 'Reese Tilden', city: 'Augusta', zipCode: '04330', areaCode: '207' },
  { state: 'MI', client: 'Radial', name: 'Shay Kowalski', city: 'Lansing', zipCode: '48933', areaCode: '517' },
  { state: 'MN', client: 'McKesson', name: 'Toni Lindqvist', city: 'Saint Paul', zipCode: '55102', areaCode: '651' },
  { state: 'MO', client: 'Radial', name: 'Umi Prescott', city: 'Jefferson City', zipCode: '65101', areaCode: '573' },
  { state: 'MS', client: 'McKesson', name: 'Val Cartwright', city: 'Jackson', zipCode: '39201', areaCode: '601' },
  { state: 'MT', client: 'Radial', name: 'Wren Calloway', city: 'Helena', zipCode: '59601', areaCode: '406' },
  { state: 'NC', client: 'McKesson', name: 'Yael Barrow', city: 'Raleigh', zipCode: '27601', areaCode: '919' },
  { state: 'ND', client: 'Radial', name: 'Zion Halvorsen', city: 'Bismarck', zipCode: '58501', areaCode: '701' },
  { state: 'NE', client: 'McKesson', name: 'Adrian Novotny', city: 'Lincoln', zipCode: '68508', areaCode: '402' },
  { state: 'NJ', client: 'Radial', name: 'Billie Marchetti', city: 'Trenton', zipCode: '08608', areaCode: '609' },
  { state: 'NM', client: 'McKesson', name: 'Cruz Valencia', city: 'Santa Fe', zipCode: '87501', areaCode: '505' },
  { state: 'NY', client: 'Radial', name: 'Devon Ashby', city: 'Albany', zipCode: '12207', areaCode: '518' },
  { state: 'OH', client: 'McKesson', name: 'Emery Schultz', city: 'Columbus', zipCode: '43215', areaCode: '614' },
  { state: 'OK', client: 'Radial', name: 'Finley Tate', city: 'Oklahoma City', zipCode: '73102', areaCode: '405' },
  { state: 'OR', client: 'McKesson', name: 'Gray Lindgren', city: 'Salem', zipCode: '97301', areaCode: '503' },
  { state: 'PA', client: 'Radial', name: 'Hollis Zimmer', city: 'Harrisburg', zipCode: '17101', areaCode: '717' },
  { state: 'RI', client: 'McKesson', name: 'Ira Medeiros', city: 'Providence', zipCode: '02903', areaCode: '401' },
  { state: 'UT', client: 'Radial', name: 'Jules Beckett', city: 'Salt Lake City', zipCode: '84111', areaCode: '801' },
  { state: 'VA', client: 'McKesson', name: 'Kendall Page', city: 'Richmond', zipCode: '23219', areaCode: '804' },
  { state: 'VT', client: 'Radial', name: 'Logan Whitcomb', city: 'Montpelier', zipCode: '05602', areaCode: '802' },
  { state: 'WI', client: 'McKesson', name: 'Micah Bauer', city: 'Madison', zipCode: '53703', areaCode: '608' },
  { state: 'WV', client: 'Radial', name: 'Nova Hatfield', city: 'Charleston', zipCode: '25301', areaCode: '304' },
  { state: 'TX', client: 'CVS', name: 'Remy Escobar', city: 'Austin', zipCode: '78701', areaCode: '512' },
  { state: 'WA', client: 'CVS', name: 'Sloane Whitaker', city: 'Olympia', zipCode: '98501', areaCode: '360' },
  {
    state: 'MD',
    client: 'XPO',
    name: 'Tatum Greer',
    city: 'Annapolis',
    zipCode: '21401',
    areaCode: '443',
    isExempt: true,
  },
]

/** The first one has the short address. */
export const emailOf = (hire: Hire) => {
  // Compares the object itself, not its content: a copy of the first hire, such as one from a
  // spread or `structuredClone`, would get the address with `sc` in it instead.
  if (hire === hires[0]) return 'newhire@example.com'
  // MD occurs twice, so the exempt hire has a word in place of the state; otherwise both would
  // have the same address. For the same reason a second hire for another state, or a second exempt
  // one, would need a further distinction.
  return `newhire.${hire.isExempt ? 'exempt' : hire.state.toLowerCase()}@example.com`
}

/**
 * `index` is the hire's position and keeps the numbers apart. Position 0 with area code 803 gives
 * 8035550110, and the last of the 45 hires, at 44, ends in 0154. Starting from 10 keeps the ending
 * at two digits, and so the number at ten, up to position 89; these numbers also stay within the
 * 555-01 range set aside for fiction.
 */
export const phoneOf = ({ areaCode }: Hire, index: number) => `${areaCode}55501${10 + index}`

/** The steps of a hire, by the groups that the app names. */
export const stepsOf = ({ state, client, isExempt }: Hire): Record<string, string[]> => ({
  GET_STARTED: ['GET_STARTED_INTRO', 'GET_STARTED_OFFER', 'GET_STARTED_SIGNATURE'],
  I9_FORMS: ['I9_FORMS_DETAILS', 'I9_AUTHORIZED_REPRESENTATIVE', 'I9_FORMS_USVERIFY', 'I9_ARBITRATION_AGREEMENT'],
  DISCLOSURE: [
    'DISCLOSURE_INTRO',
    'DISCLOSURE_CONSUMER',
    'DISCLOSURE_CONSUMER_2',
    'DISCLOSURE_AUTHORIZATION',
    'DISCLOSURE_FCRA',
    'DISCLOSURE_DRUG',
    ...(state === 'CA' ? ['DISCLOSURE_CALIFORNIA'] : []),
  ],
  PAPERWORK: ['PAPERWORK_INTRO', 'PAPERWORK_EMPLOYMENT', 'PAPERWORK_CONTACT', ...(stateNotices[state] ?? [])],
  PAYMENT: [
    'PAYMENT_INTRO',
    'PAYMENT_METHOD',
    'PAYMENT_YEAR_END_TAX',
    'PAYMENT_TERMS',
    'PAYMENT_WOTC',
    'PAYMENT_FILING_STATUS',
    'PAYMENT_DEPENDENTS',
    'PAYMENT_OTHER_ADJUSTMENTS',
    ...stateTaxSteps[state],
    ...(isExempt ? exemptionSteps : []),
  ],
  CLIENT_FORMS: ['CLIENT_FORMS_INTRO', ...clientSteps[client]],
  CONGRATULATIONS: ['PAYMENT_I9_CONFIRMED'],
})
