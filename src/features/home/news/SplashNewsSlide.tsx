/*
 * Draws one slide of the splash news: picture, title, description and one or two buttons. The
 * item's texts and its picture address go through translation first, and the address is then
 * resolved into two sizes from which the browser chooses. Whether a next slide exists decides
 * between a button that moves on and one that closes, and a slide with a background takes its
 * colours from the brand's landing page theme.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import type { SyntheticEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { ShadowStyles } from '#/components/text/palette.ts'
import { pictureAddresses } from '#/features/home/news/pictureAddresses.ts'
import { imagesBasePath } from '#/lib/addresses.ts'
import type { NewsItem } from '#/lib/records/news.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

const locators = PageLocators.homePageLocators

/**
 * The slide keeps no state of its own; the parent tells it where it stands and acts on its
 * buttons.
 */
interface SplashNewsSlideProps {
  item: NewsItem
  /**
   * Has an effect only on a slide with a background that has a next one: it gives the continue
   * button the landing colour and adds a second button to skip the rest.
   */
  isFirst?: boolean
  /** Without it this is the last slide, or the only one. */
  onNext?: () => void
  /**
   * Called by the closing button of the last slide and by the skip button of the first.
   */
  onClose: () => void
  /**
   * Affects the closing button alone: outlined instead of filled, and in the landing colour if the
   * slide has a background.
   */
  buttonOutlined?: boolean
}

/**
 * Puts the default avatar in place of a picture that fails to load. The srcset must be emptied, as
 * the browser prefers it to src. The empty srcset also marks that the change was made: should the
 * avatar fail too, the handler returns at once instead of setting it again and again.
 */
const showAvatar = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  if (!currentTarget.srcset) return
  currentTarget.srcset = ''
  currentTarget.src = `${imagesBasePath}/shared/default-avatar.png`
}

/** A picture, what it says, and the way on. */
export function SplashNewsSlide({ item, isFirst, onNext, onClose, buttonOutlined }: SplashNewsSlideProps) {
  const { t } = useTranslation('splash-news')
  const { landingPage } = useBrandTheme().designSystem.organisms.splashNews
  const { small, medium } = pictureAddresses(t(item.imageUrl ?? ''))
  const { hasBackground } = item
  // The brand names its button colour as free text, so the cast is there for the Button's type and
  // changes nothing at run time. An undefined flag gives 'primary'.
  const colorOf = (isLanding?: boolean) => (isLanding ? landingPage.buttonColor : 'primary') as 'primary'
  // The picture's sizes attribute helps the browser choose: in a window 400 px wide with two
  // device pixels to each CSS pixel, 80vw asks for 640 pixels, which the 668w picture covers and
  // the 316w one doesn't.
  return (
    <Box
      sx={{
        height: '100%',
        display: 'flex',
        flexDirection: 'column',
        alignItems: 'center',
        justifyContent: 'center',
        gap: '1.25rem',
        padding: '1.5rem',
        textAlign: 'center',
      }}
    >
      <Box
        component="img"
        alt=""
        src={small}
        srcSet={`${small} 316w, ${medium} 668w`}
        sizes="(min-width: 375px) 80vw, 100vw"
        draggable={false}
        onError={showAvatar}
        sx={{
          width: '65%',
          maxHeight: '45%',
          // In a low window it leaves room for the words.
          minHeight: 0,
          // Its place while it loads: the words below stand still.
          aspectRatio: 'auto 1',
          objectFit: 'contain',
          filter: ShadowStyles.filterDropShadow,
          '@media (min-width: 375px)': { width: '13em' },
          '@media (min-width: 768px)': { width: '21em' },
        }}
      />
      <Box sx={{ whiteSpace: 'pre-line', maxWidth: 'min(24rem, 100%)' }}>
        <AppTypography
          id={locators.aFirstPageMainMessageSplash}
          component="h2"
          variant="h2"
          sx={{ marginBottom: '0.5rem', color: hasBackground ? landingPage.textColor : '#231f20' }}
        >
          {t(item.title ?? '')}
        </AppTypography>
        <AppTypography
          id={locators.aFirstPageNextMessageSplash}
          variant="body2"
          sx={{ color: hasBackground ? landingPage.textColor : '#6b6a6a' }}
        >
          {t(item.description ?? '')}
        </AppTypography>
      </Box>
      <Box sx={{ width: '100%', maxWidth: '20rem', display: 'grid', gap: '0.5rem' }}>
        {onNext ? (
          <Button
            id={locators.aContinueButtonSplashScreen}
            variant="outlined"
            size="large"
            color={colorOf(isFirst && hasBackground)}
            onClick={onNext}
          >
            {t(item.button?.primary ?? '')}
          </Button>
        ) : (
          <Button
            id={locators.aFirstPageOkButtonSplash}
            variant={buttonOutlined ? 'outlined' : 'contained'}
            size="large"
            color={colorOf(buttonOutlined && hasBackground)}
            onClick={onClose}
          >
            {t(item.button?.secondary ?? '')}
          </Button>
        )}
        {onNext && isFirst && hasBackground && (
          <Button
            variant="text"
            size="large"
            color={landingPage.buttonColorSecondary as 'secondary'}
            endIcon={<ArrowForwardIcon fillColor={landingPage.svgColor} />}
            onClick={onClose}
          >
            {t('skipSplashNews')}
          </Button>
        )}
      </Box>
    </Box>
  )
}
