/*
 * Shows three slides in a swipe carousel, each with a picture, a heading and a paragraph. The
 * component holds the active index and the carousel reports changes through onActive, so the index
 * has one owner. Each slide wraps its content in a provider made from its own text prefix, since
 * link is given only short keys such as '.here'. Going on and closing don't depend on which slide
 * is showing.
 */
import Box from '@mui/material/Box'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { SwipeCarousel } from '#/components/controls/SwipeCarousel.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { link } from '#/onboarding/kit/blocks.tsx'
import { Illustration } from '#/onboarding/kit/Illustration.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { StepTitle } from '#/onboarding/kit/OnboardingHeader.tsx'
import { StepPage } from '#/onboarding/kit/StepPage.tsx'
import { stepTexts, StepTextsProvider } from '#/onboarding/kit/texts.tsx'

/**
 * texts is the prefix of a slide's translations, so the first slide reads
 * '300_onboarding_i9-splash1.heading', and it is also the slide's React key. Where hasLink is left
 * out it is undefined, and React renders nothing in the link's place.
 */
const slides = [
  { picture: 'i9Form', texts: '300_onboarding_i9-splash1' },
  { picture: 'i9Papers', texts: '302_onboarding_i9-splash3', hasLink: true },
  { picture: 'i9Visit', texts: '303_onboarding_i9-splash4' },
]

/** What the I-9 is, in three pictures. */
function I9DetailsStep(props: OnboardingProps) {
  const { t } = useTranslation(['onboardingI9Forms', 'onboardingCommon'])
  const [active, setActive] = useState(0)
  return (
    <StepPage
      ns={['onboardingI9Forms', 'onboardingCommon']}
      flow={props}
      look="plain"
      onClose={() => props.goBack()}
      onNext={() => props.changeToNextStep()}
    >
      <SwipeCarousel isInPage active={active} onActive={setActive}>
        {slides.map(({ picture, texts, hasLink }) => (
          <StepTextsProvider key={texts} value={stepTexts(t, texts)}>
            <Box
              sx={{
                // The dots stay where they are, and on a small phone in view.
                minHeight: 'min(27rem, 100dvh - 14rem)',
                display: 'grid',
                alignContent: 'start',
                justifyItems: 'center',
                gap: '1.25rem',
                textAlign: 'center',
                textWrap: 'balance',
                color: 'primary.main',
              }}
            >
              <Illustration name={picture} />
              <StepTitle align="center">{t(`${texts}.heading`)}</StepTitle>
              <AppTypography component="p" variant="body2" sx={{ lineHeight: 1.5 }}>
                {t(`${texts}.paragraph_1`)} {hasLink && link('.here', { address: '.link', scheme: '' })}
              </AppTypography>
            </Box>
          </StepTextsProvider>
        ))}
      </SwipeCarousel>
    </StepPage>
  )
}

export { I9DetailsStep as I9_FORMS_DETAILS }
