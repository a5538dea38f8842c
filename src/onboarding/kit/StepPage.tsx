import Button from '@mui/material/Button'
import Box from '@mui/material/Box'
import Fade from '@mui/material/Fade'
import { type MouseEvent, type ReactNode, useEffect, useState } from 'react'
import { flushSync } from 'react-dom'
import { useTranslation } from 'react-i18next'
import { useFocusReturn } from '#/components/hooks/useFocusReturn.ts'
import { BottomFixedBox } from '#/onboarding/kit/BottomFixedBox.tsx'
import { CircularProgressButton } from '#/onboarding/kit/CircularProgressButton.tsx'
import type { SheetState } from '#/onboarding/kit/ESignatureDialog.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { OnboardingHeader, type OnboardingHeaderProps } from '#/onboarding/kit/OnboardingHeader.tsx'
import { OnboardingTemplate } from '#/onboarding/kit/OnboardingTemplate.tsx'
import { RaisedButton } from '#/onboarding/kit/RaisedButton.tsx'
import { useTextsRead } from '#/components/hooks/useTextsRead.ts'
import { WaitingPage } from '#/onboarding/kit/WaitingPage.tsx'
import { useReadToEnd } from '#/onboarding/kit/useReadToEnd.ts'

export interface StepPageProps extends OnboardingHeaderProps {
  /** Whose texts the page shows. Nobody reads, or signs, a page of keys: without them it asks for them again. */
  ns: string[]
  flow: Pick<OnboardingProps, 'isPageLoading' | 'percentage'>
  /** What leads on: round with the progress around it, or a full-width button. A page without one has other ways out. */
  footer?: 'round' | 'button' | false
  buttonText?: string
  /** The content leads on too: on a small phone it gets the footer's room. */
  footerGivesWay?: true
  isDisabled?: boolean
  /** A further way on, below the button. */
  otherWay?: ReactNode
  /** What the button does, after the signature where there is a sheet. */
  onNext?: () => void
  /** Can keep the button from doing it. */
  mayGoOn?: () => boolean
  /** The dialog in which the page is signed. */
  sheet?: (state: SheetState) => ReactNode
  /** The button opens once the page has been read; it, or this alone, brings the button that reads on. */
  reads?: boolean
  keepReading?: boolean
  /** How far from the page's end counts as read, in pixels. */
  margin?: number
  children: ReactNode
}

/** A page of the onboarding, with its ways out and on. It opens at its top. */
export function StepPage(props: StepPageProps) {
  const { t } = useTranslation('common')
  const texts = useTextsRead(props.ns, true)
  if (texts.data) return <WrittenPage {...props} />
  const { onClose = props.onBack } = props
  return <WaitingPage from={texts} failure={t('noTexts')} onClose={onClose} />
}

function WrittenPage(props: StepPageProps) {
  const { flow, footer = 'round', buttonText, isDisabled, onNext, mayGoOn, sheet, reads, margin, children } = props
  const { look, title, subtitle, onClose, onBack, wayOut, help, keepReading = reads } = props
  const [isSheetOpen, openSheet] = useState(false)
  const { isRead, readOn } = useReadToEnd({ margin, isGated: reads })
  const keepFocus = useFocusReturn(flow.isPageLoading)
  useEffect(() => {
    window.scrollTo({ top: 0, behavior: 'instant' })
  }, [])

  const goOn = () => {
    keepFocus()
    onNext?.()
  }
  const press = () => {
    if (mayGoOn && !mayGoOn()) return
    if (sheet) openSheet(true)
    else goOn()
  }
  const sign = () => {
    // The page's button gets the focus back before the completion closes it.
    flushSync(() => openSheet(false))
    goOn()
  }
  const isOff = flow.isPageLoading || isDisabled || (reads && !isRead)
  return (
    <OnboardingTemplate
      isPlain={look === 'plain'}
      isLoading={flow.isPageLoading}
      header={<OnboardingHeader {...{ look, title, subtitle, onClose, onBack, wayOut, help }} />}
      footer={
        (footer || keepReading) && (
          <BottomFixedBox
            look={footer ? (look === 'plain' ? 'flat' : 'raised') : 'transparent'}
            givesWay={props.footerGivesWay}
          >
            {keepReading && <KeepReadingButton isShown={!isRead} onClick={readOn} />}
            {footer === 'round' && (
              <CircularProgressButton
                timeLeftText={buttonText}
                percentage={flow.percentage}
                disabled={isOff}
                onClick={press}
              />
            )}
            {footer === 'button' && (
              <Button variant="contained" size="large" disabled={isOff} onClick={press}>
                {buttonText}
              </Button>
            )}
            {props.otherWay}
          </BottomFixedBox>
        )
      }
    >
      {children}
      {sheet?.({ open: isSheetOpen, onClose: () => openSheet(false), onSign: sign })}
    </OnboardingTemplate>
  )
}

interface KeepReadingButtonProps {
  isShown: boolean
  onClick: (covered: number) => void
}

/** Floats just above the footer and scrolls the page on, until its end is in view. */
function KeepReadingButton({ isShown, onClick }: KeepReadingButtonProps) {
  const { t } = useTranslation('onboardingCommon')
  const readOn = ({ currentTarget }: MouseEvent) => onClick(currentTarget.closest('footer')?.offsetHeight ?? 0)
  return (
    <Box sx={{ position: 'absolute', bottom: '100%', padding: '0.75rem' }}>
      <Fade in={isShown} timeout={300} unmountOnExit>
        <RaisedButton text={t('keepReading')} onClick={readOn} />
      </Fade>
    </Box>
  )
}
