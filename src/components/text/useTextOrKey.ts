import { useTranslation } from 'react-i18next'

/** For texts that can be keys. What is none is shown as written: as a key it would lose all before a colon. */
export const useTextOrKey = (...namespaces: string[]) => {
  const { t, i18n } = useTranslation(namespaces)
  return (text: string) => (i18n.exists(text, { ns: namespaces, returnObjects: false }) ? t(text) : text)
}
