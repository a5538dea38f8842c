/*
 * Defines the form steps of one client, each a call of `step` with its texts, items and sign text.
 * They spread the shared `form` first and then write over what differs, so `form` has to stay on
 * top. Names with a leading dot are given beside the step's `keys`, those with a namespace stand
 * in full. What depends on the day or the user comes from functions, not from values set at load.
 */
import dayjs from 'dayjs'
import { heading, list, Rich, rich, words } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

const form = {
  ns: ['onboardingCommon', 'onboardingClientForms'],
  title: '.title',
  subtitle: '.subtitle',
  footer: 'button' as const,
  // Gives the word itself, where other steps give the name of a text.
  button: () => 'Continue',
  sign: 'onboardingCommon:iHaveReceivedReadAgree',
}

const employer = () => ({ employer: 'HALVEX' })

export const CLIENT_FORMS_CVS_TEMPRORARY_ASSIGNMENT = step({
  ...form,
  keys: 'onboardingClientForms:rivUrerezed.temporaryAssignment',
  title: '.header',
  subtitle: '.subHeader',
  button: '.readyToSign',
  items: [rich('.paragraph_1'), rich('.paragraph_2'), list('disc', '.listItem_1', '.listItem_2')],
  sign: '.dialogText',
})

/** The names stand between the texts as they are, whatever the language. */
const partiesAndDuties = (
  <div>
    {words('.paragraph1')}
    <b>HALVEX </b>
    {words('.paragraph2')}
    <b>HALVEX’s </b>
    {words('.paragraph3')}
    <b>CVS </b>
    {words('.paragraph4')}
    <b>CVS </b>
    {words('.paragraph5')}
    <b>HALVEX </b>
    {words('.paragraph6')}
    <b>CVS </b>
    {words('.paragraph7')}
  </div>
)

/**
 * The blanks inside the bold tags of `partiesAndDuties` are needed: JSX drops the line breaks
 * between its pieces, so the layout puts no blank behind a name.
 */
export const CLIENT_FORMS_CVS_ACKNOWLEDGEMENT = step({
  ...form,
  keys: 'onboardingClientForms:rivUrerezed.codeOfConductAcknowledgement',
  button: 'onboardingCommon:continue',
  items: [partiesAndDuties, '.paragraph8'],
  data: employer,
})

export const CLIENT_FORMS_CVS_ASSOCIATE_ATTESTATION = step({
  ...form,
  keys: 'onboardingClientForms:rivUrerezed.codeOfConductAssociateAttestation',
  items: ['.paragraph1'],
  data: employer,
})

export const CLIENT_FORMS_CVS_CONSULTING_SERVICES_AGREEMENT = step({
  ...form,
  keys: 'onboardingClientForms:rivUrerezed.codeOfConductConsultingServicesAgreement',
  keepReading: true,
  items: [heading('.heading'), '.paragraph1', list('disc', '.list1'), '.paragraph2', '.paragraph3'],
})

/** The client reads the date in English. */
const today = () => {
  // Read at the call, not at load. On 5 March 2024 this gives 'March', '24' and '5.', and `locale`
  // changes this one date, not the language of the app.
  const date = dayjs().locale('en')
  return { month: date.format('MMMM'), year: date.format('YY'), day: date.format('D.') }
}

export const CLIENT_FORMS_CVS_NDA = step({
  ...form,
  keys: 'onboardingClientForms:rivUrerezed.codeOfConductNonDisclosureAgreement',
  keepReading: true,
  items: [
    {
      // A function, as the user's name is known only when the page is drawn. `fullYear` adds
      // '2024' to the '24' of `today`; without a first name the legal name begins with a blank.
      show: (_, __, { userData: { firstName = '', lastName = '' } }) => (
        <Rich
          text=".paragraph1"
          values={{ ...today(), fullYear: dayjs().format('YYYY'), legalName: `${firstName} ${lastName}` }}
        />
      ),
    },
    '.paragraph2',
    '.paragraph3',
    '.paragraph4',
    list('disc', '.list'),
  ],
  data: today,
})

export const CLIENT_FORMS_CVS_PATIENT_AND_PROPERTY = step({
  ...form,
  keys: 'onboardingClientForms:rivUrerezed.patientAndProperty',
  button: '.signButtonText',
  keepReading: true,
  items: [heading('.heading_1'), rich('.paragraph_1')],
  sign: '.dialogTitle',
})
