/*
 * Turns the onboarding flow of the signed-in user into a card with a progress ring, texts and a
 * button, or into nothing. One kept read supplies the flow, and its current step picks the texts
 * and the link. Whether the card was wanted is written to storage after each answer and read back
 * while a later read is pending, where it decides if a skeleton holds the place.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Skeleton from '@mui/material/Skeleton'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { trackErrorTrace } from '#/api/reports/errorReporting.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { CircularProgressRing } from '#/components/progress/CircularProgressRing.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { homeCard } from '#/features/home/page/homeCard.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { readJson, writeJson } from '#/store/storage.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

const documents = '/onboarding/documents'

/** What the card says at a step, and where its button leads. */
const cardOf = (step?: string | null) => {
  // Null and undefined differ here: null, a flow without a current step, is the completed case,
  // while undefined, as before the flow has come, falls through to the last return.
  if (step === null) return { texts: 'onboardingCompleted', link: documents }
  if (step === 'GET_STARTED_INTRO') return { texts: 'getStartedIntro', link: '/onboarding' }
  if (step === 'PAYMENT_I9_CONFIRMED') {
    return { texts: 'paymentI9Confirmed', link: `${documents}?document_name=I9_AUTHORIZED_REPRESENTATIVE` }
  }
  return { texts: 'otherSteps', link: '/onboarding' }
}

/** How far a new associate is with the onboarding; gone ten days after its end. */
export function OnboardingHomeCard() {
  const { t } = useTranslation(['onboardingGeneral', 'onboarding'])
  const { homePage } = useBrandTheme().pages

  const { data: flow, status } = useKeptRead(
    (tenantId, userId) =>
      apiService.getOnboardingFlowForHome(tenantId, userId).catch((error: unknown) => {
        // The failure is reported and then thrown again, so that the read sees it as failed and
        // doesn't take undefined for its answer.
        trackErrorTrace(t('onboarding:homePageCard.error'))
        throw error
      }),
    'onboarding',
  )

  // A flow without an id never counts. A completed one counts only through its ten-day flag:
  // isCompleted true with the flag false gives false.
  const isWanted = Boolean(flow?.onboardingFlowId && (!flow.isCompleted || flow.isOnboardingFinishedWithinTenDays))
  useEffect(() => {
    // While the flow is undefined isWanted is false too; writing it then would wipe the stored
    // flag, and the next render would drop the skeleton.
    if (flow !== undefined) writeJson('hasOnboardingCard', isWanted)
  }, [flow, isWanted])

  // Whoever had the card last time sees its place while it loads: nothing is pushed down when it comes.
  const isLoading = flow === undefined && status === RequestStatus.pending && readJson('hasOnboardingCard')
  if (!isWanted && !isLoading) return null
  const { texts, link } = cardOf(flow?.currentStepKey)
  const text = (name: string) => {
    // A loading card renders the texts of 'otherSteps' inside the skeleton, which hides them but
    // takes its size from them.
    const words = t(`homePageCard.${texts}.${name}`)
    if (!isLoading) return words
    return (
      <Skeleton variant="rounded" component="span" sx={{ display: 'block' }}>
        <span>{words}</span>
      </Skeleton>
    )
  }
  return (
    <Box component="section" sx={{ display: 'grid', gap: '0.75rem', padding: '1rem', ...homeCard(homePage) }}>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: '1rem' }}>
        <CircularProgressRing
          size={60}
          thickness={2}
          progressPercentage={flow?.progressPercent}
          progressText=" "
          circularProgressColor={homePage.circularProgressColorSecondary}
          circularBackgroundColor={homePage.circularBackgroundColorSecondary}
          circularTextColor={homePage.circularTextColorSecondary}
        />
        <AppTypography component="h2" variant="h2" styleCustom={{ lineHeight: 1.3 }}>
          {text('header')}
        </AppTypography>
      </Box>
      <AppTypography variant="body2" component="div">
        {text('description')}
      </AppTypography>
      <Button component={Link} to={link} disabled={!flow} variant="outlined">
        {text('buttonText')}
      </Button>
    </Box>
  )
}
