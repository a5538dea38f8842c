/*
 * Defines two papers of one client, each split into two steps. The first steps spread `page`, the
 * second ones `lastPage`, which adds the sign text and the employer to the same settings. Lists
 * run on from one step to the next by a start number, so a change to the entries of a first step
 * can call for another start in the second.
 */
import { bold, entry, link, list, paragraph, rich } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

const page = {
  ns: ['onboardingCommon', 'onboardingClientForms'],
  title: '.header',
  subtitle: '.subtitle',
  // The word itself, not the name of a text. The `as const` below keep the literal types, which
  // would widen to `string` and `boolean` in a shared object.
  button: () => 'Continue',
  footer: 'button' as const,
  keepReading: true as const,
}

/** Each paper takes two steps; the second one is signed for both. */
const lastPage = {
  ...page,
  sign: 'onboardingCommon:iHaveReceivedReadAgree',
  data: () => ({ employer: 'HALVEX' }),
}

export const CLIENT_FORMS_THERMOFISHER_NOTICE_1 = step({
  ...page,
  keys: 'onboardingClientForms:thermoFisher.notice',
  items: [
    rich('.paragraph1'),
    list('decimal', entry('.heading1', '.text1'), entry('.heading2', '.text2'), entry('.heading3', '.text3')),
  ],
})

/**
 * The texts appear in the order of the arguments, not of their numbers: `.paragraph10` belongs
 * between 2 and 3. The link is wrapped in a `paragraph`, as it is an element among names of texts.
 */
export const CLIENT_FORMS_THERMOFISHER_NOTICE_2 = step({
  ...lastPage,
  keys: 'onboardingClientForms:thermoFisher.noticeSecond',
  items: [
    list(
      { marker: 'decimal', start: 3 },
      entry(
        '.heading1',
        '.paragraph1',
        '.paragraph2',
        '.paragraph10',
        '.paragraph3',
        paragraph(link('.link')),
        '.paragraph4',
        '.paragraph5',
        '.paragraph6',
        '.paragraph7',
        '.paragraph8',
      ),
      entry('.heading2', '.paragraph9'),
    ),
  ],
})

export const CLIENT_FORMS_THERMOFISHER_DISCLOSURE_1 = step({
  ...page,
  keys: 'onboardingClientForms:thermoFisher.nonDisclosureAgreement',
  items: [
    bold('.paragraph1'),
    rich('.paragraph'),
    list('decimal', entry('.heading2', '.paragraph2', '.paragraph3', '.paragraph4')),
  ],
})

/**
 * The first step has one entry, number 1, so this list starts at 2 and its four entries are
 * numbered 2 to 5.
 */
export const CLIENT_FORMS_THERMOFISHER_DISCLOSURE_2 = step({
  ...lastPage,
  keys: 'onboardingClientForms:thermoFisher.nonDisclosureAgreementFinal',
  items: [
    list(
      { marker: 'decimal', start: 2 },
      entry('.heading1', '.paragraph1'),
      entry('.heading2', '.paragraph2'),
      entry('.heading3', '.paragraph3'),
      entry('.heading4', '.paragraph4'),
    ),
  ],
})
