/*
 * Defines three forms of one client, each a single page to sign. They spread `form` and then write
 * over what differs, so their own titles and buttons must stand below the spread.
 */
import { list, rich } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

const form = {
  ns: ['onboardingCommon', 'onboardingClientForms'],
  title: '.header',
  subtitle: '.subHeader',
  button: 'onboardingCommon:readyToESign',
  footer: 'button' as const,
}

export const CLIENT_FORMS_XPO_SONEPAR_EXHIBIT_B = step({
  ...form,
  keys: 'onboardingClientForms:xpo.exhibitBEmploymentAttestation',
  items: [list('disc', '.list'), rich('.paragraph')],
  sign: '.signElectronicalyDialogText',
  // Nothing on the page asks for this check mark: the signature is the answer.
  data: () => ({ supplierNameCheckBox: true }),
})

/**
 * Its texts are named `.title` and `.subtitle`, not `.header` and `.subHeader` as in `form`, so
 * both are set again.
 */
export const CLIENT_FORMS_XPO_SONEPAR_NON_DRIVING_AGREEMENT = step({
  ...form,
  keys: 'onboardingClientForms:xpo.soneparNonDrivingAgreement',
  title: '.title',
  subtitle: '.subtitle',
  items: ['.text'],
  sign: 'onboardingCommon:dialogText2',
})

/**
 * Only the button differs from `form`; title and subtitle come from there.
 */
export const CLIENT_FORMS_XPO_SONEPAR_ADVANTAGE_ASSOCIATE_PERSONAL = step({
  ...form,
  keys: 'onboardingClientForms:xpo.soneparAdvantageAssociatePersonal',
  button: 'onboardingCommon:signElectronically',
  items: [rich('.paragraph')],
  sign: '.dialogText',
})
