/*
 * Turns the questions into entries for a typeahead list, filters them by the text the caller
 * holds, and maps a clicked entry back to its item by id. Typed text goes up through `onSearch`
 * and returns as `text`, from which the matches are worked out on each render.
 */
import { useTranslation } from 'react-i18next'
import { filterEntries, type TypeaheadEntry, TypeaheadList } from '#/components/controls/TypeaheadList.tsx'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ItemType } from '#/lib/enumerations.ts'
import type { FaqItem } from '#/lib/records/faq.ts'

/**
 * Both the filter here and the list's callback use this length: "pa" finds nothing, while "pay" is
 * looked up.
 */
const shortestSearch = 3

const entryOf = ({ id, lable, itemType }: FaqItem): TypeaheadEntry => ({
  key: id,
  value: lable,
  isBold: itemType === ItemType.group,
})

/**
 * An item counts as a root item only if it has an answer and no children.
 */
const groupOf = (item: FaqItem): TypeaheadEntry => ({
  ...entryOf(item),
  items: item.children?.map(entryOf) ?? [],
  isRootItem: !item.children?.length && Boolean(item.questionDetails),
})

interface FaqSearchProps {
  items: FaqItem[]
  text: string
  onSearch: (text: string) => void
  onOpen: (item: FaqItem) => void
  onClose: () => void
}

/** Finds the two upper levels of the questions by their titles. */
export function FaqSearch({ items, text, onSearch, onOpen, onClose }: FaqSearchProps) {
  const { t } = useTranslation('faq')
  const found = text.length < shortestSearch ? [] : filterEntries(items.map(groupOf), text)
  const groups = new Set(items.filter(({ itemType }) => itemType === ItemType.group))

  // Looks through the top items and their children, and the first with the key wins. A top-level
  // group is a mere heading, so a click on it is ignored.
  const open = ({ key }: TypeaheadEntry) => {
    const item = items.flatMap((one) => [one, ...(one.children ?? [])]).find(({ id }) => id === key)
    if (item && !groups.has(item)) onOpen(item)
  }

  return (
    <PageLayout
      className="feature feature-faq-search"
      header={closableHeader('faq-search-header', {
        level: 'L2',
        customScreenName: t('searchPageTitle'),
        closeClickHandler: onClose,
      })}
    >
      <Column>
        <TypeaheadList
          placeholder={t('searchFieldLable')}
          minLengthToCallback={shortestSearch}
          items={found}
          onChange={({ target }) => onSearch(target.value)}
          onClick={(_, entry) => open(entry)}
        />
      </Column>
    </PageLayout>
  )
}
