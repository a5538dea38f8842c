/*
 * Renders the buttons under a timesheet: one that opens its case for comments, and a save and
 * submit pair while it is editable. Both conditions are independent, so there may be three
 * buttons, or none. Saving and submitting are left to the caller.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { isEditable } from '#/features/work/timesheets/timesheetFacts.ts'
import { useTimesheetsConfig } from '#/features/work/workConfig.ts'
import type { Timesheet } from '#/lib/records/timesheet.ts'

interface TimesheetButtonsProps {
  timesheet: Timesheet
  onSave: () => void
  onSubmit: () => void
  /**
   * Disables submit alone; saving stays possible.
   */
  isSubmitClosed: boolean
}

/** What can be done with a timesheet as a whole. */
export function TimesheetButtons({ timesheet, onSave, onSubmit, isSubmitClosed }: TimesheetButtonsProps) {
  const { t } = useTranslation('timesheet-details')
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const { useCaseManagementForComments } = useTimesheetsConfig()
  const { caseNumber } = timesheet
  // The button that calls this appears just when there is a case number, so the path can't end in
  // "undefined". The current path goes along as the way back.
  const openComments = () => navigate(`/contact-us/case-details/${caseNumber}`, { state: { backPath: pathname } })
  return (
    <>
      {useCaseManagementForComments && caseNumber && (
        <Button variant="outlined" size="large" onClick={() => void openComments()}>
          {t('openComments')}
        </Button>
      )}
      {isEditable(timesheet) && (
        <>
          <Button variant="outlined" size="large" onClick={onSave}>
            {t('saveReturnButtonLable')}
          </Button>
          <Button variant="contained" size="large" onClick={onSubmit} disabled={isSubmitClosed}>
            {t('submitLabel')}
          </Button>
        </>
      )}
    </>
  )
}
