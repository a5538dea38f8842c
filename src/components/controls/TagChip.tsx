import Cancel from '@mui/icons-material/Cancel'
import ButtonBase from '@mui/material/ButtonBase'
import Chip from '@mui/material/Chip'
import type { SyntheticEvent } from 'react'
import { useTranslation } from 'react-i18next'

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
  const { t } = useTranslation('common')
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
      deleteIcon={
        <ButtonBase aria-label={`${t('delete')} ${label}`}>
          <Cancel fontSize="small" />
        </ButtonBase>
      }
      sx={{
        height: 36,
        fontSize: 14,
        fontWeight: 700,
        backgroundColor: 'rgb(221, 221, 221)',
        '&:hover': { backgroundColor: 'rgb(202, 202, 202)' },
        '&.Mui-disabled': { backgroundColor: 'rgb(241, 241, 241)' },
        // A finger needs more room than the cross takes.
        '& .MuiChip-deleteIcon': { width: 36, height: 36, margin: '0 0 0 -6px', borderRadius: 18, color: '#5b6272' },
      }}
    />
  )
}
