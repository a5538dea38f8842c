/*
 * Shows one child at a time and leaves the choice of it to the parent: `active` comes in, and
 * swipes, arrows and dots only ask for another index through `onActive`. Swipes and arrows share
 * `turn`, which goes round at both ends, while a dot names its index directly. The state kept here
 * serves the fade alone.
 */
import ChevronLeft from '@mui/icons-material/ChevronLeft'
import ChevronRight from '@mui/icons-material/ChevronRight'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import IconButton from '@mui/material/IconButton'
import { keyframes } from '@mui/material/styles'
import { Children, type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSwipe } from '#/components/hooks/useSwipe.ts'

interface SwipeCarouselProps {
  children: ReactNode
  active: number
  onActive: (index: number) => void
  hasDots?: boolean
  /** Stands in a page: arrows beside the dots, all in the colour of the page's text. */
  isInPage?: boolean
  height?: string
}

const fadeIn = keyframes({ from: { opacity: 0 }, to: { opacity: 1 } })

/** Shows one slide at a time; a swipe or a drag turns to the next, round and round, a dot to its own. */
export function SwipeCarousel({
  children,
  active,
  onActive,
  hasDots = true,
  isInPage,
  height = 'auto',
}: SwipeCarouselProps) {
  const { t } = useTranslation('common')
  // `toArray` drops null, undefined and booleans, so a slide left out by a condition takes up no
  // index and gets no dot.
  const slides = Children.toArray(children)
  // Adding the length keeps the remainder from going below zero: of three slides, a step of -1
  // from index 0 gives (0 - 1 + 3) % 3 = 2, and a step of 1 from index 2 gives 0.
  const turn = (step: number) => onActive((active + step + slides.length) % slides.length)
  // The slide that comes with the page stands there at once; those that are turned to fade in.
  const [first] = useState(active)
  const [hasTurned, setTurned] = useState(false)
  // Set while drawing, so React draws again before anything is shown and the very first turn
  // already fades. It is never set back, so a return to the first slide fades too.
  if (!hasTurned && active !== first) setTurned(true)

  const swipe = useSwipe(turn)

  return (
    <Box sx={{ width: '100%', height, display: 'flex', flexDirection: 'column' }}>
      <Box {...swipe} sx={{ flex: 1, minHeight: 0 }}>
        <Box
          key={active}
          sx={{
            height: '100%',
            animation: hasTurned ? `${fadeIn} 2s ease-out` : 'none',
            '@media (prefers-reduced-motion: reduce)': { animation: 'none' },
          }}
        >
          {slides[active]}
        </Box>
      </Box>
      {hasDots && slides.length > 1 && (
        <Box sx={{ display: 'flex', justifyContent: 'center' }}>
          {isInPage && (
            <IconButton aria-label={t('carousel.previous')} color="inherit" onClick={() => turn(-1)}>
              <ChevronLeft />
            </IconButton>
          )}
          {slides.map((_, index) => (
            <ButtonBase
              key={index}
              aria-label={t('carousel.slide', { number: index + 1, count: slides.length })}
              aria-current={index === active}
              onClick={() => onActive(index)}
              sx={{ width: { xs: 28, sm: 44 }, height: 44 }}
            >
              <Dot isActive={index === active} isPlain={isInPage} />
            </ButtonBase>
          ))}
          {isInPage && (
            <IconButton aria-label={t('carousel.next')} color="inherit" onClick={() => turn(1)}>
              <ChevronRight />
            </IconButton>
          )}
        </Box>
      )}
    </Box>
  )
}

/**
 * In a page the dot takes the colour of the text and shows by its opacity whether it is active;
 * elsewhere the brand has a colour for each state.
 */
function Dot({ isActive, isPlain }: { isActive: boolean; isPlain?: boolean }) {
  return (
    <Box
      component="span"
      sx={({ brand }) => {
        const { btnSize, buttonActive, buttonColor, outline } = brand.designSystem.atoms.carousel
        return {
          width: btnSize,
          height: btnSize,
          borderRadius: '50%',
          border: outline ? '1px solid' : 'none',
          ...(isPlain
            ? { backgroundColor: 'currentColor', opacity: isActive ? 1 : 0.4 }
            : { backgroundColor: isActive ? buttonActive : buttonColor }),
        }
      }}
    />
  )
}
