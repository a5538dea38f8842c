import ArrowDropDown from '@mui/icons-material/ArrowDropDown'
import TextField from '@mui/material/TextField'
import { type ReactNode, useState } from 'react'
import { type Tag, TagChip } from '#/components/controls/TagChip.tsx'

interface TagListFieldProps {
  label?: ReactNode
  data: Tag[]
  /** Gets the tags on a tap, and what remains of them with true when one has been removed. */
  onClickCallback: (tags: Tag[], isRemoval?: boolean) => void
  disabled?: boolean
}

/** A field filled with chips; a tap on it opens the page on which they are picked. */
export function TagListField({ label, data, onClickCallback, disabled }: TagListFieldProps) {
  const [tags, setTags] = useState(data)
  const remove = ({ id }: Tag) => {
    const remaining = tags.filter((tag) => tag.id !== id)
    setTags(remaining)
    onClickCallback(remaining, true)
  }
  return (
    <TextField
      label={label}
      variant="outlined"
      required
      disabled={disabled}
      onClick={disabled ? undefined : () => onClickCallback(tags)}
      slotProps={{
        inputLabel: { shrink: tags.length > 0 },
        htmlInput: { readOnly: true, style: { width: 1, padding: '1.5rem 0' } },
        input: {
          startAdornment: tags.map(({ id, name }) => (
            <TagChip key={id} id={id} label={name} closeClickHandler={remove} disabled={disabled} />
          )),
          endAdornment: <ArrowDropDown sx={{ marginLeft: 'auto' }} />,
          sx: { flexWrap: 'wrap', cursor: 'pointer', pointerEvents: disabled ? 'none' : undefined },
        },
      }}
    />
  )
}
