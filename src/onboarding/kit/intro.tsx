import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { PicturePage } from '#/onboarding/kit/PicturePage.tsx'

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
      <PicturePage
        ns={[ns]}
        flow={props}
        picture={picture}
        title={t(title)}
        text={t(text)}
        onClose={() => props.goBack(undefined, refetches)}
        onNext={() => props.changeToNextStep()}
      />
    )
  }
