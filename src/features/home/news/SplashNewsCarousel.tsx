/*
 * Lays a full-screen carousel of news or tips over the home page and shows nothing when there are
 * none. The slide position and the wish for tips live in the store, while the name of the last
 * closed news group lives in storage with a copy in component state. Swiping, the slides' own
 * buttons and closing all move the position through the same store action.
 */
import Close from '@mui/icons-material/Close'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FullScreenModal } from '#/components/dialogs/FullScreenModal.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { useNews } from '#/data/news.ts'
import { SplashNewsSlide } from '#/features/home/news/SplashNewsSlide.tsx'
import { SwipeCarousel } from '#/components/controls/SwipeCarousel.tsx'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { shared } from '#/store/slices/shared.ts'
import { readText, writeText } from '#/store/storage.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/**
 * The last ones of a longer list are kept: of ten items the first two are dropped.
 */
const mostSlides = 8

/** The tenant's news over the home page, once for each group of them; or its tips, when the menu has asked for them. */
export function SplashNewsCarousel() {
  const { t } = useTranslation('splash-news')
  const dispatch = useAppDispatch()
  const { colors, designSystem } = useBrandTheme()
  const showTips = useAppSelector((state) => state.megaMenu.showTips)
  const slide = useAppSelector((state) => state.shared.carouselSlide)
  // Storage is read at mount. The state copy is what makes the news disappear on closing, as
  // writing to storage renders nothing anew.
  const [seen, setSeen] = useState(() => readText('splashNews'))

  const { name = '', news, tips } = useNews(showTips)
  // News without a group name isn't shown, since its closing could not be remembered.
  const unseen = name && name !== seen ? news : []
  const items = (tips.length ? tips : unseen).slice(-mostSlides)
  // The stored position may come from a longer list: position 5 with three items becomes 2. An
  // empty list gives -1, which the early return below catches before it is used.
  const active = Math.min(slide, items.length - 1)

  const turnTo = (carouselSlide: number) => dispatch(shared.actions.setCarouselSlide({ carouselSlide }))
  // The position goes back to 0 because it outlives this component in the store; the next group
  // would otherwise open in the middle.
  const close = () => {
    writeText('splashNews', name)
    setSeen(name)
    turnTo(0)
    dispatch(megaMenu.actions.setShowTips(false))
  }

  if (!items.length) return null
  const hasBackground = items[active]?.hasBackground
  return (
    <FullScreenModal
      isOpen
      ariaLabel={PageLocators.homePageLocators.aFirstPageMainMessageSplash}
      onCloseModal={close}
      hasBackground={hasBackground}
      backgroundUrl={designSystem.organisms.splashNews.landingPage.backgroundUrl}
      closeButton={{
        show: !hasBackground,
        icon: (
          <TenantIcon
            tenantVectorName={IconKey.Close}
            styleProps={{ fillColor: colors.primary }}
            otherwise={<Close />}
          />
        ),
        ariaLabel: t('aria-labels.close'),
      }}
    >
      <SwipeCarousel active={active} onActive={turnTo} hasDots={!hasBackground} height="90%">
        {items.map((item, index) => (
          <SplashNewsSlide
            key={item.title}
            item={item}
            isFirst={index === 0}
            onNext={index < items.length - 1 ? () => turnTo(index + 1) : undefined}
            onClose={close}
          />
        ))}
      </SwipeCarousel>
    </FullScreenModal>
  )
}
