/*
 * Greets the user by first name on a picture page, with one more paragraph that a button folds out
 * and in. isExpanded drives whatever changes: the paragraph, the button's wording, its
 * aria-expanded, the turn of the arrow and the scroll afterwards.
 */
import ExpandIcon from '@mui/icons-material/ExpandMore'
import Button from '@mui/material/Button'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { PicturePage } from '#/onboarding/kit/PicturePage.tsx'
import { useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** Welcomes the new hire to the job that they were offered. */
function GetStartedOfferStep(props: OnboardingProps) {
  const { t } = useTranslation('onboardingGetStarted')
  // The profile may be missing from the store; without the empty object the destructuring would
  // throw.
  const { firstName } = useAppSelector((state) => state.auth.userProfile) ?? {}
  const { arrowColor } = useBrandTheme().pages.getStartedOnboarding
  const [isExpanded, expand] = useState(false)
  // Runs after React has put the paragraph into the page, so scrollHeight already includes it and
  // the jump ends at the new bottom. Folding in and the first render leave the scroll position
  // alone.
  useEffect(() => {
    if (isExpanded) window.scrollTo({ top: document.documentElement.scrollHeight, behavior: 'instant' })
  }, [isExpanded])
  return (
    <PicturePage
      ns={['onboardingGetStarted']}
      flow={props}
      picture="offer"
      title={`${firstName ?? ''}, ${t('welcomeToTheTeam')}`}
      text={t('weArePleasedToOffer')}
      onClose={() => props.goBack()}
      onNext={() => props.changeToNextStep()}
    >
      {isExpanded && (
        <AppTypography variant="body2" component="p" sx={{ textAlign: 'center', lineHeight: 1.5 }}>
          {t('aPriorCriminalHistory')}
        </AppTypography>
      )}
      <Button
        aria-expanded={isExpanded}
        onClick={() => expand(!isExpanded)}
        endIcon={<ExpandIcon sx={{ color: arrowColor, transform: isExpanded ? 'rotate(180deg)' : undefined }} />}
      >
        {t(isExpanded ? 'readLess' : 'readMore')}
      </Button>
    </PicturePage>
  )
}

export { GetStartedOfferStep as GET_STARTED_OFFER }
