/*
 * Defines Colorado's notice on breaks and working time, whose centre is a table of shift lengths.
 */
import { heading, link, rich, runs, table, underlined } from '#/onboarding/kit/blocks.tsx'
import { hubMail, stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'

/** A line of the table: how long the shift is, and the meals and breaks that it brings. */
const line = (name: string) => [`.hoursOfwork.${name}`, `.mealsAndBreaks.${name}`]

/**
 * The head and the rows of the table come from the same helper, so line('over22') yields
 * ".hoursOfwork.over22" and ".mealsAndBreaks.over22". A new row needs both texts under the same
 * last name.
 */
export const STATE_FORMS_BREAKS_CO = stateNotice('breaksAndTimePoliciesCO', {
  footer: 'button',
  reads: true,
  items: [
    rich('.text', ...runs(7)),
    table({
      head: line('name'),
      rows: [
        line('lessThan2'),
        line('between2and6'),
        line('between6and10'),
        line('between10and14'),
        line('between14and18'),
        line('between18and22'),
        line('over22'),
      ],
    }),
    underlined(heading('.forNonExemptEmployees')),
    rich(
      '.text2',
      'paragraphText',
      link('.link', { scheme: '' }),
      'paragraphText',
      hubMail,
      'paragraphText',
      hubMail,
      ...runs(4),
      hubMail,
      ...runs(2),
    ),
  ],
  sign: 'onboardingCommon:signElectronicallyText',
})
