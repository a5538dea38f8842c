import Box from '@mui/material/Box'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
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
      header={{
        headerId: 'faq',
        headerBackground: 'primary',
        level: 'L2',
        customScreenName: category.lable,
        backBtn: true,
        backClickHandler: onClose,
      }}
    >
      <Box sx={{ maxWidth: '37.5rem', margin: '0 auto' }}>
        {category.children?.map((item) => (
          <NavigationListRow
            key={item.id}
            subtitle={item.lable}
            subTitleVariant="h4"
            minHeight="4rem"
            padding="0.5rem 0"
            onClickHandler={() => onOpen(item)}
          />
        ))}
      </Box>
    </PageLayout>
  )
}
