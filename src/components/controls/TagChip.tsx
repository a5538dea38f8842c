import Chip from '@mui/material/Chip'
import type { SyntheticEvent } from 'react'

export interface Tag {
  id: string | number
  name: string
}

interface TagChipProps extends Pick<Tag, 'id'> {
  label: string
  closeClickHandler: (tag: Tag) => void
  disabled?: boolean
}

/** A removable chip; its closing doesn't reach the control around it. */
export function TagChip({ id, label, closeClickHandler, disabled }: TagChipProps) {
  const close = (event: SyntheticEvent) => {
    event.preventDefault()
    event.stopPropagation()
    closeClickHandler({ id, name: label })
  }
  return (
    <Chip
      label={label}
      disabled={disabled}
      onDelete={close}
      sx={{ minHeight: 36, margin: '0.25rem', fontWeight: 700, backgroundColor: '#e3e5ea' }}
    />
  )
}
