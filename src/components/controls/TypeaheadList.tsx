/*
 * Draws a search box above a list and reports what is typed and picked, while the entries come
 * from the caller. Typed text is matched against items and the result goes out through onChange;
 * the list itself goes on showing items, so it narrows only when the caller passes fewer. Groups
 * are searched inside but shown as one flat run of headings and entries. A tap goes straight to
 * onClick, or with isMultiSelect joins a collection kept here, which is handed over by the button.
 */
import Box, { type BoxProps } from '@mui/material/Box'
import Button from '@mui/material/Button'
import InputAdornment from '@mui/material/InputAdornment'
import List from '@mui/material/List'
import ListItemButton from '@mui/material/ListItemButton'
import TextField from '@mui/material/TextField'
import { type ChangeEvent, type MouseEvent, type ReactNode, useState } from 'react'
import { type Tag, TagChip } from '#/components/controls/TagChip.tsx'
import { SearchIcon } from '#/components/icons/fixedIcons.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { isFoundIn } from '#/lib/search.ts'

export interface TypeaheadEntry {
  /**
   * Must be unique across groups and their entries together: the flattened list uses it as the
   * React key, and a pick is ignored when its key is already chosen.
   */
  key: string | number
  /** The text shown and searched. */
  value: string
  isBold?: boolean
  customRenderer?: (value: unknown) => ReactNode
  /**
   * The renderer is used only when this is not undefined, so null still reaches it; otherwise the
   * value is shown as text.
   */
  customValue?: unknown
  /** The entries of a group. */
  items?: TypeaheadEntry[]
  /** The group is an entry itself. */
  isRootItem?: boolean
}

interface TypeaheadListProps extends Omit<BoxProps, 'id' | 'onChange' | 'onClick'> {
  id?: string
  placeholder?: string
  items: TypeaheadEntry[]
  /**
   * Read on the first render only, as the start of the collection; later changes have no effect.
   */
  initialItems?: TypeaheadEntry[]
  minLengthToCallback?: number
  onChange: (event: ChangeEvent<HTMLInputElement>, found: TypeaheadEntry[]) => void
  onClick?: (event: MouseEvent, entry: TypeaheadEntry) => void
  isMultiSelect?: boolean
  buttonLabel?: string
  onButtonClickHandler?: (chosen: Tag[]) => void
  /**
   * When given, it replaces the rule that the button waits for a first choice, so false enables it
   * with nothing chosen.
   */
  buttonDisabled?: boolean
  maxOptionsLength?: number
  fillWithSelected?: boolean
  progressText?: string
  showProgress?: boolean
  backgroundColor?: string
  iconColor?: string
}

/**
 * The first entry decides for the whole list, and an empty items array counts as a group too.
 */
const isGrouped = (items: TypeaheadEntry[]) => Boolean(items[0]?.items)

const matching = (entries: TypeaheadEntry[], text: string) => entries.filter(({ value }) => isFoundIn(value, text))

/**
 * A root item stays only if its own value matches; other groups stay even when none of their
 * entries do, so the result can hold groups with empty items.
 */
export const filterEntries = (items: TypeaheadEntry[], text: string) =>
  isGrouped(items)
    ? items
        .filter((group) => !group.isRootItem || matching([group], text).length > 0)
        .map((group) => ({ ...group, items: matching(group.items ?? [], text) }))
    : matching(items, text)

/**
 * Puts a group before its entries: A with x and y, then B with none, gives A, x, y. B would appear
 * only as a root item.
 */
const flatten = (items: TypeaheadEntry[]) =>
  isGrouped(items)
    ? items.flatMap((group) => (group.items?.length || group.isRootItem ? [group, ...(group.items ?? [])] : []))
    : items

/** A search box over a list of entries: a tap picks one, or collects several for the button below. */
export function TypeaheadList({
  id,
  placeholder,
  items,
  initialItems = [],
  minLengthToCallback = 0,
  onChange,
  onClick,
  isMultiSelect,
  buttonLabel = '',
  onButtonClickHandler,
  buttonDisabled,
  maxOptionsLength,
  fillWithSelected,
  progressText,
  showProgress,
  backgroundColor = '#e6e6e6',
  iconColor = '#000000',
  ...boxProps
}: TypeaheadListProps) {
  // Nothing has been typed yet, or the text has been cleared: only the second hides what an earlier text has found.
  const [text, setText] = useState<string>()
  const [collected, setCollected] = useState(initialItems)
  // Without a limit the slice keeps everything. With a limit of 3, a collection of d, a, b, c
  // yields d, a, b.
  const chosen = collected.slice(0, maxOptionsLength)
  const shown = text === '' ? [] : flatten(items)

  const type = (event: ChangeEvent<HTMLInputElement>) => {
    const typed = event.target.value
    setText(typed)
    // Clearing the box is not reported. A text below the minimum is, with an empty result: with a
    // minimum of 3, "nu" reports nothing found and "nur" the matches.
    if (typed) onChange(event, typed.length < minLengthToCallback ? [] : filterEntries(items, typed))
  }
  const pick = (event: MouseEvent, entry: TypeaheadEntry) => {
    if (!isMultiSelect) {
      if (fillWithSelected) setText(entry.value)
      return onClick?.(event, entry)
    }
    // Compares with the visible choice, so an entry that fell out over the limit can be picked
    // again.
    if (chosen.some(({ key }) => key === entry.key)) return
    // With a limit the newest goes first, so that the oldest falls out.
    setCollected(maxOptionsLength ? [entry, ...chosen] : [...chosen, entry])
  }

  return (
    <Box {...boxProps}>
      <TextField
        id={id}
        value={text ?? ''}
        onChange={type}
        placeholder={placeholder}
        variant="outlined"
        slotProps={{
          htmlInput: { 'aria-label': placeholder, type: 'search' },
          input: {
            endAdornment: (
              <InputAdornment position="end">
                <SearchIcon stroke={iconColor} fill={iconColor} />
              </InputAdornment>
            ),
            sx: {
              backgroundColor,
              borderRadius: '0.75rem',
              // The browser's own cross is blue.
              '& ::-webkit-search-cancel-button': { filter: 'grayscale(1)' },
            },
          },
        }}
      />
      {isMultiSelect && chosen.length > 0 && (
        <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: '0.5rem', paddingTop: '0.75rem' }}>
          {chosen.map(({ key, value }) => (
            <TagChip
              key={key}
              id={key}
              label={value}
              closeClickHandler={({ id }) => setCollected(chosen.filter((entry) => entry.key !== id))}
            />
          ))}
        </Box>
      )}
      {isMultiSelect && (
        <Button
          variant="contained"
          size="large"
          disabled={buttonDisabled ?? chosen.length === 0}
          onClick={() => onButtonClickHandler?.(chosen.map(({ key, value }) => ({ id: key, name: value })))}
          sx={{ marginTop: '1rem' }}
        >
          {buttonLabel}
        </Button>
      )}
      <List component="div">
        {shown.map((entry) => (
          <ListItemButton key={entry.key} divider onClick={(event) => pick(event, entry)} sx={{ minHeight: 48 }}>
            {entry.customRenderer && entry.customValue !== undefined ? (
              entry.customRenderer(entry.customValue)
            ) : (
              <AppTypography variant="body2" styleCustom={{ fontWeight: entry.isBold ? 'bold' : undefined }}>
                {entry.value}
              </AppTypography>
            )}
          </ListItemButton>
        ))}
      </List>
      {progressText && showProgress && (
        <AppTypography variant="body2" align="center" component="output">
          {progressText}
        </AppTypography>
      )}
    </Box>
  )
}
