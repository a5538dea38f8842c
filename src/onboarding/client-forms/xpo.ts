import { list, rich } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

const form = {
  ns: ['onboardingCommon', 'onboardingClientForms'],
  title: '.header',
  subtitle: '.subHeader',
  button: 'onboardingCommon:readyToESign',
  footer: 'button' as const,
}

export const ClientFormXpoSoneparExhibitBStep = step({
  ...form,
  keys: 'onboardingClientForms:xpo.exhibitBEmploymentAttestation',
  items: [list('disc', '.list'), rich('.paragraph')],
  sign: '.signElectronicalyDialogText',
  // Nothing on the page asks for it: the signature is the answer.
  data: () => ({ supplierNameCheckBox: true }),
})

export const ClientFormXpoSoneparNonDrivingAgreementStep = step({
  ...form,
  keys: 'onboardingClientForms:xpo.soneparNonDrivingAgreement',
  title: '.title',
  subtitle: '.subtitle',
  items: ['.text'],
  sign: 'onboardingCommon:dialogText2',
})

export const ClientFormXpoSoneparAdvantageAssociatePersonalStep = step({
  ...form,
  keys: 'onboardingClientForms:xpo.soneparAdvantageAssociatePersonal',
  button: 'onboardingCommon:signElectronically',
  items: [rich('.paragraph')],
  sign: '.dialogText',
})
