/*
 * Shows a back arrow that opens a confirm dialog instead of leaving at once. Leaving itself is up
 * to the onClick of an answer.
 */
import ArrowBackIcon from '@mui/icons-material/ArrowBack'
import IconButton from '@mui/material/IconButton'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { type ConfirmTexts, OnboardingConfirmDialog } from '#/onboarding/kit/OnboardingConfirmDialog.tsx'

/** A way out that asks first; the answers decide. */
export function CloseWithConfirmButton(props: ConfirmTexts) {
  const { t } = useTranslation('common')
  // Only the dialog's onClose sets this back; an answer with its own onClick leaves it true.
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <IconButton color="inherit" aria-label={t('aria-labels.close')} onClick={() => setOpen(true)}>
        <ArrowBackIcon />
      </IconButton>
      <OnboardingConfirmDialog {...props} open={isOpen} onClose={() => setOpen(false)} />
    </>
  )
}
