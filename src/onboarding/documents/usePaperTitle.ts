import { useTranslation } from 'react-i18next'

/** What a signed paper is called: its file bears the name of the step, or of the form, if it has one at all. */
export const usePaperTitle = () => {
  const { t, i18n } = useTranslation(['onboarding-keys', 'documents'])
  return (filename?: string | null) => {
    if (!filename) return t('documents:document-type.onboarding')
    const name = filename.replace(/\.pdf$/i, '')
    const key = [`stepKeys.${name}`, `pdfs.${name}`].find((one) => i18n.exists(`onboarding-keys:${one}`))
    return key ? t(key) : name
  }
}
