/*
 * Shows one assignment as a title and a list of labelled facts. The id in the path picks the
 * assignment, Loaded hands it on once it is there, and factsOf turns it into a record of texts.
 * The screen walks through that record, so a new fact needs only a new key there and a translation
 * of the same name.
 */
import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useAssignment } from '#/data/assignments.ts'
import { formatDate } from '#/i18n/dates.ts'
import { ApproverTypeEnum } from '#/lib/enumerations.ts'
import { formatFullName } from '#/lib/people.ts'
import type { Assignment } from '#/lib/records/assignment.ts'

/**
 * The full names of the approvers of the wanted type in one text, so two matches give "first name,
 * second name". Without approvers, or without a match, the text is empty and the row shows its
 * label alone.
 */
const approversOf = ({ directApprovers }: Assignment, wanted: ApproverTypeEnum) =>
  (directApprovers ?? [])
    .filter(({ type }) => type === wanted)
    .map(({ approverUserFirstName, approverUserLastName }) =>
      formatFullName(approverUserFirstName, approverUserLastName),
    )
    .join(', ')

/**
 * Each key is at once the translation key of the label and the React key of the row, and the order
 * of the keys is the order on the page. Renaming one therefore changes which label is looked up.
 */
const factsOf = (assignment: Assignment) => {
  // Start and end are single moments that are each written twice, once as a day and once as a
  // time: 8:30 on the fifth of March fills startDate with the day and startTime with "08:30".
  const { contractedStartTime: start, contractedEndTime: end } = assignment
  return {
    startDate: formatDate(start, 'DD MMM YYYY'),
    startTime: formatDate(start, 'HH:mm'),
    endDate: formatDate(end, 'DD MMM YYYY'),
    endTime: formatDate(end, 'HH:mm'),
    clientContact: approversOf(assignment, ApproverTypeEnum.clientContact),
    consultantName: approversOf(assignment, ApproverTypeEnum.halvexContact),
  }
}

/** What has been agreed for an assignment. */
export function AssignmentDetailsScreen() {
  const { t } = useTranslation('job-application')
  const backPath = useBackPath('/job/my-assignments')
  const assignment = useAssignment(useParams().assignmentId)
  return (
    <PageLayout header={plainHeader('eventRequestId', { customScreenName: t('assignmentDetails'), backPath })}>
      <Loaded from={assignment}>
        {(loaded) => (
          <Column>
            <AppTypography component="h2" variant="h1" styleCustom={{ fontWeight: 300 }}>
              {loaded.job?.title}
            </AppTypography>
            <Divider />
            <Box component="dl" sx={{ display: 'grid', gap: '0.75rem', margin: 0 }}>
              {Object.entries(factsOf(loaded)).map(([name, value]) => (
                <AppTypography component="div" key={name} variant="body1">
                  <Box component="dt" sx={{ display: 'inline' }}>{`${t(name)}: `}</Box>
                  <Box component="dd" sx={{ display: 'inline', margin: 0, fontWeight: 'bold' }}>
                    {value}
                  </Box>
                </AppTypography>
              ))}
            </Box>
          </Column>
        )}
      </Loaded>
    </PageLayout>
  )
}
