/*
 * Renders the items as a long list of navigation rows and hands the chosen item back whole through
 * `onOpen`.
 */
import { LongList } from '#/components/lists/LongList.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import type { FaqItem } from '#/lib/records/faq.ts'

interface FaqRowsProps {
  /**
   * Null and undefined both count as an empty list, so callers can pass an item's `children`
   * unchecked.
   */
  items?: FaqItem[] | null
  onOpen: (item: FaqItem) => void
}

/** Categories or questions that can be opened. */
export const FaqRows = ({ items, onOpen }: FaqRowsProps) => (
  <LongList items={items ?? []} rowHeight={57}>
    {(item) => (
      <NavigationListRow
        key={item.id}
        subtitle={item.lable}
        subTitleVariant="h4"
        minHeight="3.5rem"
        padding="0.5rem 0"
        onClickHandler={() => onOpen(item)}
      />
    )}
  </LongList>
)
