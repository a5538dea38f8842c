import type { ComponentType } from 'react'
import { heading, italic, mailLink } from '#/onboarding/kit/blocks.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import type { Row, Start } from '#/onboarding/kit/row.ts'
import { step } from '#/onboarding/kit/step.tsx'

const ns = ['onboardingDisclosure_states', 'onboardingCommon']

/** A notice of the state that the new hire works in; its texts lie below its name, such as "paidFamilyLeaveNY". */
export const stateNotice = <A extends object>(
  name: string,
  row: Start<A> & Omit<Row<NoInfer<A>>, 'ns' | 'keys'>,
): ComponentType<OnboardingProps> => step<A>({ ns, keys: `onboardingDisclosure_states:${name}`, ...row })

export const question = (text: string) => italic(heading(text, 3))

/** The mail address for questions about the onboarding. */
export const hubMail = mailLink('onboardingCommon:theHubEmail')
