/*
 * Shows a timesheet as a card that links to its details, with its period on the left and its
 * status on the right. The map of status signs also decides the colour of the status, and it is
 * exported so that other views show the same signs.
 */
import ChatBubbleOutline from '@mui/icons-material/ChatBubbleOutlineOutlined'
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { RejectedStatusIcon, WarningIcon } from '#/components/icons/fixedIcons.tsx'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { periodText } from '#/features/work/timesheets/timesheetLists.ts'
import { useTimesheetsConfig } from '#/features/work/workConfig.ts'
import { StatusType } from '#/lib/enumerations.ts'
import type { Timesheet } from '#/lib/records/timesheet.ts'

const { Submitted, Rejected, Overdue } = StatusType

/** The signs of the states that need the associate's attention. */
export const statusSigns: Partial<Record<StatusType, typeof WarningIcon>> = {
  [Rejected]: RejectedStatusIcon,
  [Overdue]: WarningIcon,
}

/**
 * An empty job title on the assignment falls back to the title of its job, since `||` skips empty
 * texts as well as missing ones.
 */
export function TimesheetCard({ timesheet }: { timesheet: Timesheet }) {
  const { t } = useTranslation('timesheets')
  const { useCaseManagementForComments } = useTimesheetsConfig()
  const { id, status, caseNumber, assignment } = timesheet
  const hasComments = useCaseManagementForComments && caseNumber && (status === Submitted || status === Rejected)
  // Undefined for states outside the map, which then get neither an icon nor the error colour.
  const Sign = statusSigns[status]
  return (
    <RecordCard
      title={assignment?.jobTitle || assignment?.job?.title}
      marks={hasComments && <ChatBubbleOutline fontSize="small" />}
      to={`/timesheet-details/${id}`}
      left={periodText(timesheet, t('monthLang'))}
      right={
        <Box
          sx={{
            display: 'flex',
            alignItems: 'center',
            gap: '0.5rem',
            color: Sign && 'error.dark',
            '& svg': { flexShrink: 0 },
          }}
        >
          {t(`status.${StatusType[status]}`)}
          {Sign && <Sign />}
        </Box>
      }
    />
  )
}
