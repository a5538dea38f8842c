import { useState } from 'react'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { FaqCategory } from '#/features/home/faq/FaqCategory.tsx'
import { FaqOverview } from '#/features/home/faq/FaqOverview.tsx'
import { FaqQuestion } from '#/features/home/faq/FaqQuestion.tsx'
import { FaqSearch } from '#/features/home/faq/FaqSearch.tsx'
import { useFaq } from '#/features/home/faq/useFaq.ts'
import type { FaqItem } from '#/lib/records/faq.ts'

/** Questions and answers: an overview, a search, and from both the categories and questions. */
export default function FaqScreen() {
  const { items, isOutside } = useFaq()
  const [isSearching, setSearching] = useState(false)
  const [category, setCategory] = useState<FaqItem>()
  const [question, setQuestion] = useState<FaqItem>()
  /** A question of an open category leads back there; any other closes the category too. */
  const [returnsToCategory, setReturns] = useState(false)

  const openQuestion = (item: FaqItem | undefined, fromCategory = false) => {
    if (!item) return
    setQuestion(item)
    setReturns(fromCategory)
  }
  const open = (item: FaqItem) => (item.questionDetails ? openQuestion(item) : setCategory(item))
  const closeQuestion = () => {
    setQuestion(undefined)
    if (!returnsToCategory) setCategory(undefined)
  }

  if (isOutside) return <LoadingIndicator />
  if (question) {
    return (
      <FaqQuestion question={question} siblings={category?.children} onOpen={openQuestion} onClose={closeQuestion} />
    )
  }
  if (category) {
    return (
      <FaqCategory
        category={category}
        isSearching={isSearching}
        onOpen={(item) => openQuestion(item, true)}
        onClose={() => setCategory(undefined)}
      />
    )
  }
  if (isSearching) return <FaqSearch items={items} onOpen={open} onClose={() => setSearching(false)} />
  return (
    <FaqOverview
      items={items}
      onSearch={() => setSearching(true)}
      onOpenQuestion={(item) => openQuestion(item.questionDetails ? item : item.children?.[0])}
      onOpenCategory={setCategory}
    />
  )
}
