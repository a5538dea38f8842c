import { useState } from 'react'
import { useTranslation } from 'react-i18next'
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
  const [isSearching, setSearching] = useState(false)
  const [searched, setSearched] = useState('')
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

  if (isOutside) return <OutsideFaq isMissing={isMissing} />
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
  if (isSearching) {
    const close = () => {
      setSearching(false)
      setSearched('')
    }
    return <FaqSearch items={faq.data ?? []} text={searched} onSearch={setSearched} onOpen={open} onClose={close} />
  }
  return (
    <FaqOverview
      faq={faq}
      onSearch={() => setSearching(true)}
      onOpenQuestion={(item) => openQuestion(item.questionDetails ? item : item.children?.[0])}
      onOpenCategory={setCategory}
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
