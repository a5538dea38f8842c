/*
 * Looks like a text field but takes no typing: it is read-only and works as one large button. A
 * click on the field or its icon, or Enter in the input, calls onClick. The icon has no handler of
 * its own, as its click bubbles up to the field; it shows a cross when there is a text and a
 * magnifier when there is none.
 */
import Close from '@mui/icons-material/Close'
import IconButton from '@mui/material/IconButton'
import TextField from '@mui/material/TextField'
import type { KeyboardEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { SearchIcon } from '#/components/icons/fixedIcons.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { Palette } from '#/components/text/palette.ts'

interface BranchSearchFieldProps {
  /** What was searched for. */
  text: string
  /** Opens the search, or ends it. */
  onClick: () => void
}

/** Shows for which address the branches are; a tap anywhere changes that. */
export function BranchSearchField({ text, onClick }: BranchSearchFieldProps) {
  const { t } = useTranslation('common')
  // Bound to the input alone: on the icon button the browser itself turns Enter into a click, and
  // a second listener there would call onClick twice.
  const press = (event: KeyboardEvent) => {
    if (event.key === 'Enter') onClick()
  }
  return (
    <TextField
      id={PageLocators.branchSelection.aBranchSearch}
      value={text}
      placeholder={t('enterAddress')}
      variant="outlined"
      autoComplete="off"
      onClick={onClick}
      slotProps={{
        htmlInput: { 'aria-label': t('enterAddress'), onKeyDown: press },
        input: {
          readOnly: true,
          endAdornment: (
            <IconButton aria-label={t('search')} edge="end" sx={{ width: 44, height: 44 }}>
              {text ? <Close sx={{ color: Palette.base.orangeDark }} /> : <SearchIcon stroke="#000" />}
            </IconButton>
          ),
          sx: { backgroundColor: '#fff', '& input': { cursor: 'pointer', textOverflow: 'ellipsis' } },
        },
      }}
    />
  )
}
