/*
 * Explains sick pay in translated paragraphs and offers a chat and, where there is a support
 * number, a call. That number decides on both the phone paragraph and the call button, so they
 * come together or not at all.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { Environment } from '#/lib/environment.ts'

/** How an associate gets paid while being ill. */
export default function SickLeavePayScreen() {
  const { t } = useTranslation('sick-leave-pay')
  const navigate = useNavigate()
  const backPath = useBackPath('/home')
  const phoneNumber = Environment.supportPhone
  // Each name serves as the React key and as the end of the text's key: part-1 reads
  // description.part-1. Without a number the spread adds nothing, and three paragraphs remain.
  const paragraphs = ['part-1', 'part-2', 'part-3', ...(phoneNumber ? ['phoneDetails'] : [])]
  return (
    <PageLayout className="feature feature-sickLeavePay" header={imageHeader('sickLeavePay', { backPath })}>
      <Column>
        {paragraphs.map((part) => (
          <AppTypography key={part} variant="body2">
            {t(`description.${part}`, { phoneNumber })}
          </AppTypography>
        ))}
        <Box className="sick-leave-pay-actions" sx={{ display: 'grid', gap: '0.75rem', paddingTop: '1rem' }}>
          <Button variant="contained" onClick={() => void navigate('/chat', { state: { backPath: '/home' } })}>
            {t('buttonText.chat')}
          </Button>
          {phoneNumber && (
            <Button variant="outlined" href={`tel:${phoneNumber}`}>
              {t('buttonText.callNow')}
            </Button>
          )}
        </Box>
      </Column>
    </PageLayout>
  )
}
