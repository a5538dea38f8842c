import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { RichText } from '#/components/text/RichText.tsx'
import type { FaqItem } from '#/lib/records/faq.ts'

interface FaqQuestionProps {
  question: FaqItem
  /** The questions of the category that the user came through. */
  siblings?: FaqItem[]
  onOpen: (item: FaqItem) => void
  onClose: () => void
}

export function FaqQuestion({ question, siblings = [], onOpen, onClose }: FaqQuestionProps) {
  const { t } = useTranslation('faq')
  const related = siblings.filter(({ id }) => id !== question.id)
  return (
    <PageLayout
      className="feature feature-faq-details"
      header={{
        headerId: 'faq',
        headerBackground: 'secondary',
        level: 'L2',
        customScreenName: t('questionDetailsLable'),
        closeBtn: true,
        closeClickHandler: onClose,
      }}
    >
      <Box
        className="feature-faq-question-details__content"
        sx={{ maxWidth: '37.5rem', margin: '0 auto', padding: '1.5rem 0', display: 'grid', gap: '1rem' }}
      >
        <AppTypography component="h2" variant="h2">
          {question.lable}
        </AppTypography>
        <RichText markup={question.questionDetails ?? ''} />
        {siblings.length > 1 && (
          <Box component="section" sx={{ paddingTop: '1.5rem' }}>
            <AppTypography component="h3" variant="subtitle2">
              {t('relatedArticles')}
            </AppTypography>
            {related.map((item) => (
              <NavigationListRow
                key={item.id}
                subtitle={item.lable}
                subTitleVariant="h4"
                minHeight="3.5rem"
                padding="0.5rem 0"
                onClickHandler={() => onOpen(item)}
              />
            ))}
          </Box>
        )}
      </Box>
    </PageLayout>
  )
}
