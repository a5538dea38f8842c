import type { ItemType } from '#/lib/enumerations.ts'

/** A group, a category or a question: the tree has up to three levels. */
export interface FaqItem {
  id: string | number
  /** The backend's spelling. */
  lable: string
  itemType: ItemType
  children?: FaqItem[] | null
  /** The answer of a question, as markup. */
  questionDetails?: string
}
