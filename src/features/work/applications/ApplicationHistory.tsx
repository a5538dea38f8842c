/*
 * Draws the events of an application as a vertical timeline, newest on top. The order comes from
 * the shared sorting function, and the marking relies on it: whatever stands at index 0 gets the
 * coloured dot and counts as the current step.
 */
import Box from '@mui/material/Box'
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'
import { SectionTitle } from '#/components/lists/SectionTitle.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { newestFirst } from '#/features/work/applications/applicationHistory.ts'
import { formatDate } from '#/i18n/dates.ts'
import type { Application } from '#/lib/records/assignment.ts'

/**
 * The English locale is set on the date itself, so the names of days and months don't follow the
 * app's language. A missing date becomes null because dayjs reads undefined as now, which would
 * date the event today; null gives an invalid date instead.
 */
const englishDate = (date: string) => formatDate(dayjs(date ?? null).locale('en'), 'ddd MMM DD YYYY')

/** What has happened to an application; the latest event is marked. */
export function ApplicationHistory({ application }: { application: Application }) {
  const { t } = useTranslation('application-details')
  const events = newestFirst(application)
  // Without events the title is left out as well.
  if (!events.length) return null
  return (
    <section>
      <SectionTitle title={t('yourApplicationHistory')} />
      <Box component="ol" sx={{ margin: 0, padding: 0, listStyle: 'none' }}>
        {events.map(({ createdAt, title }, index) => (
          <Box
            key={index}
            component="li"
            aria-current={index === 0 ? 'step' : undefined}
            sx={{
              position: 'relative',
              padding: '0 0 1rem 2rem',
              '&::before, &:not(:last-of-type)::after': { content: '""', position: 'absolute' },
              '&::before': {
                left: 4,
                top: 4,
                width: 12,
                height: 12,
                borderRadius: '50%',
                backgroundColor: index === 0 ? 'primary.main' : 'grey.400',
              },
              '&:not(:last-of-type)::after': { left: 9, top: 20, bottom: 0, width: 2, backgroundColor: 'grey.300' },
            }}
          >
            <AppTypography variant="caption" color="textSecondary" sx={{ display: 'block' }}>
              {englishDate(createdAt)}
            </AppTypography>
            <AppTypography variant="body1">{title}</AppTypography>
          </Box>
        ))}
      </Box>
    </section>
  )
}
