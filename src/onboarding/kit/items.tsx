/*
 * Turns a page's items into React elements: a string becomes a line of text, an element stays as
 * it is, and a control is drawn by the component that suits its fields. Items and ChoiceControl
 * call each other, because an option can hold items of its own. No answers are kept here: they are
 * read from the form that is passed down, and changes go back through putterOf together with the
 * item's `also`.
 */
import Box from '@mui/material/Box'
import TextField from '@mui/material/TextField'
import { Fragment, type ReactNode, useId } from 'react'
import { RoundRadio } from '#/components/controls/RoundRadio.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { AccessibleCheckbox } from '#/onboarding/kit/AccessibleCheckbox.tsx'
import { CheckboxCard } from '#/onboarding/kit/CheckboxCard.tsx'
import {
  Answers,
  type ControlProps,
  HelpControl,
  InputControl,
  marked,
  OutputControl,
  Question,
  TickLine,
  ToggleControl,
  WarningControl,
  YesNoControl,
} from '#/onboarding/kit/controls.tsx'
import type { Choice, Control, Item } from '#/onboarding/kit/row.ts'
import { answerOf, isControl, isShown, putterOf, say, type StepForm, valueOf } from '#/onboarding/kit/stepForm.ts'

interface ItemsProps<A> {
  items: Item<A>[]
  form: StepForm<A>
}

/** The content of a page, from top to bottom. */
export function Items<A>({ items, form }: ItemsProps<A>) {
  return items.map((item, index) => {
    if (!isControl(item))
      return <Fragment key={index}>{typeof item === 'string' ? <Line text={say(form, item)} /> : item}</Fragment>
    // A field keeps the focus where others come and go above it. Two groups can share a choice.
    const key = 'choose' in item ? index : (answerOf(item) ?? index)
    // A hidden item gives false, which React draws as nothing, yet it still counts in the index,
    // so the index keys of those after it don't move.
    return isShown(item, form) && <Fragment key={key}>{controlOf(item, form)}</Fragment>
  })
}

const Line = ({ text }: { text: string }) => (
  <AppTypography variant="body2" component="p" sx={{ lineHeight: 1.5 }}>
    {text}
  </AppTypography>
)

/**
 * The first field that is found decides. `show` is what remains and has no check of its own, so a
 * new kind of control needs a line above it, or `item.show` no longer compiles.
 */
const controlOf = <A,>(item: Control<A>, form: StepForm<A>): ReactNode => {
  if ('toggle' in item) return <ToggleControl item={item} form={form} />
  if ('yesNo' in item) return <YesNoControl item={item} form={form} />
  if ('choose' in item) return <ChoiceControl item={item} form={form} />
  if ('input' in item) return <InputControl item={item} form={form} />
  if ('output' in item) return <OutputControl item={item} form={form} />
  if ('help' in item) return <HelpControl item={item} form={form} />
  if ('warning' in item) return <WarningControl item={item} form={form} />
  return item.show(form.answers, putterOf(form, item.also), form.context)
}

/** Up to this many columns, fewer where their words wouldn't fit. */
const inColumns = (most: number, width: string) =>
  `repeat(auto-fit, minmax(max(${width}, ${Math.ceil(100 / (most + 1)) + 1}%), 1fr))`

/** One answer among several. */
function ChoiceControl<A>({ item, form }: ControlProps<A, Choice<A>>) {
  const id = useId()
  const { choose, options, look = 'card', columns, keeps, text } = item
  const chosen = valueOf<string>(form, choose)
  // A tap on the chosen option empties the answer: with 'hay' chosen, 'hay' gives ''. With `keeps`
  // it writes 'hay' again, so that the item's `also` runs although the answer stays the same.
  const pick = (value: string) =>
    putterOf(form, item.also)({ [choose]: value === chosen && !keeps ? '' : value } as Partial<A>)
  const disabled = item.disabled?.(form.answers, form.context)

  // A select reports only a change to another entry, so it writes the value without `pick`. Of an
  // option it shows the text, or the value if there is none, but not `label`, `under` or `inside`.
  if (look === 'list') {
    return (
      <Question id={id} text={marked(form, text)}>
        <TextField
          select
          value={chosen}
          disabled={disabled}
          onChange={({ target }) => putterOf(form, item.also)({ [choose]: target.value } as Partial<A>)}
          slotProps={{ select: { native: true }, htmlInput: { 'aria-labelledby': text && id } }}
        >
          {/* Without it the list would show its first entry as if it had been chosen. */}
          <option value="" hidden aria-hidden />
          {options.map((option) => (
            <option key={option.value} value={option.value}>
              {option.text ? say(form, option.text) : option.value}
            </option>
          ))}
        </TextField>
      </Question>
    )
  }
  // The least width of a cell is chosen so that one column too many can't fit: `columns` of 2
  // gives ceil(100 / 3) + 1 = 35%, and three such cells would need 105%. Without `columns` the
  // answers stand in one column.
  return (
    <Question id={id} text={marked(form, text)}>
      <Answers
        questionId={text && id}
        sx={{
          display: 'grid',
          gap: '0.75rem',
          gridTemplateColumns: columns && inColumns(columns, look === 'card' ? '9.5rem' : '5rem'),
        }}
      >
        {options.map((option) => {
          const isChosen = option.value === chosen
          // `inside` comes first, so its items keep their indexes, which can be their keys, when
          // choosing the option adds those of `under`.
          const below = [...(option.inside ?? []), ...((isChosen && option.under) || [])]
          // The same form goes down, so nested fields write into the same answers as the choice.
          // Without items no empty box is drawn.
          const nested = below.length > 0 && (
            <Box sx={{ display: 'grid', gap: '1rem' }}>
              <Items items={below} form={form} />
            </Box>
          )
          const box = { checked: isChosen, onChange: () => pick(option.value), disabled }
          if (look === 'card') {
            return (
              <CheckboxCard
                key={option.value}
                checkboxValue={isChosen}
                onChange={box.onChange}
                checkboxLabel={marked(form, option.label)}
                checkboxText={marked(form, option.text)}
                disabled={disabled}
              >
                {nested}
              </CheckboxCard>
            )
          }
          return (
            <Box key={option.value} sx={{ display: 'grid', gap: '0.75rem' }}>
              <TickLine
                isCentred={look === 'radio'}
                control={look === 'radio' ? <RoundRadio name={choose} {...box} /> : <AccessibleCheckbox {...box} />}
              >
                {option.label && <strong>{marked(form, option.label)}</strong>} {marked(form, option.text)}
              </TickLine>
              {nested && <Box sx={{ paddingInlineStart: '2.5rem' }}>{nested}</Box>}
            </Box>
          )
        })}
      </Answers>
    </Question>
  )
}
