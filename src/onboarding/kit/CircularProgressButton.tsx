/*
 * Renders one button that holds a progress ring, an arrow on a filled circle and, below them, an
 * optional text. The ring is hidden from assistive technology, so the button is named by its text
 * or, without one, by the translated word for going on. While the button is disabled the brand's
 * disabled colours take over the circle, arrow and text, but the ring keeps the primary colour.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { useTranslation } from 'react-i18next'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { CircularProgressRing } from '#/components/progress/CircularProgressRing.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface CircularProgressButtonProps {
  /** Stands below the button; a blank leaves it out. */
  timeLeftText?: string
  /** How much of the whole onboarding is done. */
  percentage?: number
  disabled?: boolean
  onClick: () => void
}

/** The round button that leads on, in a ring that fills as the onboarding goes on. */
export function CircularProgressButton({ timeLeftText, percentage, disabled, onClick }: CircularProgressButtonProps) {
  const { t } = useTranslation('common')
  const { colors, designSystem } = useBrandTheme()
  // The circle and the arrow set their own colours, so they read these directly; the text gets its
  // colour through the Mui-disabled class.
  const off = designSystem.atoms.button.disabled
  // A text of two spaces trims to nothing, which is falsy: the label falls back to the translation
  // and no text is drawn.
  const text = timeLeftText?.trim()
  return (
    <ButtonBase
      aria-label={text || t('continue')}
      disabled={disabled}
      onClick={onClick}
      focusRipple
      sx={{
        display: 'grid',
        justifyItems: 'center',
        gap: '0.375rem',
        padding: '0 1rem',
        borderRadius: '1rem',
        fontSize: '1rem',
        fontWeight: 'bold',
        lineHeight: 1.25,
        '&.Mui-disabled': { color: off.color },
      }}
    >
      <Box component="span" sx={{ position: 'relative', width: 82, height: 82, display: 'grid', placeItems: 'center' }}>
        <Box component="span" aria-hidden sx={{ position: 'absolute', inset: 0 }}>
          <CircularProgressRing progressPercentage={percentage} circularProgressColor={colors.primary} />
        </Box>
        <Box
          component="span"
          sx={{
            width: '4rem',
            height: '4rem',
            borderRadius: '50%',
            display: 'grid',
            placeItems: 'center',
            backgroundColor: disabled ? off.backgroundColor : 'primary.main',
          }}
        >
          <ArrowForwardIcon fillColor={disabled ? off.color : '#fff'} />
        </Box>
      </Box>
      {text}
    </ButtonBase>
  )
}
