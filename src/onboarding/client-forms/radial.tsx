/*
 * Defines four form steps of one client on top of the shared `signed` settings. Numbered headings
 * and their texts come in pairs from `section`; where a text needs bold words, breaks or a list,
 * the pair is written out with `rich` instead. Two steps have items drawn by a `show` function,
 * because they depend on the user's initials or on the answer chosen so far.
 */
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { heading, item, list, rich } from '#/onboarding/kit/blocks.tsx'
import { CheckboxCard } from '#/onboarding/kit/CheckboxCard.tsx'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import { step } from '#/onboarding/kit/step.tsx'

const signed = {
  ns: ['onboardingCommon', 'onboardingClientForms'],
  footer: 'button' as const,
  sign: 'onboardingCommon:signElectronicallyText_2',
}

/** A heading with its text: `.subtitle3` and `.text3`. */
const section = (number: number) => [heading(`.subtitle${number}`, 3), `.text${number}`]

/** A blank in the paper, filled with the signature's initials. */
function InitialsBox({ initials = '', fontFamily }: UserData) {
  // The label comes from another namespace than the form's texts, which is why the step that uses
  // this box adds `onboardingGetStarted` to its `ns`.
  const { t } = useTranslation('onboardingGetStarted')
  return (
    <span>
      <Box
        component="input"
        readOnly
        aria-label={t('initials')}
        value={initials}
        sx={{
          width: 50,
          border: 0,
          borderBottom: '1px solid',
          background: 'none',
          font: 'inherit',
          fontFamily,
          fontWeight: 'bold',
          textAlign: 'center',
        }}
      />
    </span>
  )
}

/**
 * `ns` replaces the list from `signed` and doesn't add to it, so the shared names are spread into
 * the new one.
 */
export const CLIENT_FORMS_RADIAL_TEMPORARY_WORKER_1 = step({
  ...signed,
  ns: [...signed.ns, 'onboardingGetStarted'],
  keys: 'onboardingClientForms:radial.temporaryWorkerWorkplaceAgreement',
  reads: true,
  pages: [
    {
      items: [
        {
          // The pieces are matched to the text by their order, so a break or box added or left out
          // here must fit the translation. The initials are asked for twice, each time behind a
          // bold part.
          show: (_, __, { userData }) =>
            rich(
              '.content',
              'content_p1',
              <br />,
              <br />,
              <strong>content_bold1</strong>,
              <InitialsBox {...userData} />,
              'content_initials1',
              <br />,
              <br />,
              <strong>content_bold2</strong>,
              <InitialsBox {...userData} />,
              'content_initials2',
              <br />,
              <br />,
            ),
        },
        ...section(1),
        heading('.subtitle2', 3),
        rich('.text2', 'text2_beforeBoldedItem', <strong>text2_boldedItem</strong>, 'text2_afterBoldedItem'),
        ...section(3),
        ...section(4),
      ],
    },
    {
      button: 'onboardingCommon:readyToESign',
      items: [
        heading('.subtitle5', 3),
        rich('.text5', 'text5_beforeBolded', <strong>text5_bolded</strong>),
        ...section(6),
        heading('.subtitle7', 3),
        rich('.text7', 'text7', list('disc', ...[1, 2, 3, 4, 5, 6].map((number) => item(`.li${number}`)))),
        ...section(8),
      ],
    },
  ],
})

/**
 * Four pages under one signature. `section` gives two items, hence the three dots: `section(1)`
 * puts in the heading `.subtitle1` and the text `.text1`. Only the last page names a button of its
 * own.
 */
export const CLIENT_FORMS_RADIAL_USE_POLICY_2 = step({
  ...signed,
  keys: 'onboardingClientForms:radial.acceptableUsePolicy',
  reads: true,
  pages: [
    { items: [rich('.content')] },
    {
      items: [
        heading('.general'),
        ...section(1),
        ...section(2),
        ...section(3),
        heading('.subtitle4', 3),
        rich('.text4', 'text4_p1', <br />, <br />, 'text4_p2'),
        heading('.subtitle5', 3),
        rich('.text5'),
        ...section(6),
        list('disc', '.li6_1'),
        ...section(7),
        heading('.subtitle8', 3),
        rich('.text8'),
      ],
    },
    {
      items: [
        heading('.sensitiveInformation'),
        ...section(9),
        heading('.subtitle10', 3),
        list('disc', '.li10_1'),
        heading('.emailUsage'),
        ...section(11),
        ...section(12),
        list('disc', '.li12_1'),
      ],
    },
    {
      button: '.buttonText2',
      items: [heading('.systemAndNetworkUsage'), ...section(13), list('disc', '.li13_1'), ...section(14)],
    },
  ],
})

/**
 * One field for both boxes: '' for no choice yet, else 'agree' or 'disagree'. So the two can't be
 * ticked together.
 */
interface MealAnswer {
  agreeToWaiveMealTiming: string
}

export const CLIENT_FORMS_RADIAL_MEAL_PERIOD_3 = step<MealAnswer>({
  ...signed,
  keys: 'onboardingClientForms:radial.mealPeriodTimeConsent',
  start: { agreeToWaiveMealTiming: '' },
  items: [
    {
      // The text places the two boxes and says what stands in them.
      show: ({ agreeToWaiveMealTiming: chosen }, put) => {
        // A tap on the chosen box takes the choice back: with 'agree' chosen, 'agree' again puts
        // '', while 'disagree' replaces it.
        const choice = (value: string, words: string) => (
          <Choice
            isChosen={chosen === value}
            onChange={() => put({ agreeToWaiveMealTiming: chosen === value ? '' : value })}
          >
            {words}
          </Choice>
        )
        // The `choice` calls run at each drawing, so the boxes follow the present answer.
        return rich(
          '.content',
          'content_p1',
          <br />,
          <br />,
          'content_p1',
          choice('agree', 'checkboxtext1'),
          choice('disagree', 'checkboxtext2'),
          'content_Iagree',
        )
      },
    },
  ],
  // Either choice will do, 'disagree' as well; only the empty answer holds the step back, also
  // after a choice was taken back.
  ready: ({ agreeToWaiveMealTiming }) => agreeToWaiveMealTiming !== '',
})

/**
 * Stands below the step that uses it. That works because `show` runs only when the page is drawn,
 * after the whole module has loaded; a call while loading would fail on this constant.
 */
const Choice = ({ isChosen, onChange, children }: { isChosen: boolean; onChange: () => void; children: ReactNode }) => (
  <CheckboxCard checkboxValue={isChosen} onChange={onChange} checkboxText={children} />
)

export const CLIENT_FORMS_RADIAL_ASSOCIATE_DRIVER_4 = step({
  ...signed,
  keys: 'onboardingClientForms:radial.associateDriverRelease',
  items: [rich('.content'), list('disc', '.item1'), '.agreeText'],
})
