import { useTranslation } from 'react-i18next'
import type { CaseCategories } from '#/lib/records/case.ts'

/** The texts of the categories: of a case's own, and of all that there are. */
export const useCaseLabels = (categories?: CaseCategories) => {
  const { t } = useTranslation('case')
  const labelOf = (category: keyof CaseCategories, key: string) => {
    const text = categories?.[category][key]
    return text ? t(text) : ''
  }
  const optionsOf = (category: keyof CaseCategories) =>
    Object.keys(categories?.[category] ?? {}).map((value) => ({ value, label: labelOf(category, value) }))
  return { labelOf, optionsOf }
}
