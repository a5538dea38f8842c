import { FormField } from '#/components/forms/FormField.tsx'

interface SwitchRowProps {
  id?: string
  text: string
  isOn: boolean
  onSwitch: (isOn: boolean) => void
  /** Words in the switch's track. */
  labels?: { switchOnLabel: string; switchOffLabel: string }
}

/** A consent beside the switch that gives it. */
export function SwitchRow({ id, text, isOn, onSwitch, labels }: SwitchRowProps) {
  return (
    <FormField
      inputType="switch"
      id={id}
      label={text}
      value={isOn}
      onChange={(event) => onSwitch((event as { target: HTMLInputElement }).target.checked)}
      switchProps={{ ...labels, slotProps: { input: { role: 'checkbox', 'aria-label': text } } }}
    />
  )
}
