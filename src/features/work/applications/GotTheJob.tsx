/*
 * Shows a self-starting animation, which a click doesn't pause, above a heading and a paragraph
 * from the 'application-details' translations. It takes no props and keeps no state, so whoever
 * renders it decides when there is something to celebrate.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { LottieAnimation } from '#/components/icons/animation/LottieAnimation.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

/** Celebrates an application that has led to a job. */
export function GotTheJob() {
  const { t } = useTranslation('application-details')
  return (
    <Box sx={{ display: 'grid', gap: '1rem', paddingTop: '2rem', textAlign: 'center' }}>
      <LottieAnimation document="gotTheJob" width={120} height={90} shouldAutoPlay isClickToPauseDisabled />
      <AppTypography component="h2" variant="h2">
        {t('congratulationsYouHaveGotTheJob')}
      </AppTypography>
      <AppTypography component="p" variant="body1">
        {t('congratulationsMessage')}
      </AppTypography>
    </Box>
  )
}
