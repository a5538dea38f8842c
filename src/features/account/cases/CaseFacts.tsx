/*
 * Turns a case into a list of labelled lines. The case holds codes for its reason, type and
 * status, and the categories passed beside it supply the words for them through labelOf.
 * Everything is gathered in one object first, whose entries are then rendered alike.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useCaseConfig } from '#/features/account/cases/caseConfig.ts'
import { useCaseLabels } from '#/features/account/cases/useCaseLabels.ts'
import type { CaseCategories, SupportCase } from '#/lib/records/case.ts'

/** What the case is about, line by line. */
export function CaseFacts({ supportCase, ...categories }: { supportCase: SupportCase } & CaseCategories) {
  const { t } = useTranslation('case')
  const { hideStatus } = useCaseConfig()
  const { labelOf } = useCaseLabels(categories)
  // These three category names are the codes of this one case. The properties of the same names in
  // categories are the lists in which the codes are looked up.
  const { subject, description, caseNumber, caseReason, caseType, caseStatus } = supportCase
  // Each key is also the end of a translation key, so renaming "type" would change the label from
  // caseDetails.type. The order here is the order on the page. Spreading false adds nothing, so a
  // hidden status leaves five lines instead of six.
  const facts = {
    subject,
    description,
    caseNumber,
    caseReason: labelOf('caseReason', caseReason),
    type: labelOf('caseType', caseType),
    ...(!hideStatus && { status: labelOf('caseStatus', caseStatus) }),
  }
  return (
    <Box sx={{ display: 'flex', justifyContent: 'space-between', gap: '1rem' }}>
      <Box component="dl" sx={{ display: 'grid', gap: '1rem', margin: 0, minWidth: 0 }}>
        {Object.entries(facts).map(([name, value]) => (
          <div key={name}>
            <AppTypography component="dt" variant="subtitle2">
              {t(`caseDetails.${name}`)}
            </AppTypography>
            <AppTypography
              component="dd"
              variant="body2"
              sx={{ margin: 0, whiteSpace: 'pre-line', overflowWrap: 'anywhere' }}
            >
              {value}
            </AppTypography>
          </div>
        ))}
      </Box>
      <TenantIcon tenantVectorName={IconKey.Comment} styleProps={{ fillColor: '#000' }} />
    </Box>
  )
}
