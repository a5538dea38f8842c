/*
 * Draws one button for each sort order that the tenant's configuration names and the app knows, in
 * the configured sequence. It holds no choice of its own: the parent passes the chosen order in
 * and gets the tapped one back.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { SortOrder } from '#/lib/enumerations.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/**
 * Both sides speak in values of SortOrder, while the configuration and the texts use its key
 * names.
 */
interface SortOrderButtonsProps {
  chosen: SortOrder
  onChoose: (order: SortOrder) => void
}

/**
 * Looks at own keys only, so a configured name such as "toString" is refused as well as an unknown
 * one. Without this check such a name would give a button whose order is undefined.
 */
const isSortOrder = (name: string): name is 'date' | 'relevance' => Object.hasOwn(SortOrder, name)

/** The orders that the tenant offers. */
export function SortOrderButtons({ chosen, onChoose }: SortOrderButtonsProps) {
  const { t } = useTranslation('job-search')
  // If the configuration has no sortBy, the heading stands without buttons.
  const { sortBy } = useJobSearchConfig()
  const { activeBorderColor, activeTextColor, borderColor, textColor } = useBrandTheme().designSystem.atoms.button
  return (
    <section>
      <AppTypography component="h2" variant="subtitle2" sx={{ paddingBottom: '0.5rem' }}>
        {t('job-search-results-filter.orderBy')}
      </AppTypography>
      <Box sx={{ display: 'grid', gridAutoFlow: 'column', gap: '0.75rem' }}>
        {sortBy?.included?.filter(isSortOrder).map((name) => {
          // The name is turned into its enum value first, since the chosen order is a value and
          // not a key.
          const isActive = SortOrder[name] === chosen
          return (
            <Button
              key={name}
              variant="outlined"
              aria-pressed={isActive}
              onClick={() => onChoose(SortOrder[name])}
              sx={
                isActive
                  ? { borderColor: activeBorderColor, backgroundColor: activeBorderColor, color: activeTextColor }
                  : { borderColor, color: textColor }
              }
            >
              {t(`job-search-results-filter.${name}`)}
            </Button>
          )
        })}
      </Box>
    </section>
  )
}
