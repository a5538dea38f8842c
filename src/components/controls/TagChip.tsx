/*
 * Draws a tag's name as a chip with a delete button, which a disabled chip lacks. The chip holds
 * no state: on a tap it hands the tag to its parent, whose task the removal is, and has the
 * removal announced.
 */
import Cancel from '@mui/icons-material/Cancel'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import type { MouseEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { actionName } from '#/components/text/actionName.ts'
import { announce } from '#/phone/screenReader.ts'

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
  const close = (event: MouseEvent) => {
    event.preventDefault()
    // In `TagListField` the text field around the chips has a click handler too. A tap that
    // bubbled up to it would call back with the tags from before the removal, right after the
    // removal itself.
    event.stopPropagation()
    closeClickHandler({ id, name: label })
    announce(t('removed', { name: label }))
  }
  return (
    <Box
      component="span"
      sx={{
        display: 'inline-flex',
        alignItems: 'center',
        minHeight: 30,
        padding: disabled ? '0 0.75rem' : '0 0 0 0.75rem',
        borderRadius: 18,
        fontSize: 14,
        fontWeight: 700,
        color: disabled ? 'text.secondary' : 'text.primary',
        backgroundColor: disabled ? 'rgb(241, 241, 241)' : 'rgb(221, 221, 221)',
        '&:hover': disabled ? {} : { backgroundColor: 'rgb(202, 202, 202)' },
      }}
    >
      {label}
      {!disabled && (
        <IconButton size="small" onClick={close} aria-label={actionName(t('delete'), label)}>
          <Cancel sx={{ fontSize: 20, margin: '5px' }} />
        </IconButton>
      )}
    </Box>
  )
}
