import { PickerDay, type PickerDayProps } from '@mui/x-date-pickers/PickerDay'
import type { Theme } from '@mui/material/styles'
import { createContext, useContext } from 'react'
import { useTranslation } from 'react-i18next'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { ReasonsUnAvailability } from '#/lib/enumerations.ts'

/** What the calendar knows of its days, by their key. */
export const DayMarks = createContext<{ chosen: Set<string>; declared: Map<string, ReasonsUnAvailability> }>({
  chosen: new Set(),
  declared: new Map(),
})

export const keyOfDay = (day: PickerDayProps['day']) => day.format('YYYY-MM-DD')

/** In pixels, where the phone is wide enough. */
export const daySize = 44

const approved = {
  color: 'text.secondary',
  background:
    'linear-gradient(to top right, transparent calc(50% - 1px), currentColor calc(50% - 1px), currentColor calc(50% + 1px), transparent calc(50% + 1px))',
}

const pending = {
  fontWeight: 'bold',
  position: 'relative',
  '&::after': {
    content: '""',
    position: 'absolute',
    bottom: 4,
    width: 5,
    height: 5,
    borderRadius: '50%',
    backgroundColor: 'currentColor',
  },
}

/** Filled with the brand's colour; the first design generation has no gradients. */
const chosenStyle = (isPlain: boolean) => {
  const fill = ({ palette }: Theme) =>
    isPlain ? palette.primary.main : `linear-gradient(${palette.primary.main}, ${palette.primary.dark})`
  return { '&.Mui-selected, &.Mui-selected:hover, &.Mui-selected:focus': { background: fill } }
}

/** A day to choose, or one that has been declared before: struck through, or with a dot while it waits for an answer. */
export function AvailabilityDay(props: PickerDayProps) {
  const { day, today, disabled } = props
  const { t } = useTranslation('availability')
  const [version] = useComponentsVersion(1)
  const { chosen, declared } = useContext(DayMarks)
  const reason = declared.get(keyOfDay(day))
  const isChosen = chosen.has(keyOfDay(day))
  return (
    <PickerDay
      {...props}
      selected={isChosen}
      aria-selected={isChosen}
      aria-disabled={Boolean(reason ?? today) || disabled}
      // A strike and a dot can't be heard.
      aria-label={reason && `${day.date()}, ${t(reason)}`}
      sx={[
        { flex: '1 1 0', maxWidth: daySize, height: daySize, margin: 0, borderRadius: '50%', fontSize: '1rem' },
        reason ? (reason === ReasonsUnAvailability.Booked ? pending : approved) : chosenStyle(version === 1),
      ]}
    />
  )
}
