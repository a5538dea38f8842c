import { string } from 'yup'
import { item, link, list } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

const isAddress = (text: string) => string().email().isValidSync(text)

/** Who may look at the new hire's papers in the company's place; whoever has nobody leaves the field empty. */
export const I9_AUTHORIZED_REPRESENTATIVE = step({
  ns: ['onboardingI9Forms', 'onboardingCommon', 'validation'],
  keys: 'authRepInstructions',
  reads: true,
  // The verification service leads back here, and whoever only goes on keeps their representative.
  start: ({ userData: { authorizedRepEmail = '' } }) => ({ authorizedRepEmail }),
  items: [
    '.text',
    list('decimal', item('.li_1', 'text', <strong>text</strong>, 'text')),
    {
      input: 'authorizedRepEmail',
      type: 'email',
      text: '.email',
      placeholder: '.email',
      error: ({ authorizedRepEmail }) => !isAddress(authorizedRepEmail) && 'validation:string.email',
    },
    list(
      { marker: 'decimal', start: 2 },
      item('.li_2'),
      item('.li_3', 'text', link('.here', { address: '.link', scheme: '' }), 'text'),
    ),
  ],
})
