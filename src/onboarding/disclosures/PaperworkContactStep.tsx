/*
 * Defines the notice on mandatory contact as one page to read and sign. Its two numbered points
 * are written as `li` elements, because each holds a lettered list of its own besides its words.
 * The link takes its address from a text too, `.link`, so both label and address can differ by
 * language.
 */
import { link, list, words } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

export const PAPERWORK_CONTACT = step({
  ns: ['onboardingPaperwork', 'onboardingCommon'],
  keys: 'onboardingPaperwork:OnboardingPaperwork.mandatoryContactNotice',
  title: '.600MandatoryContactNotice',
  subtitle: '.600PleaseReviewTheFullDocument',
  button: '.600ReadyToESign',
  footer: 'button',
  keepReading: true,
  margin: 0,
  items: [
    list(
      'decimal',
      <li>
        {words('.600IUnderstandAndAgreeThat')}
        {list('lower-latin', '.list1')}
      </li>,
      <li>
        {words('.600IAlsoUnderstandAndAgree')}
        {list('lower-latin', '.list2')}
      </li>,
    ),
    '.600IfYouHaveAnyQuestions',
    link('.link_label', { address: '.link' }),
    '.600ExceptionsToTheTwo',
    list('disc', '.list3'),
  ],
  sign: '.600ICertifyThatIHaveRead',
  signButton: '.600SignElectronically',
})
