import type { ReactElement } from 'react'
import { formatCurrency } from '#/lib/money.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { formatDollars, inCents, isAmount, worth } from '#/onboarding/kit/amounts.ts'
import { heading } from '#/onboarding/kit/blocks.tsx'
import { asked, type Context, type Item } from '#/onboarding/kit/row.ts'
import { configuredLabel, inConfiguredOrder } from '#/onboarding/tax/configured.ts'

interface Counts {
  /** How many, or nothing as long as no number was picked. */
  underAge: string
  overAge: string
  /** The amounts follow from the counts. */
  autoCalculate: boolean
  deductionsUnderAge: string
  deductionsOverAge: string
  deductionsTotal: string
}

export interface Dependents extends Counts {
  isClaiming: boolean
  hasDependents: boolean
}

export const noCounts: Counts = {
  underAge: '',
  overAge: '',
  autoCalculate: true,
  deductionsUnderAge: '',
  deductionsOverAge: '',
  deductionsTotal: '',
}

export const noDependents: Dependents = { isClaiming: true, hasDependents: false, ...noCounts }

/** Whether the counts are asked for. */
export const isOpen = ({ isClaiming, hasDependents }: Dependents) => isClaiming && hasDependents

const amountFor = (count: string, each: number) => count && formatDollars(String(Number(count) * each))

const total = ({ deductionsUnderAge: one, deductionsOverAge: other }: Counts) =>
  one || other ? formatDollars(formatCurrency(inCents(worth(one) + worth(other)), 'en-US', '')) : ''

export const workOut = (counts: Counts) => {
  const amounts = {
    deductionsUnderAge: amountFor(counts.underAge, 2000),
    deductionsOverAge: amountFor(counts.overAge, 500),
  }
  return { ...amounts, deductionsTotal: total({ ...counts, ...amounts }) }
}

/** Only the amount whose count has changed is new: the other one may stem from the federal form. */
const followCount = (count: 'underAge' | 'overAge') => (now: Dependents) => {
  if (!now.autoCalculate) return {}
  const amount = count === 'underAge' ? 'deductionsUnderAge' : 'deductionsOverAge'
  const changed = { ...now, [amount]: workOut(now)[amount] }
  return { [amount]: changed[amount], deductionsTotal: total(changed) }
}

const missing = (amount: string) => amount === '' && 'validation:mixed:required'

const totalError = (answers: Dependents) =>
  missing(answers.deductionsTotal) ||
  (worth(answers.deductionsTotal) !== worth(total(answers)) && 'validation:mustBeEqual')

export const isComplete = (answers: Dependents) => {
  const { underAge, overAge, deductionsUnderAge, deductionsOverAge, deductionsTotal } = answers
  const numbers = [underAge, overAge, deductionsUnderAge, deductionsOverAge, deductionsTotal]
  return numbers.every((number) => number !== '' && isAmount(number)) && !totalError(answers)
}

const upToTen = Array.from({ length: 11 }, (_, count) => ({ value: String(count) }))

/** An amount that can be typed while it isn't worked out. */
const amountField = (
  input: 'deductionsUnderAge' | 'deductionsOverAge' | 'deductionsTotal',
  text: string,
  error: (answers: Dependents) => string | false = (answers) => missing(answers[input]),
): Item<Dependents>[] => [
  {
    input,
    text,
    type: 'amount',
    entry: formatDollars,
    disabled: ({ autoCalculate }) => autoCalculate,
    error: (answers) => !answers.autoCalculate && error(answers),
    judges: ['deductionsTotal'],
  },
]

const countField = (choose: 'underAge' | 'overAge', text: string): Item<Dependents>[] => [
  { choose, text, look: 'list', options: upToTen, also: followCount(choose) },
]

const countsForm = (context: Context): Item<Dependents>[] => {
  const name = FeatureName.OnboardingDependents
  const label = configuredLabel(name, 'autoCalculate', context)
  return inConfiguredOrder<Dependents>(name, context, {
    underAge: countField('underAge', '.question1'),
    overAge: countField('overAge', '.question2'),
    autoCalculate: [
      ...(label ? [heading('.subtitle3')] : []),
      {
        toggle: 'autoCalculate',
        text: label ? () => label : '.subtitle3',
        also: (now) => (now.autoCalculate ? workOut(now) : {}),
      },
    ],
    deductionsUnderAge: amountField('deductionsUnderAge', '.multiplyFactor1'),
    deductionsOverAge: amountField('deductionsOverAge', '.multiplyFactor2'),
    deductionsTotal: amountField('deductionsTotal', '.multiplyFactor3', totalError),
  })
}

interface DependentsPage<A> {
  /** What the form starts with, whenever it is opened. */
  fresh?: Counts
  /** The texts of No and Yes, if not the usual ones. */
  names?: [no: string, yes: string]
  /** What else is asked before the form is offered. */
  before?: Item<A>[]
  /** What helps to work out the amounts. */
  links: ReactElement[]
}

/** The questions that open the form, the form itself, and its help. The texts lie where the row's own do. */
export const dependentsItems = <A extends Dependents>(
  answers: Dependents,
  context: Context,
  { fresh = noCounts, names, before = [], links }: DependentsPage<A>,
): Item<A>[] => {
  const startOver = () => fresh
  const claim: Item<Dependents> = { toggle: 'isClaiming', text: '.switchLabel1', also: startOver }
  const question: Item<Dependents> = { yesNo: 'hasDependents', text: '.subtitle2', names, also: startOver }
  const form: Item<Dependents>[] = [...countsForm(context)]
  if (links.length) form.push({ help: '.needHelpCalculating', links })
  const after = [question, ...(answers.hasDependents ? form : [])]
  return [...asked<Dependents, A>([claim]), ...(answers.isClaiming ? [...before, ...asked<Dependents, A>(after)] : [])]
}

/** The form's answers as the backend keeps them. */
export const countsData = (answers: Dependents) => ({
  underAge: Number(answers.underAge),
  overAge: Number(answers.overAge),
  autoCalculate: answers.autoCalculate,
  deductionsUnderAge: worth(answers.deductionsUnderAge),
  deductionsOverAge: worth(answers.deductionsOverAge),
  deductionsTotal: worth(answers.deductionsTotal),
})
