import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { resendEmail } from '#/auth/ownSignIn.ts'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { ThemeBackground } from '#/components/page/ThemeBackground.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { imagesBasePath } from '#/lib/addresses.ts'

interface ResendVerificationScreenProps {
  email: string
  onSkip: () => void
}

/** Offers the confirmation e-mail again to someone who signs in without having confirmed. */
export function ResendVerificationScreen({ email, onSkip }: ResendVerificationScreenProps) {
  const { t, i18n } = useTranslation('login')
  const [isSent, setSent] = useState(false)
  const [isSending, setSending] = useState(false)

  const send = async () => {
    setSending(true)
    await resendEmail(email, i18n.language).then(
      () => setSent(true),
      () => setSent(false),
    )
    setSending(false)
  }

  return (
    <ThemeBackground>
      <Box className="content-alignment-resend-email" sx={{ display: 'grid', justifyItems: 'center', gap: '1.5rem' }}>
        {isSent ? (
          <TenantIcon tenantVectorName={IconKey.AllDone} />
        ) : (
          <>
            <img
              src={`${imagesBasePath}/job-search/job-search-error.png`}
              alt={t('resendEmailScreen.resendEmailError')}
              width="96"
            />
            <AppTypography component="h1" variant="h2" align="center">
              {t('resendEmailScreen.verifyEmailTitle')}
            </AppTypography>
          </>
        )}
        <AppTypography variant="h3" align="center">
          {t(`resendEmailScreen.${isSent ? 'sentSuccessfully' : 'verifyEmailDesc'}`)}
        </AppTypography>
      </Box>
      <Box className="feature-forgot-password-done__button-wrapper" sx={{ display: 'grid', gap: '1rem' }}>
        <Button variant="contained" size="large" color="secondary" loading={isSending} onClick={() => void send()}>
          {t('resendEmailScreen.resendVerification')}
        </Button>
        <Button
          variant="text"
          color="secondary"
          endIcon={<ArrowForwardIcon fillColor="#fff" />}
          onClick={onSkip}
          sx={{ color: '#fff' }}
        >
          {t('resendEmailScreen.skip')}
        </Button>
      </Box>
    </ThemeBackground>
  )
}
