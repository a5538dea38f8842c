/*
 * Shows three onboarding screens with made-up data: a step described by one large object, a page
 * with a picture, and a page around a form. In the step, items name the value they work on, and
 * functions among them compute an output or decide on a warning from those values. All three
 * screens get the same kind of flow object, in which going back and going on both call onClose, so
 * any move leaves the sample.
 */
import { WorksheetIcon } from '#/components/icons/fixedIcons.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { formatDollars, worth } from '#/onboarding/kit/amounts.ts'
import { bold, box, entry, heading, inset, link, list, muted, paragraph, table, tip } from '#/onboarding/kit/blocks.tsx'
import { pageCard } from '#/onboarding/kit/CardButton.tsx'
import { FormStepPage } from '#/onboarding/kit/FormStepPage.tsx'
import { returnButton } from '#/onboarding/kit/ReturnButton.tsx'
import { PicturePage } from '#/onboarding/kit/PicturePage.tsx'
import { step } from '#/onboarding/kit/step.tsx'

/**
 * The label doubles as the field's name, so labels must differ; the city is kept under 'City'.
 */
const fields = ['City', 'Street'].map((label) => ({
  name: label,
  label,
  inputType: 'text',
  validationType: 'string',
  validations: [{ type: 'required' }],
}))

/** Everything that a row can have, on one page. */
const SampleStep = step({
  ns: ['onboardingPaperwork', 'onboardingCommon'],
  keys: 'onboardingPaperwork:OnboardingPaperwork.mandatoryContactNotice',
  // Plain wording is given as a function that returns it. Strings with a leading dot, such as
  // '.list1', are keys that continue the prefix in keys.
  title: () => 'A step of the onboarding',
  subtitle: () => 'Made from a row',
  // Each key that an item below names has its first value in start, so a new item with a new key
  // needs an entry there. With the amount at '$20', which worth turns into 20, the yearly output
  // is 20 × 12 = 240. The warning needs more than 1000, so exactly 1000 doesn't show it.
  button: () => 'Ready to e-sign',
  sign: '.600ICertifyThatIHaveRead',
  reads: true,
  start: {
    isOn: true,
    isTicked: false,
    isBoxed: false,
    isSure: false,
    pet: 'dog',
    size: 'large',
    count: '1',
    amount: '$20',
  },
  items: [
    heading(() => 'What is asked'),
    { toggle: 'isOn', text: () => 'A switch' },
    { toggle: 'isTicked', look: 'card', label: () => 'A card', text: () => 'It is filled while it is ticked.' },
    { toggle: 'isBoxed', look: 'box', text: () => 'A bare checkbox' },
    { yesNo: 'isSure', text: () => 'Yes or no?' },
    {
      choose: 'pet',
      // The start value is 'dog', the option with a question under it, so the nested number field
      // belongs to the first choice. It has its own key, count, beside pet.
      text: () => 'One of several cards',
      options: [
        { value: 'dog', text: () => 'Dog', under: [{ input: 'count', text: () => 'How many?', type: 'number' }] },
        { value: 'cat', text: () => 'Cat' },
      ],
    },
    {
      choose: 'size',
      look: 'radio',
      keeps: true,
      columns: 2,
      // These buttons and the list after them share the key size, so they are two looks of one
      // value and not two separate answers.
      text: () => 'Radio buttons, side by side',
      options: ['small', 'large'].map((value) => ({ value, text: () => value })),
    },
    {
      choose: 'size',
      look: 'list',
      // The value is shown as its own text, which is why 'small' and 'large' are in lower case.
      text: () => 'A list',
      options: ['small', 'large'].map((value) => ({ value, text: () => value })),
    },
    { input: 'amount', type: 'amount', text: () => 'An amount', entry: formatDollars },
    { output: ({ amount }) => worth(amount) * 12, text: () => 'A year’s worth' },
    { warning: () => 'That is a lot.', when: ({ amount }) => worth(amount) > 1000 },
    { help: () => 'Where do I find it?', links: [tip('.link_label')] },
    heading(() => 'What is read'),
    list('decimal', '.list1', inset(list('in-parentheses', '.list2'))),
    table({ head: ['.link_label', '.link'], rows: [['.600ReadyToESign', '.600SignElectronically']] }),
    list('disc', entry('.600IUnderstandAndAgreeThat', paragraph('.600IfYouHaveAnyQuestions', link('.link_label')))),
    box(list('disc', '.list3')),
    tip('.600IfYouHaveAnyQuestions'),
    bold('.600IfYouHaveAnyQuestions'),
    muted('.600IfYouHaveAnyQuestions'),
    box(
      link('.link_label', { address: '.link', icon: 'page' }),
      link('.link_label', { address: '.link', icon: 'form' }),
    ),
    pageCard('.link_label', '/', <WorksheetIcon />),
    returnButton('.link_label', '/'),
  ],
})

/**
 * Supplies just enough of a flow for a screen to stand alone: there are no step groups and no
 * current step, and the progress of 40 % with 12 minutes is fixed. The legal name and font are
 * there for steps that ask for a signature.
 */
const flowOf = (onClose: () => void): OnboardingProps => ({
  goBack: onClose,
  changeToNextStep: onClose,
  percentage: 40,
  minutes: 12,
  userData: { legalName: 'Robin Castillo', fontFamily: 'SignPainterHouseScript' },
  stepGroups: [],
  currentStepKey: null,
  isPageLoading: false,
  onboardingParameters: {},
})

/**
 * The step component is made once, outside this function. Calling step in here would give React a
 * new component type on every render, and the answers would be lost.
 */
export const OnboardingSample = ({ onClose }: { onClose: () => void }) => <SampleStep {...flowOf(onClose)} />

/**
 * The page takes onClose and onNext in addition to the flow, so the same callback is passed both
 * ways.
 */
export const OnboardingPictureSample = ({ onClose }: { onClose: () => void }) => (
  <PicturePage
    ns={['onboardingCommon']}
    flow={flowOf(onClose)}
    picture="processing"
    title="One thing, below a picture of it"
    text="And a few words more."
    onClose={onClose}
    onNext={onClose}
  />
)

/** A page that belongs to a step, with a form of the tenant's configuration. */
export function OnboardingFormSample({ onClose }: { onClose: () => void }) {
  // The two fields arrive as configuration, next to the sentence passed as children. Submitting
  // only closes the sample, since onClose takes no arguments and the entered values go unused.
  return (
    <FormStepPage
      ns={['onboardingCommon']}
      flow={flowOf(onClose)}
      look="detail"
      title="A page that belongs to a step"
      onBack={onClose}
      help={{ title: 'Where do I find it?', text: 'On the back of your card.', buttonText: 'Got it' }}
      footer="button"
      buttonText="Save"
      form={{ fields }}
      onSubmit={onClose}
    >
      Its questions come with the tenant’s configuration.
    </FormStepPage>
  )
}
