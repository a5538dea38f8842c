/*
 * Picks between two pages: one for a finished onboarding and one with the list of step groups. On
 * the latter, the page button and the stepper's entries share goOn, so they all lead to the same
 * place. The way out asks for confirmation, and its choice to finish later goes to /home in place
 * of the current history entry.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { OnboardingInProgress } from '#/onboarding/home/OnboardingInProgress.tsx'
import { StepGroupStepper } from '#/onboarding/home/StepGroupStepper.tsx'
import { CloseWithConfirmButton } from '#/onboarding/kit/CloseWithConfirmButton.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { pathOf } from '#/onboarding/kit/stepKeys.ts'
import { StepPage } from '#/onboarding/kit/StepPage.tsx'

interface OnboardingHomeProps extends OnboardingProps {
  /**
   * Taken out of the props before the rest is passed on, so neither page receives it.
   */
  isCompleted: boolean
}

/** How far the new hire is, and the way into the step that is due. */
export const OnboardingHome = ({ isCompleted, ...flow }: OnboardingHomeProps) =>
  isCompleted ? <OnboardingInProgress {...flow} /> : <OpenSteps {...flow} />

function OpenSteps(props: OnboardingProps) {
  const { t } = useTranslation(['onboardingGeneral', 'onboarding-keys'])
  const navigate = useNavigate()
  const { minutes, stepGroups, currentStepKey } = props
  // With a current step key, the route comes from pathOf and the key travels along in the router
  // state; without one, the user goes to the congratulations.
  const goOn = () =>
    currentStepKey
      ? void navigate(pathOf(currentStepKey), { state: { stepKey: currentStepKey } })
      : void navigate('/onboarding/congratulations')
  // activeIndex is the position of the first group whose nextGroupStep is the current key.
  // findIndex gives -1 when none matches, and the stepper then renders nothing. Zero or missing
  // minutes turn the button's text into Continue.
  return (
    <StepPage
      ns={['onboardingGeneral', 'onboarding-keys', 'onboardingCommon']}
      flow={props}
      title={t('progress.becomeAShiftWorker')}
      subtitle={t('progress.completeTheSteps')}
      wayOut={
        <CloseWithConfirmButton
          title={t('progress.areYouSure')}
          text={t('progress.youWontBeAbleToBook')}
          buttons={[
            { text: t('progress.keepGoing') },
            { text: t('progress.finishLater'), onClick: () => void navigate('/home', { replace: true }) },
          ]}
        />
      }
      buttonText={minutes ? `${minutes} minutes left` : 'Continue'}
      footerGivesWay
      onNext={goOn}
    >
      <AppTypography component="h2" variant="h4" sx={{ color: 'text.secondary' }}>
        {t('progress.pickupWhereYouLeftOff')}
      </AppTypography>
      <StepGroupStepper
        groups={stepGroups}
        activeIndex={stepGroups.findIndex(({ nextGroupStep }) => nextGroupStep === currentStepKey)}
        onOpen={goOn}
      />
    </StepPage>
  )
}
