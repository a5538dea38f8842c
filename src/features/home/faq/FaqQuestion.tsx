/*
 * Shows one question with its answer as rich text and, below it, links to the other questions of
 * the same category. Choosing one goes to `onOpen`, and the header's close button goes to
 * `onClose`; the caller swaps the question.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { RichText } from '#/components/text/RichText.tsx'
import { FaqRows } from '#/features/home/faq/FaqRows.tsx'
import type { FaqItem } from '#/lib/records/faq.ts'

interface FaqQuestionProps {
  question: FaqItem
  /** The questions of the category that the user came through. */
  siblings: FaqItem[]
  onOpen: (item: FaqItem) => void
  onClose: () => void
}

export function FaqQuestion({ question, siblings, onOpen, onClose }: FaqQuestionProps) {
  const { t } = useTranslation('faq')
  // The siblings include the question itself, so the related section needs more than one: with a
  // single sibling its list would be empty under a heading, and with three it shows two. A
  // question reached without a category has no siblings and no section.
  return (
    <PageLayout
      className="feature feature-faq-details"
      header={closableHeader('faq', {
        level: 'L2',
        customScreenName: t('questionDetailsLable'),
        closeClickHandler: onClose,
      })}
    >
      <Column className="feature-faq-question-details__content">
        <AppTypography component="h2" variant="h2">
          {question.lable}
        </AppTypography>
        <RichText markup={question.questionDetails ?? ''} />
        {siblings.length > 1 && (
          <Box component="section" sx={{ paddingTop: '1.5rem' }}>
            <AppTypography component="h3" variant="subtitle2">
              {t('relatedArticles')}
            </AppTypography>
            <FaqRows items={siblings.filter(({ id }) => id !== question.id)} onOpen={onOpen} />
          </Box>
        )}
      </Column>
    </PageLayout>
  )
}
