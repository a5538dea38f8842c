/*
 * Shows a closing screen that asks for the confirmation of an address and can have the e-mail sent
 * again. The outcome of the last try picks one of two looks, while the buttons for resending and
 * skipping stay in both.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { resendEmail } from '#/auth/ownSignIn.ts'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { AllDone, ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { ClosingScreen } from '#/components/results/ClosingScreen.tsx'
import { imagesBasePath } from '#/lib/addresses.ts'

interface ResendVerificationScreenProps {
  email: string
  onSkip: () => void
}

/** Offers the confirmation e-mail again to someone who signs in without having confirmed. */
export function ResendVerificationScreen({ email, onSkip }: ResendVerificationScreenProps) {
  const { t, i18n } = useTranslation('login')
  const [isSent, setSent] = useState(false)

  // Handles both outcomes, so the promise that the button's handler returns resolves even when
  // sending fails. The last try counts: a success followed by a failure brings back the first
  // look.
  const send = () =>
    resendEmail(email, i18n.language).then(
      () => setSent(true),
      () => setSent(false),
    )

  const isntSent = {
    icon: (
      <img
        src={`${imagesBasePath}/job-search/job-search-error.png`}
        alt={t('resendEmailScreen.resendEmailError')}
        width="96"
      />
    ),
    title: t('resendEmailScreen.verifyEmailTitle'),
    text: t('resendEmailScreen.verifyEmailDesc'),
  }
  // Has no text, so the request to confirm disappears once the e-mail is sent.
  const sent = {
    icon: <AllDone />,
    title: t('resendEmailScreen.sentSuccessfully'),
  }

  return (
    <ClosingScreen {...(isSent ? sent : isntSent)}>
      <ActionButton color="secondary" onClick={send}>
        {t('resendEmailScreen.resendVerification')}
      </ActionButton>
      <Button
        variant="text"
        color="secondary"
        endIcon={<ArrowForwardIcon fillColor="#fff" />}
        onClick={onSkip}
        sx={{ color: '#fff' }}
      >
        {t('resendEmailScreen.skip')}
      </Button>
    </ClosingScreen>
  )
}
