/*
 * Declares the drug testing step, a numbered list whose second and fourth points hold bullets of
 * their own. Their text keys are built from numbers: 21 gives '.bullet21label' and
 * '.bullet21Text', while 41 gives just '.bullet41'.
 */
import { entry, heading, item, list, rich, runs, words } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

export const DISCLOSURE_DRUG = step({
  ns: ['onboardingDisclosure', 'onboardingCommon'],
  keys: 'onboardingDisclosure:drugTesting',
  footer: 'button',
  reads: true,
  items: [
    heading('.subtitle'),
    list(
      'decimal',
      item('.li1'),
      <li>
        {words('.li2')}
        {list('disc', ...[21, 22, 23, 24].map((number) => entry(`.bullet${number}label`, `.bullet${number}Text`)))}
      </li>,
      item('.li3'),
      <li>
        {words('.li4')}
        {list('disc', ...[41, 42, 43, 44, 45].map((number) => item(`.bullet${number}`)))}
      </li>,
    ),
    rich('.text', ...runs(3)),
  ],
  sign: 'onboardingCommon:iHaveReceivedReadAgree',
})
