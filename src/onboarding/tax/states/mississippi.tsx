/*
 * Builds the two Mississippi steps, which together work out the total exemption. The first adds
 * the amount for the filing status to 1500 for each dependent and sends the sum as
 * totalNumberOfExemptions. The second reads that sum back from userData and adds 1500 for each
 * ticked age or blindness box. The order of the steps therefore matters. Both share perHead, so a
 * change of the rate reaches dependents and boxes alike.
 */
import { useId } from 'react'
import { worth } from '#/onboarding/kit/amounts.ts'
import { AccessibleCheckbox } from '#/onboarding/kit/AccessibleCheckbox.tsx'
import { heading, MarkedList, words } from '#/onboarding/kit/blocks.tsx'
import { Answers, TickLine } from '#/onboarding/kit/controls.tsx'
import { amount } from '#/onboarding/kit/entries.ts'
import type { Put } from '#/onboarding/kit/row.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

const start = { status: '', ownAmount: '', dependents: '' }

type Status = typeof start

/** What a status exempts. Couples who both earn share the amount, and say how much of it is claimed here. */
const exempted: Partial<Record<string, number>> = { single: 6000, spouseNotEmployed: 12000, headOfFamily: 9500 }

/**
 * Shared by the input, its warning, ready and data, so that the amount is asked for, required and
 * counted under the same condition.
 */
const bothEarn = ({ status }: Status) => status === 'spouseEmployed'

/**
 * Takes typed text as well as a plain number, since dependents come as a string and ticked boxes
 * as a count. Two of either give 3000.
 */
const perHead = (count: unknown) => 1500 * worth(count)

export const STATE_TAX_FORMS_FILLING_STATUS_MS = stateStep('MS.fillingStatus', {
  button: '.timeLeftText',
  start,
  items: [
    {
      choose: 'status',
      text: '.text1',
      options: [
        { value: 'single', label: '.single' },
        { value: 'spouseNotEmployed', label: '.marriedSpouseNotEmployed' },
        { value: 'spouseEmployed', label: '.marriedSpouseEmployed' },
        { value: 'headOfFamily', label: '.headOfFamily' },
      ],
    },
    { warning: '.error1', when: ({ status }) => status === '' },
    { input: 'ownAmount', type: 'amount', text: '.text2', entry: amount, when: bothEarn, isSentHidden: true },
    { warning: '.error2', when: (answers) => bothEarn(answers) && answers.ownAmount === '' },
    { input: 'dependents', type: 'digits', text: '.text3' },
    { warning: '.error3', when: ({ dependents }) => dependents === '' },
    '.text4',
  ],
  // The exact opposite of the three warnings together: it holds when none of them shows. A
  // condition changed in one place must be changed in the other.
  ready: (answers) =>
    answers.status !== '' && answers.dependents !== '' && !(bothEarn(answers) && answers.ownAmount === ''),
  // The form wants the fixed amounts in these very spellings.
  data: (answers) => {
    const { status, ownAmount, dependents } = answers
    // Couples who both earn are missing from the table on purpose of this branch: their share is
    // the amount they typed. The fallback of 0 covers a status with no entry. For 'headOfFamily'
    // with two dependents the total below is 9500 + 3000 = 12500.
    const forStatus = bothEarn(answers) ? worth(ownAmount) : (exempted[status] ?? 0)
    return {
      isSingle: status === 'single',
      isSingleAmmount: status === 'single' ? '6000' : '',
      spouseNotEmployed: status === 'spouseNotEmployed',
      spouseNotEmployedAmount: status === 'spouseNotEmployed' ? '12 000' : '',
      spouseEmployed: bothEarn(answers),
      spouseEmployedAmmount: ownAmount,
      headOfFamily: status === 'headOfFamily' ? '9,500' : '',
      headOfFamilyAmmount: status === 'headOfFamily' ? '9,500' : '',
      dependents: String(perHead(dependents)),
      totalNumberOfExemptions: forStatus + perHead(dependents),
    }
  },
})

/**
 * Defines both the unticked start and the Boxes type, whose keys are the names PersonBoxes may be
 * given.
 */
const noBoxes = {
  age65Husband: false,
  age65Wife: false,
  age65Single: false,
  blindHusband: false,
  blindWife: false,
  blindSingle: false,
}

type Boxes = typeof noBoxes

/**
 * Takes answers and put straight from the step, so the component keeps no state of its own and the
 * ticks live with the other answers.
 */
interface PersonBoxesProps {
  question: string
  /** For husband, wife and single. */
  names: (keyof Boxes)[]
  answers: Boxes
  put: Put<Boxes>
}

/**
 * Draws one question with a checkbox per name. The position of a name picks its label, from
 * '.checkbox1' for the first to '.checkbox3' for the third, so names must come in the order
 * husband, wife, single.
 */
function PersonBoxes({ question, names, answers, put }: PersonBoxesProps) {
  // Ties the group of boxes to the text of its question; the hook gives each of the two questions
  // an id of its own.
  const id = useId()
  return (
    <li>
      <span id={id}>{words(question)}</span>
      <Answers questionId={id} sx={{ display: 'flex', flexWrap: 'wrap', columnGap: '1rem' }}>
        {names.map((name, index) => (
          <TickLine
            key={name}
            control={<AccessibleCheckbox checked={answers[name]} onChange={() => put({ [name]: !answers[name] })} />}
          >
            {words(`.checkbox${index + 1}`)}
          </TickLine>
        ))}
      </Answers>
    </li>
  )
}

export const STATE_TAX_FORMS_STEP_2_MS = stateStep('MS.step2', {
  button: '.timeLeftText',
  start: { ...noBoxes, additionalAmount: '', isExempt: false },
  items: [
    heading('.text1'),
    {
      // Uses a custom row because two sets of boxes under bullet points do not fit the plain input
      // and toggle items. Spreading both arguments hands them on as props of the same names.
      show: (answers, put) => (
        <MarkedList marker="disc">
          <PersonBoxes question=".text2" names={['age65Husband', 'age65Wife', 'age65Single']} {...{ answers, put }} />
          <PersonBoxes question=".text3" names={['blindHusband', 'blindWife', 'blindSingle']} {...{ answers, put }} />
        </MarkedList>
      ),
    },
    { input: 'additionalAmount', type: 'amount', text: '.text4', entry: amount },
    { toggle: 'isExempt', look: 'box', text: '.text5' },
  ],
  buildsOn: ['totalNumberOfExemptions'],
  // Taking out the amount and the exempt flag leaves just the six boxes, which are then counted.
  // Any new answer in start must be taken out here too, or a truthy value would add 1500.
  data: ({ additionalAmount, isExempt, ...boxes }, { userData }) => {
    // With 'age65Single' and 'blindSingle' ticked the count is 2 and this gives 3000. On top of
    // 12500 from the step before, totalAmount becomes '15500'.
    const forAgeAndBlindness = perHead(Object.values(boxes).filter(Boolean).length)
    return {
      ...boxes,
      ageAndBlindnessTotal: String(forAgeAndBlindness),
      totalAmount: String(worth(userData.totalNumberOfExemptions) + forAgeAndBlindness),
      additionalAmount,
      exempt: isExempt ? 'Exempt' : '',
    }
  },
})
