import { useTranslation } from 'react-i18next'
import { useAppSelector } from '#/store/store.ts'

type Category = 'caseType' | 'caseReason' | 'caseStatus'

/** The texts of the categories: of a case's own, and of all that there are. */
export const useCaseLabels = () => {
  const { t } = useTranslation('case')
  const categories = useAppSelector((state) => state.case)
  const labelOf = (category: Category, key: string) => {
    const text = categories[category][key]
    return text ? t(text) : ''
  }
  const optionsOf = (category: Category) =>
    Object.keys(categories[category]).map((value) => ({ value, label: labelOf(category, value) }))
  return { labelOf, optionsOf }
}
