/*
 * Shows a page of switches, one for each state in historyFilter, over a draft of the chosen
 * states. Save hands the draft to the caller, while reset hands over an empty list at once.
 * Closing calls onClose without passing the draft on.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FormField } from '#/components/forms/FormField.tsx'
import { SectionTitle } from '#/components/lists/SectionTitle.tsx'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { historyFilter } from '#/features/work/timesheets/timesheetLists.ts'
import { StatusType } from '#/lib/enumerations.ts'

interface HistoryFilterProps {
  chosen: StatusType[]
  /**
   * Receives the whole new selection, not the one state that changed; after a reset it is empty.
   */
  onChosen: (chosen: StatusType[]) => void
  onClose: () => void
}

/** Chooses the states that the history of timesheets shows. */
export function HistoryFilter({ chosen, onChosen, onClose }: HistoryFilterProps) {
  const { t } = useTranslation(['timesheets', 'common'])
  // The prop is just the starting value: a later change of `chosen` doesn't reach a filter that is
  // already open. The switches update from the held list, so quick changes in a row build on each
  // other.
  const [statuses, setStatuses] = useState(chosen)
  return (
    <PageLayout
      header={closableHeader('timesheets-filter', {
        customScreenName: t('filter'),
        level: 'L4',
        closeClickHandler: onClose,
      })}
      buttons={
        <Button variant="contained" size="large" onClick={() => onChosen(statuses)}>
          {t('common:save')}
        </Button>
      }
    >
      <Column>
        <Button sx={{ justifySelf: 'end', minHeight: 44 }} onClick={() => onChosen([])}>
          {t('common:reset')}
        </Button>
        <SectionTitle title={t('statusLable')} />
        {historyFilter.map((status) => (
          <FormField
            key={status}
            inputType="switch"
            name={`switch-${status}`}
            label={t(`status.${StatusType[status]}`)}
            value={statuses.includes(status)}
            onChange={() =>
              setStatuses((held) => (held.includes(status) ? held.filter((one) => one !== status) : [...held, status]))
            }
          />
        ))}
      </Column>
    </PageLayout>
  )
}
