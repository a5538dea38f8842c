import { formatDate } from '#/i18n/dates.ts'
import type { Translate } from '#/lib/translate.ts'

/** "Added Mar 2026"; nothing where the date is missing. */
export const addedLine = (t: Translate, ...date: Parameters<typeof formatDate>) => {
  const text = formatDate(...date)
  return text && `${t('documents:added')} ${text}`
}
