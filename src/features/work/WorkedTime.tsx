/*
 * Splits a total into hours and minutes and writes both as large figures, each followed by its
 * translated unit in small text. Whatever the caller passes as children stands inside the same
 * output element, which assistive technology treats as a live status.
 */
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { hoursAndMinutes } from '#/features/work/workTime.ts'

/**
 * Each large line is 3rem high: 2.5rem times 1.2.
 */
const large = { fontSize: '2.5rem', lineHeight: 1.2 }

/** The time that a day's entries amount to, in large figures. */
export function WorkedTime({ total, children }: { total: number; children?: ReactNode }) {
  const { t } = useTranslation('timesheet-details')
  const { hours, minutes } = hoursAndMinutes(total)
  return (
    <Box component="output" sx={{ display: 'block' }}>
      <AppTypography component="p" variant="body2">
        <AppTypography component="span" styleCustom={large}>
          {hours}
        </AppTypography>
        {` ${t('hoursLable')} `}
        <AppTypography component="span" styleCustom={large}>
          {minutes}
        </AppTypography>
        {` ${t('minutesLable')}`}
      </AppTypography>
      {children}
    </Box>
  )
}
