/*
 * Shows the children of one category as rows under a header with the category's title, whose back
 * button calls `onClose`. What a row opens is up to the caller. A category with null children
 * gives an empty list, as `FaqRows` accepts that.
 */
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { FaqRows } from '#/features/home/faq/FaqRows.tsx'
import type { FaqItem } from '#/lib/records/faq.ts'

interface FaqCategoryProps {
  category: FaqItem
  isSearching: boolean
  onOpen: (item: FaqItem) => void
  onClose: () => void
}

export function FaqCategory({ category, isSearching, onOpen, onClose }: FaqCategoryProps) {
  return (
    <PageLayout
      className={`feature ${isSearching ? 'feature-faq-search' : 'feature-faq-subcategorie'}`}
      header={plainHeader('faq', { level: 'L2', customScreenName: category.lable, backClickHandler: onClose })}
    >
      <Column sx={{ padding: 0, gap: 0 }}>
        <FaqRows items={category.children} onOpen={onOpen} />
      </Column>
    </PageLayout>
  )
}
