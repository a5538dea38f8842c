import type { ComponentType } from 'react'
import { flags } from '#/onboarding/kit/flags.ts'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import type { Choice, Item, Row, Start } from '#/onboarding/kit/row.ts'
import { step } from '#/onboarding/kit/step.tsx'

type StateRow<A> = Omit<Row<A>, 'ns' | 'keys'> & { ns?: string[] }

const ns = ['onboardingPayment_states', 'onboardingCommon']

/** A step of a state's withholding certificate; its texts lie below the state's, such as "MD.exemption". */
export const stateStep = <A extends object>(
  keys: string,
  row: Start<A> & StateRow<NoInfer<A>>,
): ComponentType<OnboardingProps> =>
  step<A>({ ns, keys: `onboardingPayment_states:${keys}`, title: '.title', subtitle: '.subtitle', ...row })

interface Answers {
  status: string
}

interface StatusRow {
  button?: string
  above?: Item<Answers>[]
  /** The filing statuses: each has its field on the certificate, and is named by it. */
  statuses: Choice<Answers>['options']
  below?: Item<Answers>[]
}

/** A step that asks for the filing status and nothing else. */
export const filingStatusStep = (keys: string, row: StatusRow) => {
  const { button = '.timeLeftText', above = [], statuses, below = [] } = row
  return stateStep<Answers>(keys, {
    button,
    start: { status: '' },
    items: [...above, { choose: 'status', options: statuses }, ...below],
    ready: ({ status }) => status !== '',
    data: ({ status }) =>
      flags(
        status,
        statuses.map(({ value }) => value),
      ),
  })
}
