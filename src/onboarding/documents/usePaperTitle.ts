import { useTranslation } from 'react-i18next'

/** What a signed paper is called: its file bears the name of the step, or of the form. */
export const usePaperTitle = () => {
  const { t, i18n } = useTranslation('onboarding-keys')
  return (filename: string) => {
    const name = filename.replace(/\.pdf$/i, '')
    const key = [`stepKeys.${name}`, `pdfs.${name}`].find((one) => i18n.exists(`onboarding-keys:${one}`))
    return key ? t(key) : name
  }
}
