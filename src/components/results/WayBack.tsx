import Button from '@mui/material/Button'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

const patience = 10_000

/** Locks nobody in while a request gets no answer. It goes on, and its user hears of its end wherever they are by then. */
export function WayBack() {
  const { t } = useTranslation('common')
  const { buttonVariant, buttonColor } = useBrandTheme().designSystem.organisms.promiseRequestScreen
  const goBack = useGoBack(useBackPath('/'))
  const [isLong, setLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), patience)
    return () => clearTimeout(timer)
  }, [])
  if (!isLong) return null
  return (
    <Button
      size="large"
      variant={buttonVariant as 'contained'}
      color={buttonColor as 'secondary'}
      onClick={() => void goBack()}
      sx={{ marginTop: 'auto' }}
    >
      {t('header.back')}
    </Button>
  )
}
