import { useTranslation } from 'react-i18next'
import type { ResultOptions } from '#/components/results/useResultScreen.tsx'

/** What the result screen says while settings are saved. It returns to their page. */
export const useSavedTexts = (): ResultOptions => {
  const { t } = useTranslation('account-settings')
  return { title: t('updating'), successText: t('settingsUpdated'), errorText: t('failed'), next: 'page' }
}
