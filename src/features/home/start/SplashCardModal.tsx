/*
 * Opens a full-screen welcome card over the start page until it has been closed once. A mark in
 * storage decides whether it may open, and the feature configuration supplies the card and can
 * switch it off. Closing sets the mark, so later mounts stay shut.
 */
import { useState } from 'react'
import { useLocation } from 'react-router'
import { FullScreenModal } from '#/components/dialogs/FullScreenModal.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { SplashNewsSlide } from '#/features/home/news/SplashNewsSlide.tsx'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import type { NewsItem } from '#/lib/records/news.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { getSplashCardShown, setSplashCardShown } from '#/store/storage.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface SplashCardConfig {
  isEnabled: boolean
  splashCard: NewsItem
}

/** Welcomes the user of a new installation, once. */
export function SplashCardModal() {
  const { pathname } = useLocation()
  const { isEnabled, splashCard } = useFeatureConfig<SplashCardConfig>(FeatureName.SplashCard)
  const { backgroundUrl } = useBrandTheme().designSystem.organisms.splashNews.landingPage
  // Read from storage on mount only; afterwards this state alone decides, and `close` has to
  // change both.
  const [isOpen, setOpen] = useState(() => !getSplashCardShown())

  const close = () => {
    setSplashCardShown()
    setOpen(false)
  }

  // Leaving here doesn't set the mark, so a card that gets configured later can still open.
  if (!isOpen || !isEnabled || !splashCard) return null
  return (
    <FullScreenModal
      isOpen
      ariaLabel={PageLocators.homePageLocators.aFirstPageMainMessageSplash}
      hasBackground={pathname === '/'}
      backgroundUrl={backgroundUrl}
      onCloseModal={close}
    >
      <SplashNewsSlide item={splashCard} onClose={close} buttonOutlined />
    </FullScreenModal>
  )
}
