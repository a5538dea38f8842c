import ChevronLeftIcon from '@mui/icons-material/ChevronLeft'
import ChevronRightIcon from '@mui/icons-material/ChevronRight'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import DialogContent from '@mui/material/DialogContent'
import IconButton from '@mui/material/IconButton'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Settled } from '#/components/controls/Settled.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { BottomDialog } from '#/onboarding/kit/BottomDialog.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** What a page hands to the dialog that opens above it. */
export interface SheetState {
  open: boolean
  onClose: () => void
  /** Signs: the dialog closes, then the step is completed. */
  onSign: () => void
}

interface ESignatureDialogProps extends SheetState {
  /** The statement that the person signs. */
  text: string
  buttonText?: string
  /** What stands for the signature, and the font that was chosen for it. */
  signature?: string
  fontFamily?: string
  /** Where signing takes two dialogs: which one this is, and the way back to the first. */
  stepsLabel?: string
  goToPrevious?: () => void
}

export function ESignatureDialog(props: ESignatureDialogProps) {
  const { open, onClose, onSign, text, buttonText, signature = '', fontFamily, stepsLabel, goToPrevious } = props
  const { t } = useTranslation('onboardingCommon')
  const { border, radius } = useBrandTheme().designSystem.atoms.borderContainer
  return (
    <BottomDialog open={open} onClose={onClose} aria-labelledby="signature-text">
      <DialogContent sx={{ display: 'grid', gap: '1.25rem' }}>
        {stepsLabel && <DialogPager label={stepsLabel} onPrevious={goToPrevious} />}
        <AppTypography id="signature-text" variant="subtitle2" component="p" sx={{ lineHeight: 1.5 }}>
          {text}
        </AppTypography>
        <Box
          sx={{
            border,
            borderRadius: radius,
            minHeight: '5rem',
            padding: '1rem',
            display: 'grid',
            placeItems: 'center',
            textAlign: 'center',
            overflowWrap: 'anywhere',
            fontFamily,
            fontSize: '1.75rem',
            letterSpacing: '0.11875rem',
          }}
        >
          {signature}
        </Box>
        <Settled>
          <Button variant="contained" size="large" onClick={onSign}>
            {buttonText ?? t('signElectronically')}
          </Button>
        </Settled>
      </DialogContent>
    </BottomDialog>
  )
}

interface DialogPagerProps {
  label: ReactNode
  onPrevious?: () => void
  onNext?: () => void
}

/** Stands above a dialog that is one of two. The way that leads nowhere is closed. */
export function DialogPager({ label, onPrevious, onNext }: DialogPagerProps) {
  const { t } = useTranslation('common')
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', margin: '-0.5rem -0.75rem 0' }}>
      <IconButton aria-label={t('header.back')} disabled={!onPrevious} onClick={onPrevious}>
        <ChevronLeftIcon />
      </IconButton>
      <AppTypography variant="caption">{label}</AppTypography>
      <IconButton aria-label={t('continue')} disabled={!onNext} onClick={onNext}>
        <ChevronRightIcon />
      </IconButton>
    </Box>
  )
}
