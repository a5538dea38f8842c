import type { ComponentType } from 'react'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import type { Row, Start } from '#/onboarding/kit/row.ts'
import { step } from '#/onboarding/kit/step.tsx'

type StateRow<A> = Omit<Row<A>, 'ns' | 'keys'> & { ns?: string[] }

const ns = ['onboardingPayment_states', 'onboardingCommon']

/** A step of a state's withholding certificate; its texts lie below the state's, such as "MD.exemption". */
export const stateStep = <A extends object>(
  keys: string,
  row: Start<A> & StateRow<NoInfer<A>>,
): ComponentType<OnboardingProps> =>
  step<A>({ ns, keys: `onboardingPayment_states:${keys}`, title: '.title', subtitle: '.subtitle', ...row })
