/*
 * Shows the entry page of the questions: a field that leads to the search, and below it the loaded
 * items in the order they were given. An item of type `ItemType.item` becomes a single row, while
 * another becomes a panel that expands to its children. Nothing is opened here: each choice goes
 * to the caller through one of three callbacks, and `FaqScreen` decides which view follows.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import Accordion from '@mui/material/Accordion'
import AccordionDetails from '@mui/material/AccordionDetails'
import AccordionSummary from '@mui/material/AccordionSummary'
import Box from '@mui/material/Box'
import TextField from '@mui/material/TextField'
import { useTranslation } from 'react-i18next'
import { useTextFieldVariant } from '#/components/hooks/useTextFieldVariant.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { FaqRows } from '#/features/home/faq/FaqRows.tsx'
import { ItemType } from '#/lib/enumerations.ts'
import type { FaqItem } from '#/lib/records/faq.ts'

/**
 * Exported because `FaqScreen` shows the same header while a page outside is about to open.
 */
export const faqHeader = imageHeader('faq', {
  backPath: '/home',
  notificationIcon: true,
  favoriteIcon: true,
})

interface FaqOverviewProps {
  faq: Read<FaqItem[]>
  onSearch: () => void
  /**
   * Gets the top-level item as it is, even without an answer of its own; `FaqScreen` then takes
   * its first child.
   */
  onOpenQuestion: (item: FaqItem) => void
  /**
   * Gets a child from an expanded panel, not the panel's own item, whose heading only expands and
   * collapses.
   */
  onOpenCategory: (item: FaqItem) => void
}

export function FaqOverview({ faq, onSearch, onOpenQuestion, onOpenCategory }: FaqOverviewProps) {
  const { t } = useTranslation('faq')
  const variant = useTextFieldVariant()
  // The search field is really a button: it is read-only, its value stays empty, and a click or
  // key press calls `onSearch`. Tab and Shift are left out so that keyboard users can move past it
  // in both directions without opening the search.
  return (
    <PageLayout className="feature feature-faq" header={faqHeader} footer>
      <Column className="feature-faq__wrapper">
        <TextField
          id="faq-search"
          className="input-custom-color"
          color="secondary"
          variant={variant}
          label={t('searchTitle')}
          placeholder={t('searchTitlePlaceholder')}
          slotProps={{ inputLabel: { shrink: true }, htmlInput: { readOnly: true } }}
          value=""
          onClick={onSearch}
          onKeyDown={({ key }) => key !== 'Tab' && key !== 'Shift' && onSearch()}
        />
        <Box>
          <Loaded from={faq}>
            {(items) =>
              items.map((item) =>
                item.itemType === ItemType.item ? (
                  <FaqRows key={item.id} items={[item]} onOpen={onOpenQuestion} />
                ) : (
                  <Accordion key={item.id} disableGutters elevation={0} className="feature-faq__expand-panel">
                    <AccordionSummary expandIcon={<ExpandMore color="primary" />} sx={{ minHeight: 56, padding: 0 }}>
                      <AppTypography component="span" variant="subtitle2">
                        {item.lable}
                      </AppTypography>
                    </AccordionSummary>
                    <AccordionDetails sx={{ padding: '0 0 1rem 1rem' }}>
                      <FaqRows items={item.children} onOpen={onOpenCategory} />
                    </AccordionDetails>
                  </Accordion>
                ),
              )
            }
          </Loaded>
        </Box>
      </Column>
    </PageLayout>
  )
}
