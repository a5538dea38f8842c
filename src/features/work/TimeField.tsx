import type { Dayjs } from 'dayjs'
import { SelectArrowIcon } from '#/components/controls/SelectArrowIcon.tsx'
import { FormField } from '#/components/forms/FormField.tsx'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { clockTimeOn } from '#/features/work/workTime.ts'
import { getPageVariantClass } from '#/lib/componentsVersion.ts'

/** What a time field shows: minutes since midnight, nothing, or a time of which a part is missing. */
export type TimeEntry = number | null | 'unfinished'

export const isWhole = (entry: TimeEntry) => typeof entry === 'number'

interface TimeFieldProps {
  id?: string
  label: string
  value: TimeEntry
  onChange: (entry: TimeEntry) => void
  /** How the time is written; letters that stand for themselves in single quotes. */
  format?: string
  isDisabled?: boolean
  error?: boolean
}

/** On this day no clock on earth was changed: each of its times can be shown. */
const anyDay = '2001-06-06'

/** A time of the day, or a length of time, on a clock of 24 hours. */
export function TimeField({ value, onChange, format = 'HH:mm', ...others }: TimeFieldProps) {
  const [version] = useComponentsVersion(1)
  return (
    <FormField
      {...others}
      inputType="time"
      className={getPageVariantClass(version)}
      value={isWhole(value) ? clockTimeOn(anyDay, value) : null}
      onChange={(picked) => {
        const time = picked as Dayjs | null
        onChange(time && time.hour() * 60 + time.minute())
      }}
      onUnusable={(message) => {
        if (message !== undefined) onChange('unfinished')
        else if (value === 'unfinished') onChange(null)
      }}
      timePickerOptions={{ format, ampm: false, closeOnSelect: true, slots: { openPickerIcon: SelectArrowIcon } }}
    />
  )
}
