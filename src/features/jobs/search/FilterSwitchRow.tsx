/*
 * Draws a label beside a switch and keeps no state: what is on or unfolded comes from the parent,
 * and taps go back to it. With a label handler the label is a button that unfolds something;
 * otherwise it is a label element tied to the switch.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { useTranslation } from 'react-i18next'
import { ThemedSwitch } from '#/components/controls/ThemedSwitch.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { getSwitchLabels } from '#/lib/fields.ts'

interface FilterSwitchRowProps {
  /**
   * Ties a plain label to the switch's input, so it has to be unique on the page for a tap to
   * reach the right one.
   */
  id: string
  label: string
  isSwitchChecked: boolean
  onSwitchChangeHandler: (isOn: boolean) => void
  /** What the label does; without it, it belongs to the switch. */
  onLabelClickHandler?: () => void
  /**
   * Matters only together with onLabelClickHandler, where it turns the arrow and sets
   * aria-expanded.
   */
  isExpanded?: boolean
}

/** An option with its switch. The label can lead to what the option is made of. */
export function FilterSwitchRow(props: FilterSwitchRowProps) {
  const { id, label, isSwitchChecked, onSwitchChangeHandler, onLabelClickHandler, isExpanded } = props
  const { t } = useTranslation('common')
  // Shared by both forms of the label, so either one fills the width beside the switch and is
  // equally high to tap.
  const text = { display: 'flex', alignItems: 'center', flex: 1, minHeight: 48, textAlign: 'left' }
  const name = (
    <AppTypography component="span" variant="body2" styleCustom={{ fontWeight: 'bold' }}>
      {label}
    </AppTypography>
  )
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', gap: '1rem', minHeight: 56 }}>
      {onLabelClickHandler ? (
        <ButtonBase onClick={onLabelClickHandler} aria-expanded={isExpanded} sx={{ ...text, justifyContent: 'start' }}>
          {name}
          <ExpandMore sx={{ marginLeft: '0.25rem', transform: isExpanded ? 'rotate(180deg)' : undefined }} />
        </ButtonBase>
      ) : (
        <Box component="label" htmlFor={id} sx={text}>
          {name}
        </Box>
      )}
      <ThemedSwitch
        {...getSwitchLabels(t)}
        checked={isSwitchChecked}
        onChange={(_event, isOn) => onSwitchChangeHandler(isOn)}
        slotProps={{ input: { id, 'aria-label': label } }}
      />
    </Box>
  )
}
