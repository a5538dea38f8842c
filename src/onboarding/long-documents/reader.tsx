import ArrowBackIcon from '@mui/icons-material/ArrowBack'
import ArrowForwardIcon from '@mui/icons-material/ArrowForward'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { keyframes } from '@mui/material/styles'
import { Fragment, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StepTitle } from '#/onboarding/kit/OnboardingHeader.tsx'
import { StepPage } from '#/onboarding/kit/StepPage.tsx'
import { stepTexts, StepTextsProvider } from '#/onboarding/kit/texts.tsx'
import { type ContentItem, renderContentItem } from '#/onboarding/long-documents/content.tsx'
import type { PageViewProps } from '#/onboarding/long-documents/withPages.tsx'

export interface DocumentPage {
  page: number
  /** The key of its title. */
  heading: string
  /** Where its texts lie: '.x' is one of them. */
  keys: string
  content: ContentItem[]
}

/** The pages of a document, numbered from the first; each names the section of the texts that it is made of. */
export const documentPages = (keys: string, first: number, rows: [section: string, ...ContentItem[]][]) =>
  rows.map(([section, ...content], index): DocumentPage => {
    const own = `${keys}.${section}`
    return { page: first + index, heading: `${own}.header`, keys: own, content }
  })

const slideIn = keyframes({ from: { transform: 'translateX(100vw)' }, to: { transform: 'translateX(0)' } })

const slides = {
  '&.active-page__animated': { position: 'relative', animation: `${slideIn} 0.3s cubic-bezier(0.4, 0, 0.2, 1)` },
  '@media (prefers-reduced-motion: reduce)': { '&.active-page__animated': { animation: 'none' } },
}

const arrow = {
  variant: 'text',
  color: 'inherit',
  fullWidth: false,
  sx: { minHeight: 44, padding: '0 0.625rem' },
} as const

interface ReaderLook {
  ns: string[]
  /** The text of the button below the page. */
  next?: string
  isTitleInBody?: true
}

/** The view that shows these pages one after the other, and the index after the last. */
export const readerOf = (pages: DocumentPage[], { ns, next = 'onboardingCommon:next', isTitleInBody }: ReaderLook) =>
  function DocumentPageReader({ activePage, onClose, flow }: PageViewProps) {
    const { t } = useTranslation(ns)
    const [number, turnTo] = useState(activePage)
    const [isSliding, setSliding] = useState(false)
    const page = pages.find((one) => one.page === number)
    if (!page) return null

    const goOn = () => {
      if (page === pages.at(-1)) return onClose()
      // The title of the new page takes the focus that nobody has.
      if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
      window.scrollTo({ top: 0, behavior: 'instant' })
      turnTo(number + 1)
      setSliding(true)
    }
    const title = t(page.heading)
    return (
      <StepTextsProvider value={stepTexts(t, page.keys)}>
        <StepPage
          ns={ns}
          flow={flow}
          look="detail"
          title={isTitleInBody ? undefined : title}
          wayOut={
            <>
              <Button {...arrow} startIcon={<ArrowBackIcon />} onClick={onClose}>
                {t('onboardingCommon:index')}
              </Button>
              <Button {...arrow} endIcon={<ArrowForwardIcon />} onClick={goOn}>
                {t('onboardingCommon:next')}
              </Button>
            </>
          }
          footer={false}
        >
          {/* A page on its way in must not widen the window. */}
          <Box sx={{ overflow: isSliding ? 'hidden' : undefined }}>
            <Box
              className={isSliding ? 'active-page active-page__animated' : 'active-page'}
              onAnimationEnd={() => setSliding(false)}
              sx={{ display: 'flex', flexDirection: 'column', gap: '1.25rem', ...slides }}
            >
              {isTitleInBody && <StepTitle key={number}>{title}</StepTitle>}
              {page.content.map((item, index) => (
                <Fragment key={`${number} ${index}`}>{renderContentItem(item)}</Fragment>
              ))}
            </Box>
            <Button variant="contained" size="large" onClick={goOn} sx={{ marginTop: '1.25rem' }}>
              {t(next)}
            </Button>
          </Box>
        </StepPage>
      </StepTextsProvider>
    )
  }
