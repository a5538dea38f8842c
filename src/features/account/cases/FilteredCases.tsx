/*
 * Shows the cases as cards below a select that narrows them by reason. The select works with the
 * codes of reasons, the filter with their labels, and choose translates from one to the other. The
 * same select, without options or handler, stands above the skeletons, so the page keeps its shape
 * when the cases arrive.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { NativeSelectField } from '#/components/controls/NativeSelectField.tsx'
import { addedLine } from '#/components/documents/addedLine.ts'
import { LongList } from '#/components/lists/LongList.tsx'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { StatusCardSkeleton } from '#/components/lists/StatusCardSkeleton.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useCaseConfig } from '#/features/account/cases/caseConfig.ts'
import { useCaseLabels } from '#/features/account/cases/useCaseLabels.ts'
import type { UserCases } from '#/lib/records/case.ts'

/**
 * The select's value for no filter. It must differ from the codes of the reasons, since choose
 * takes it as the wish to see everything.
 */
const all = 'placeholder'

/**
 * All optional: CaseSkeletons passes nothing and gets a select that shows the placeholder and is
 * disabled for want of onChoice.
 */
interface ReasonFilterProps {
  options?: { value: string; label: string }[]
  value?: string
  onChoice?: (reason: string) => void
}

/** Can't be used while there is nothing to choose from. */
function ReasonFilter({ options = [], value = all, onChoice }: ReasonFilterProps) {
  const { t } = useTranslation('case')
  const { hideFilter } = useCaseConfig()
  if (hideFilter) return null
  return (
    <NativeSelectField
      value={value}
      disabled={!onChoice}
      onChange={({ target }) => onChoice?.(target.value)}
      disableUnderline
      inputProps={{ 'aria-label': t('filterByReason') }}
      sx={{ display: 'flex', width: 'fit-content', maxWidth: '100%', minHeight: 44, marginLeft: 'auto' }}
    >
      {[{ value: all, label: t('filterByReason') }, ...options].map(({ value, label }) => (
        <option key={value} value={value}>
          {label}
        </option>
      ))}
    </NativeSelectField>
  )
}

/** Stand in for the cases while these load. */
export function CaseSkeletons() {
  return (
    <div>
      <ReasonFilter />
      {[1, 2, 3].map((number) => (
        <StatusCardSkeleton key={number} lines={1} />
      ))}
    </div>
  )
}

/** The cases, or those that have the chosen reason. A reason that no case has leaves the list as it is. */
export function FilteredCases({ found }: { found: UserCases }) {
  const { cases } = found
  const { t } = useTranslation(['case', 'documents'])
  const { hideStatus, removeCaseManagement } = useCaseConfig()
  const { labelOf, optionsOf } = useCaseLabels(found)
  // What the select shows, kept apart from the label that filters the list, because a reason
  // without cases changes this one alone.
  const [chosen, setChosen] = useState(all)
  const [shownLabel, setShownLabel] = useState<string>()

  /** Two reasons can read the same: the user means both. */
  const casesOf = (label?: string) => cases.filter(({ caseReason }) => labelOf('caseReason', caseReason) === label)
  // Say r1 and r2 both read "Card", with one case each, and r3 reads "Loan" with none. Choosing r1
  // shows both Card cases. Choosing r3 next moves the select to r3, but the label stays "Card" and
  // so do the two cases. The placeholder gives no label and clears the filter.
  const choose = (reason: string) => {
    setChosen(reason)
    const label = reason === all ? undefined : labelOf('caseReason', reason)
    if (!label || casesOf(label).length) setShownLabel(label)
  }
  // When nothing matches the label, the list below gets all the cases instead of none, so it can't
  // turn up empty while there are cases.
  const shown = casesOf(shownLabel)
  return (
    <div>
      <ReasonFilter options={optionsOf('caseReason')} value={chosen} onChoice={choose} />
      <LongList items={shown.length ? shown : cases} rowHeight={170}>
        {({ caseNumber, subject, caseReason, caseStatus, createdAt }) => (
          <RecordCard
            key={caseNumber}
            title={subject}
            to={removeCaseManagement ? undefined : `/contact-us/case-details/${encodeURIComponent(caseNumber)}`}
            left={addedLine(t, createdAt, 'DD MMM YYYY')}
            right={!hideStatus && labelOf('caseStatus', caseStatus)}
          >
            <AppTypography variant="body2">{labelOf('caseReason', caseReason)}</AppTypography>
          </RecordCard>
        )}
      </LongList>
    </div>
  )
}
