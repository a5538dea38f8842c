/*
 * Draws the stages of an application as a row of arrows, coloured as far as the application has
 * come. Stages and labels both come from the names of the status enumeration, so each name needs a
 * translation under the same key.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { ApplicationStatus } from '#/lib/enumerations.ts'
import { namesOf } from '#/lib/constantTable.ts'

/** The tip of one arrow lies in the notch of the next. */
const arrow = 'polygon(0 0, calc(100% - 6px) 0, 100% 50%, calc(100% - 6px) 100%, 0 100%, 6px 50%)'

/** The stages of an application; those up to its own are done. */
export function ApplicationStatusStepper({ status = ApplicationStatus.submitted }: { status?: ApplicationStatus }) {
  const { t } = useTranslation('application')
  // The grid has three columns, one for each stage; a fourth name in the enumeration would wrap to
  // a second row.
  return (
    <Box
      component="ol"
      sx={{ display: 'grid', gridTemplateColumns: 'repeat(3, 1fr)', margin: 0, padding: 0, listStyle: 'none' }}
    >
      {namesOf(ApplicationStatus).map((name) => {
        // Compares numbers, so the values of the enumeration must rise with the progress of an
        // application. The stage it is at counts as done too.
        const isDone = ApplicationStatus[name] <= status
        return (
          <Box key={name} component="li" aria-current={ApplicationStatus[name] === status ? 'step' : undefined}>
            <Box sx={{ height: 12, clipPath: arrow, backgroundColor: isDone ? 'primary.main' : 'grey.300' }} />
            <AppTypography
              component="span"
              variant="caption"
              color={isDone ? 'textPrimary' : 'textSecondary'}
              sx={{ display: 'block', paddingTop: '0.25rem', textAlign: 'center' }}
            >
              {t(name)}
            </AppTypography>
          </Box>
        )
      })}
    </Box>
  )
}
