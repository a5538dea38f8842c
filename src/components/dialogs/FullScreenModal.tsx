/*
 * Shows a panel with optional title, scrolling content and footer, and an optional close button.
 * Every way of closing runs through one function, which tells the caller and then clears the
 * panel's own open flag. The panel therefore goes away even if the caller leaves isOpen at true,
 * and opens again once that has gone to false and back to true.
 */
import Box from '@mui/material/Box'
import Dialog from '@mui/material/Dialog'
import IconButton from '@mui/material/IconButton'
import type { ReactNode } from 'react'
import { useOwnOpenFlag } from '#/components/dialogs/useOwnOpenFlag.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { ShadowStyles } from '#/components/text/palette.ts'
import { imagesBasePath } from '#/lib/addresses.ts'

interface FullScreenModalProps {
  isOpen?: boolean
  /**
   * A plain string is set as a heading; any other node is shown as it is.
   */
  title?: ReactNode
  children?: ReactNode
  footer?: ReactNode
  onCloseModal?: (event: object) => void
  /**
   * Used as an element id, not as spoken text: the title's box carries it and the dialog takes its
   * name from there.
   */
  ariaLabel?: string
  /** With `dynamicShowButton` each slide says for itself whether it can be closed. */
  closeButton?: {
    /**
     * True shows the button on all slides, whatever dynamicShowButton says.
     */
    show?: boolean
    icon: ReactNode
    ariaLabel: string
    dynamicShowButton?: boolean[]
    currentSlide?: number
  }
  hasBackground?: boolean
  /**
   * A path below the images folder, used only with hasBackground; without that the panel is white.
   */
  backgroundUrl?: string
  /**
   * Capped at 95% of the available height, or 90% in windows at least 667 pixels high, so the
   * default of 100% ends at the cap.
   */
  height?: string
}

/** A panel over nearly the whole window, closed by its button, a tap beside it or the Escape key. */
export function FullScreenModal(props: FullScreenModalProps) {
  const { title, children, footer, closeButton, hasBackground, backgroundUrl, height = '100%' } = props
  const [isOpen, clear] = useOwnOpenFlag(props.isOpen)
  const labelId = props.ariaLabel ?? 'modal-title'
  const close = (event: object) => {
    props.onCloseModal?.(event)
    clear()
  }
  const { show, dynamicShowButton, currentSlide = 0 } = closeButton ?? {}
  // With show false and [true, false], slide 0 has the button and slide 1 has not. A slide beyond
  // the end of the array has none either.
  const hasCloseButton = closeButton && (show || dynamicShowButton?.[currentSlide])
  return (
    <Dialog
      open={isOpen}
      onClose={close}
      maxWidth={false}
      aria-labelledby={labelId}
      slotProps={{
        paper: {
          sx: {
            width: '90%',
            maxWidth: '40rem',
            height,
            maxHeight: '95%',
            '@media (min-height: 667px)': { maxHeight: '90%' },
            boxShadow: ShadowStyles.boxShadow,
            background: hasBackground ? `url("${imagesBasePath}/${backgroundUrl}") center / cover` : '#fff',
          },
        },
      }}
    >
      {hasCloseButton && (
        <Box sx={{ textAlign: 'right' }}>
          <IconButton
            id={PageLocators.homePageLocators.aCloseButton}
            aria-label={closeButton.ariaLabel}
            onClick={close}
            sx={({ brand }) => {
              const { buttonColor, buttonHover } = brand.designSystem.atoms.button.buttonClosed
              return { minWidth: 44, minHeight: 44, color: buttonColor, '&:hover': { color: buttonHover } }
            }}
          >
            {closeButton.icon}
          </IconButton>
        </Box>
      )}
      {title && (
        <Box id={labelId}>
          {typeof title === 'string' ? (
            <AppTypography component="h2" variant="h6" sx={{ padding: '1rem 1.5rem 0' }}>
              {title}
            </AppTypography>
          ) : (
            title
          )}
        </Box>
      )}
      {children && (
        <Box sx={{ flex: 1, display: 'flex', flexDirection: 'column', alignItems: 'center', overflow: 'auto' }}>
          {children}
        </Box>
      )}
      {footer && <Box sx={{ maxHeight: '5rem' }}>{footer}</Box>}
    </Dialog>
  )
}
