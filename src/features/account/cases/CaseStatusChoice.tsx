import { useTranslation } from 'react-i18next'
import type { ChangeEvent } from 'react'
import { FormField } from '#/components/forms/FormField.tsx'
import type { CaseCategories } from '#/lib/records/case.ts'

interface CaseStatusChoiceProps {
  /** All that there are. */
  statuses: CaseCategories['caseStatus']
  /** The case's present one. */
  status: string
  /** The chosen next one; none while it stays as it is. */
  value: string
  onChange: (status: string) => void
}

const closed = 'caseStatus.closed'
const open = 'caseStatus.inProgress'

/** Offers to close an open case, and to open a closed one again. */
export function CaseStatusChoice({ statuses, status, value, onChange }: CaseStatusChoiceProps) {
  const { t } = useTranslation('case')
  const isClosed = statuses[status]?.includes(closed)
  const next = Object.keys(statuses).find((key) => statuses[key] === (isClosed ? open : closed))
  return (
    <FormField
      name="caseStatus"
      label={t('caseDetails.caseResolved')}
      variant="outlined"
      isSelect
      isRequired
      selectOptions={[
        { value: '', label: t('selector') },
        ...(next ? [{ value: next, label: t(isClosed ? 'caseDetails.reopenCase' : 'caseDetails.closeCase') }] : []),
      ]}
      value={value}
      onChange={(event) => onChange((event as ChangeEvent<HTMLInputElement>).target.value)}
    />
  )
}
