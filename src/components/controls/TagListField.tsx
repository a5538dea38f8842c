import TextField from '@mui/material/TextField'
import { type KeyboardEvent, type ReactNode, useState } from 'react'
import { SelectArrowIcon } from '#/components/controls/SelectArrowIcon.tsx'
import { type Tag, TagChip } from '#/components/controls/TagChip.tsx'

interface TagListFieldProps {
  id?: string
  label?: ReactNode
  data: Tag[]
  /** Gets the tags on a tap, and what remains of them with true when one has been removed. */
  onClickCallback: (tags: Tag[], isRemoval?: boolean) => void
  disabled?: boolean
}

/** A field filled with chips; a tap on it opens the page on which they are picked. */
export function TagListField({ id, label, data, onClickCallback, disabled }: TagListFieldProps) {
  const [tags, setTags] = useState(data)
  const remove = ({ id }: Tag) => {
    const remaining = tags.filter((tag) => tag.id !== id)
    setTags(remaining)
    onClickCallback(remaining, true)
  }
  const open = (event: KeyboardEvent) => {
    if (event.key !== 'Enter') return
    event.preventDefault()
    onClickCallback(tags)
  }
  return (
    <TextField
      id={id}
      label={label}
      variant="outlined"
      required
      disabled={disabled}
      onClick={disabled ? undefined : () => onClickCallback(tags)}
      slotProps={{
        inputLabel: { shrink: tags.length > 0 },
        // The chips fill the frame: the text field is there for the keyboard alone.
        htmlInput: { readOnly: true, onKeyDown: open, style: { width: 1, padding: '1rem 0', cursor: 'pointer' } },
        input: {
          startAdornment: tags.map((tag) => (
            <TagChip key={tag.id} id={tag.id} label={tag.name} closeClickHandler={remove} disabled={disabled} />
          )),
          endAdornment: <SelectArrowIcon sx={{ marginLeft: 'auto' }} />,
          sx: {
            flexWrap: 'wrap',
            gap: '0.5rem',
            padding: tags.length > 0 ? '0.75rem 0.875rem' : '0 0.875rem',
            cursor: 'pointer',
            pointerEvents: disabled ? 'none' : undefined,
          },
        },
      }}
    />
  )
}
