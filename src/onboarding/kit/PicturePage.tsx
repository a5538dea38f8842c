/*
 * Lays out a plain step page with a centred illustration, title and text, then any further
 * children. The other props go on to StepPage unchanged.
 */
import type { ReactNode } from 'react'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { Illustration } from '#/onboarding/kit/Illustration.tsx'
import { StepTitle } from '#/onboarding/kit/OnboardingHeader.tsx'
import { StepPage, type StepPageProps } from '#/onboarding/kit/StepPage.tsx'

/**
 * The title is drawn below the picture, so the header gets none.
 */
interface PicturePageProps extends Omit<StepPageProps, 'look' | 'title' | 'subtitle' | 'children'> {
  /**
   * File name without its .svg ending, looked up among the onboarding images.
   */
  picture: string
  title: string
  text: string
  children?: ReactNode
}

/** A page that says one thing, below a picture of it. */
export function PicturePage({ picture, title, text, children, ...page }: PicturePageProps) {
  return (
    <StepPage {...page} look="plain">
      <Illustration name={picture} />
      <StepTitle align="center">{title}</StepTitle>
      <AppTypography variant="body2" component="p" sx={{ textAlign: 'center', textWrap: 'balance', lineHeight: 1.5 }}>
        {text}
      </AppTypography>
      {children}
    </StepPage>
  )
}
