/*
 * Shows three picture-and-text rows on a plain page and moves the flow on with an object read from
 * the environment. The rows render inside a StepTextsProvider built from the same t as the title,
 * so Rich is given just a key such as item1. The button parses the employer setting at the tap;
 * '{}' stands in for an unset or empty one, because JSON.parse fails on an empty text.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { Environment } from '#/lib/environment.ts'
import { Rich } from '#/onboarding/kit/blocks.tsx'
import { Illustration } from '#/onboarding/kit/Illustration.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { StepTitle } from '#/onboarding/kit/OnboardingHeader.tsx'
import { StepPage } from '#/onboarding/kit/StepPage.tsx'
import { stepTexts, StepTextsProvider } from '#/onboarding/kit/texts.tsx'

/**
 * The text key doubles as the React key of its row, so it must stay unique in this list.
 */
const rows = [
  { picture: 'benefits/experience', text: 'item1' },
  { picture: 'benefits/makeMoney', text: 'item2' },
  { picture: 'benefits/getInTheDoor', text: 'item3' },
]

/** What it takes to start working. Completing it records who the employer is. */
function GetStartedIntroStep(props: OnboardingProps) {
  const { t } = useTranslation('onboardingGetStarted')
  return (
    <StepPage
      ns={['onboardingGetStarted']}
      flow={props}
      look="plain"
      onClose={() => props.goBack()}
      footer="button"
      buttonText={t('readyToWork')}
      onNext={() => props.changeToNextStep(JSON.parse(Environment.employer || '{}') as object)}
    >
      <StepTitle>{t('whatDoIneedToBecome')}</StepTitle>
      <StepTextsProvider value={stepTexts(t)}>
        {rows.map(({ picture, text }) => (
          <Box key={text} sx={{ display: 'flex', gap: '1.25rem', alignItems: 'flex-start' }}>
            <Illustration name={picture} width={60} height={53} />
            <Rich text={text} />
          </Box>
        ))}
      </StepTextsProvider>
    </StepPage>
  )
}

export { GetStartedIntroStep as GET_STARTED_INTRO }
