import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { Illustration } from '#/onboarding/kit/Illustration.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { PageTitle } from '#/onboarding/kit/OnboardingHeader.tsx'
import { StepPage } from '#/onboarding/kit/StepPage.tsx'

interface Intro {
  ns: string
  picture: string
  title: string
  text: string
  /** Closing it asks the backend for the flow anew. */
  refetches?: true
}

/** Makes the page that opens a group of steps. */
export const intro = ({ ns, picture, title, text, refetches }: Intro): ComponentType<OnboardingProps> =>
  function IntroStep(props) {
    const { t } = useTranslation(ns)
    return (
      <StepPage
        ns={[ns]}
        flow={props}
        look="plain"
        onClose={() => props.goBack(undefined, refetches)}
        onNext={() => props.changeToNextStep()}
      >
        <Illustration name={picture} />
        <PageTitle isCentred>{t(title)}</PageTitle>
        <AppTypography variant="body2" component="p" sx={{ textAlign: 'center', lineHeight: 1.5 }}>
          {t(text)}
        </AppTypography>
      </StepPage>
    )
  }
