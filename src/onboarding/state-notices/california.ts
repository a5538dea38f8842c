/*
 * Defines California's consumer credit notice: the frame, the starting answer and the record sent
 * come from the shared creditReport, and only the items are its own. The acknowledgement toggles
 * the agreement that creditReport starts as false.
 */
import { inset, list, rich } from '#/onboarding/kit/blocks.tsx'
import { acknowledgement, creditReport, person } from '#/onboarding/state-notices/creditReports.tsx'
import { stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'

export const STATE_FORMS_CONSUMER_CREDIT_REPORT_CA = stateNotice('consumerCreditReportCA', {
  ...creditReport,
  items: [
    rich('.paragraph_1'),
    person,
    rich('.paragraph_2'),
    list(
      'disc',
      '.list_1',
      inset(list('upper-latin', '.list_2')),
      '.list_3',
      inset(list('upper-latin', '.list_4')),
      '.list_5',
    ),
    rich('.paragraph_3'),
    acknowledgement,
  ],
})
