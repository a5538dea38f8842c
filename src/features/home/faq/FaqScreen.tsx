/*
 * Chooses which view of the questions is shown and wires the views to each other. The data comes
 * from `useFaq`; search, category and question are inner views that can be open at the same time.
 * The checks run from the deepest view up, so a question covers its category, and a category
 * covers the search or overview below.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { useInnerView } from '#/components/hooks/useInnerView.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { FaqCategory } from '#/features/home/faq/FaqCategory.tsx'
import { faqHeader, FaqOverview } from '#/features/home/faq/FaqOverview.tsx'
import { FaqQuestion } from '#/features/home/faq/FaqQuestion.tsx'
import { FaqSearch } from '#/features/home/faq/FaqSearch.tsx'
import { useFaq } from '#/features/home/faq/useFaq.ts'
import type { FaqItem } from '#/lib/records/faq.ts'

/** Questions and answers: an overview, a search, and from both the categories and questions. */
export default function FaqScreen() {
  const { faq, isOutside, isMissing } = useFaq()
  const navigate = useNavigate()
  const { state } = useLocation() as { state: unknown }
  const search = useInnerView<true>('search')
  const [searched, setSearched] = useState('')
  const category = useInnerView<FaqItem>('category')
  const question = useInnerView<FaqItem>('question')
  /** A question that was opened from another doesn't lead back to their category. */
  const [isRelated, setRelated] = useState(false)

  // Does nothing without an item, as when an overview entry has neither an answer nor children.
  // Each opening sets `isRelated` anew, so a question opened from a list clears what a related one
  // left behind.
  const openQuestion = (item: FaqItem | undefined, related = false) => {
    if (!item) return
    question.open(item)
    setRelated(related)
  }
  // An item with an answer is a question, and one without is treated as a category.
  const open = (item: FaqItem) => (item.questionDetails ? openQuestion(item) : category.open(item))
  // Drops question and category from the query at once and keeps only an open search. The
  // location's state is passed along because navigating without it would lose it, including a
  // `backPath` given by the menu.
  const leaveCategory = () => void navigate({ search: search.content ? 'search=open' : '' }, { replace: true, state })

  if (isOutside) return <OutsideFaq isMissing={isMissing} />
  // The category stays open beneath, which is where the siblings come from.
  if (question.content) {
    return (
      <FaqQuestion
        question={question.content}
        siblings={category.content?.children ?? []}
        onOpen={(item) => openQuestion(item, true)}
        onClose={isRelated ? leaveCategory : question.close}
      />
    )
  }
  if (category.content) {
    return (
      <FaqCategory
        category={category.content}
        isSearching={Boolean(search.content)}
        onOpen={openQuestion}
        onClose={category.close}
      />
    )
  }
  if (search.content) {
    // The text lives in this component so that it outlasts a visit to a result; only closing the
    // search clears it.
    const close = () => {
      search.close()
      setSearched('')
    }
    return <FaqSearch items={faq.data ?? []} text={searched} onSearch={setSearched} onOpen={open} onClose={close} />
  }
  return (
    <FaqOverview
      faq={faq}
      onSearch={() => search.open(true)}
      onOpenQuestion={(item) => openQuestion(item.questionDetails ? item : item.children?.[0])}
      onOpenCategory={category.open}
    />
  )
}

/** The page outside is about to open. Some users have none. */
function OutsideFaq({ isMissing }: { isMissing: boolean }) {
  const { t } = useTranslation('common')
  return (
    <PageLayout className="feature feature-faq" header={faqHeader} footer>
      {isMissing ? (
        <AppTypography variant="h4" sx={{ padding: '3rem 0', textAlign: 'center' }}>
          {t('notReady')}
        </AppTypography>
      ) : (
        <LoadingIndicator />
      )}
    </PageLayout>
  )
}
