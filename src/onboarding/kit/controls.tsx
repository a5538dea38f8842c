/*
 * Draws the controls of a step's form from items that describe them. Each control that takes an
 * answer reads it from the form with `valueOf` and writes a partial set of answers through
 * `putterOf`, so the form, not the control, holds what was answered. Texts with markup go through
 * `marked`, plain ones through `say`. `InputControl` does the most: it reformats while the user
 * types, keeps the caret in place and settles the text when the field is left.
 */
import ExpandIcon from '@mui/icons-material/ExpandMore'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Collapse from '@mui/material/Collapse'
import TextField from '@mui/material/TextField'
import { type ChangeEvent, type ReactNode, useId, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { ThemedSwitch } from '#/components/controls/ThemedSwitch.tsx'
import { ToggleButtonGroup } from '#/components/controls/ToggleButtonGroup.tsx'
import { afterTap } from '#/components/forms/afterTap.ts'
import { keepCaret } from '#/components/forms/masks.ts'
import { useComposedText } from '#/components/forms/useComposedText.ts'
import { withoutBlanks } from '#/lib/fields.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { AccessibleCheckbox } from '#/onboarding/kit/AccessibleCheckbox.tsx'
import { settleAmount } from '#/onboarding/kit/amounts.ts'
import { MarkedUp } from '#/onboarding/kit/blocks.tsx'
import { CheckboxCard } from '#/onboarding/kit/CheckboxCard.tsx'
import { FieldError } from '#/onboarding/kit/FieldError.tsx'
import type { Control, Help, Input, Output, Text, Toggle, YesNo } from '#/onboarding/kit/row.ts'
import { errorOf, putterOf, say, type StepForm, valueOf } from '#/onboarding/kit/stepForm.ts'

/**
 * `Kind` is the part of an item that one control reads. `also` and `disabled` are added to each
 * kind, since `putterOf` and `isOff` need them whatever the control.
 */
export interface ControlProps<A, Kind> {
  item: Kind & Pick<Control<A>, 'also' | 'disabled'>
  form: StepForm<A>
}

/**
 * Undefined for an item without a `disabled` rule, which leaves its control usable.
 */
const isOff = <A,>({ item, form }: ControlProps<A, unknown>) => item.disabled?.(form.answers, form.context)

/** Texts of questions, cards and boxes may have markup. */
export const marked = <A,>(form: StepForm<A>, text?: Text<A>) =>
  typeof text === 'string' ? <MarkedUp text={text} /> : text && say(form, text)

/** A control below its question. */
export function Question({ id, text, children }: { id: string; text?: ReactNode; children: ReactNode }) {
  // The id exists in the page only if there is a text, so whoever points to it for a label has to
  // check for the text first, as `YesNoControl` does.
  return (
    <Box sx={{ display: 'grid', gap: '0.5rem' }}>
      {text && (
        <AppTypography id={id} variant="subtitle2" component="div" sx={{ lineHeight: 1.5 }}>
          {text}
        </AppTypography>
      )}
      {children}
    </Box>
  )
}

/** The controls that answer a question. */
export const Answers = ({ questionId, sx, children }: { questionId?: string; sx?: object; children: ReactNode }) => (
  <Box component="fieldset" aria-labelledby={questionId} sx={{ margin: 0, padding: 0, border: 0, minWidth: 0, ...sx }}>
    {children}
  </Box>
)

/**
 * Shared by `TickLine` and the row of a switch, so a change here moves both.
 */
const line = { display: 'flex', gap: '1rem', minHeight: 44, fontSize: '1rem', lineHeight: 1.5, cursor: 'pointer' }

interface TickLineProps {
  control: ReactNode
  /** For controls that are higher than a line of text. */
  isCentred?: boolean
  children: ReactNode
}

/** A bare checkbox or radio button with its text. */
export function TickLine({ control, isCentred, children }: TickLineProps) {
  // The label wraps the control, so a tap on the text works it too, without an id to join them.
  return (
    <Box component="label" sx={{ ...line, ...(isCentred ? { alignItems: 'center' } : { padding: '0.5rem 0' }) }}>
      {control}
      <span>{children}</span>
    </Box>
  )
}

export function ToggleControl<A>({ item, form }: ControlProps<A, Toggle<A>>) {
  // Without a `look` the toggle is a switch. All looks share one value and one `flip`, which
  // writes the opposite of what was last rendered.
  const { toggle, text, label, note, look = 'switch' } = item
  const isOn = valueOf<boolean>(form, toggle)
  const flip = () => putterOf(form, item.also)({ [toggle]: !isOn } as Partial<A>)
  const disabled = isOff({ item, form })
  if (look === 'card') {
    return (
      <CheckboxCard
        checkboxValue={isOn}
        onChange={flip}
        checkboxText={marked(form, text)}
        checkboxLabel={marked(form, label)}
        textNote={marked(form, note)}
        disabled={disabled}
      />
    )
  }
  if (look === 'box') {
    return (
      <TickLine control={<AccessibleCheckbox checked={isOn} onChange={flip} disabled={disabled} />}>
        {marked(form, text)}
      </TickLine>
    )
  }
  // Whatever is neither a card nor a box ends here. A faint one is grey only while it is off.
  return (
    <Box component="label" sx={{ ...line, justifyContent: 'space-between', alignItems: 'center' }}>
      <Box component="span" sx={{ color: look === 'faint' && !isOn ? 'text.secondary' : undefined }}>
        {marked(form, text)}
      </Box>
      <ThemedSwitch checked={isOn} onChange={flip} disabled={disabled} />
    </Box>
  )
}

export function YesNoControl<A>({ item, form }: ControlProps<A, YesNo<A>>) {
  const id = useId()
  // No comes first, because the answer picks its name by number: false is 0, true is 1. Names that
  // an item brings must keep this order.
  const [no, yes] = item.names ?? ['onboardingCommon:no', 'onboardingCommon:yes']
  const answer = valueOf<boolean | undefined>(form, item.yesNo)
  // The shown names are the values of the buttons as well, so the two have to differ in every
  // language.
  const names = [say(form, no), say(form, yes)]
  return (
    <Question id={id} text={marked(form, item.text)}>
      <Answers questionId={item.text && id}>
        <ToggleButtonGroup
          buttonList={names.map((name) => ({ id: `${id}-${name}`, ariaLabel: name, value: name, name }))}
          value={answer === undefined ? '' : names[Number(answer)]}
          isDisabled={isOff({ item, form })}
          onClick={({ currentTarget }) => {
            const isYes = currentTarget.value === names[1]
            // Choosing the same answer again writes nothing. An unanswered question is undefined,
            // which differs from false, so a first No is written.
            if (isYes !== answer) putterOf(form, item.also)({ [item.yesNo]: isYes } as Partial<A>)
          }}
        />
      </Answers>
    </Question>
  )
}

/** The keypads of phones for texts of digits. A number field couldn't show the sign of an amount. */
const keypads: Partial<Record<string, 'decimal' | 'numeric'>> = { amount: 'decimal', digits: 'numeric' }

/** Takes out what formatting an amount has added to its digits. */
const withoutFormat = (text: string) => text.replace(/[$,]/g, '')

/** A 0 alone: the first digit that is typed beside it takes its place. */
const loneZero = /^\$?0$/

/**
 * The text on show is always the form's value, never a copy. A change is cleaned, formatted by the
 * item's `entry` and put into the form, and only then is the caret set. Leaving the field settles
 * an amount and reports the field as left.
 */
export function InputControl<A>({ item, form }: ControlProps<A, Input<A>>) {
  const id = useId()
  const { input, text, note, name, type = 'text', placeholder, entry, focus, tap, judges } = item
  const value = String(valueOf<string | number | undefined>(form, input) ?? '')
  const put = putterOf(form, item.also)
  // No error shows until the form counts the field as left, so nobody is corrected in the middle
  // of a first answer.
  const error = form.left.has(input) && errorOf(item, form)
  // True until the first change after each visit to the field. A ref will do, as nothing that is
  // drawn depends on it.
  const isUnchanged = useRef(true)

  const change = ({ target }: ChangeEvent<HTMLInputElement>) => {
    const { value: shown } = target
    // Some types of input, such as email, report no caret; the end of the text stands in for it.
    const caret = target.selectionStart ?? shown.length
    const isOnZero = type in keypads && loneZero.test(value)
    // With "0" in the field and a 5 typed in front, the text is "50", cut into "5" and "0". As a
    // first change this gives "5"; after another change it stays "50".
    const [inFront, behind] = [shown.slice(0, caret), shown.slice(caret)]
    // Whoever makes 20 of 10 types in front of a 0 too, and means it.
    const isBeforeZero = isOnZero && isUnchanged.current && /[1-9]/.test(inFront) && loneZero.test(behind)
    isUnchanged.current = false
    // Blanks alone are no answer: they would pass for a name.
    const text = isBeforeZero ? inFront : shown.trim() && shown
    // This comes before `entry`, so that formatting and the caret's count below both work on
    // digits without blanks.
    const typed = type === 'digits' ? withoutBlanks(text) : text
    // The fields in `judges` are reported as left on every change here, while this field waits
    // until it is left itself.
    if (judges) form.leave(...judges)
    // `entry` also gets the text from before the change, which `formatDollars` needs to tell a
    // typed comma from its own.
    const entered = entry ? entry(typed, value) : typed
    const right = isOnZero ? entered.replace(/^(\$?)0+(?=\d)/, '$1') : entered
    // Counts the characters that were dropped, apart from signs and commas: "05" becoming "5"
    // loses one. Without it the caret would land one place too far right.
    const lost = Math.max(0, withoutFormat(typed).length - withoutFormat(right).length)
    // The caret's place is counted without signs and commas, since these may move. A 9 typed into
    // "$123" behind the 1 gives "$1923" with two digits before the caret; in "$1,923" it then
    // belongs behind the 9.
    const before = withoutFormat(typed.slice(0, caret)).length - lost
    // The next key may come at once: it must meet the new text, with the caret in its place.
    flushSync(() => put({ [input]: right } as Partial<A>))
    // A caret at the end stays at the end when the text is replaced. Only one further in has to be
    // put back.
    if (right !== shown && caret < shown.length) keepCaret(target, right, before, withoutFormat)
  }
  const leave = () => {
    isUnchanged.current = true
    // Only amounts are settled: "$12,5" becomes "$12.5" and "$12," becomes "$12". Other types keep
    // their text, and an unchanged one isn't written again.
    const settled = type === 'amount' ? settleAmount(value) : value
    if (settled !== value) put({ [input]: settled } as Partial<A>)
    afterTap(() => form.leave(input))
  }
  const label = text && (
    <>
      {marked(form, text)}
      {note && (
        <AppTypography variant="caption" component="div" sx={{ color: 'text.secondary' }}>
          {say(form, note)}
        </AppTypography>
      )}
    </>
  )
  // `focus` and `tap` are ready-made answers, put into the form as they are when the field gets
  // the focus or is clicked. The field is named by `name` if there is one, otherwise by the
  // question above it.
  return (
    <Question id={id} text={label}>
      <TextField
        type={type in keypads ? 'text' : type}
        {...useComposedText(value, change)}
        onBlur={leave}
        onFocus={focus && (() => put(focus))}
        onClick={tap && (() => put(tap))}
        placeholder={placeholder && say(form, placeholder)}
        disabled={isOff({ item, form })}
        error={Boolean(error)}
        helperText={error && say(form, error)}
        slotProps={{
          htmlInput: {
            name: input,
            inputMode: keypads[type],
            ...(name ? { 'aria-label': say(form, name) } : { 'aria-labelledby': text && id }),
          },
        }}
      />
    </Question>
  )
}

/** Worked out from the answers. */
export function OutputControl<A>({ item, form }: ControlProps<A, Output<A>>) {
  // The result is computed anew on each render and not stored in the answers, so it can't fall
  // behind them.
  const id = useId()
  return (
    <Box sx={{ display: 'flex', justifyContent: 'space-between', alignItems: 'center', gap: '1rem' }}>
      {item.text && (
        <AppTypography id={id} variant="subtitle2" component="div" sx={{ lineHeight: 1.5 }}>
          {say(form, item.text)}
        </AppTypography>
      )}
      <Box
        component="output"
        {...(item.name ? { 'aria-label': say(form, item.name) } : { 'aria-labelledby': item.text && id })}
        sx={{
          minWidth: '5rem',
          minHeight: '3rem',
          padding: '0.75rem',
          borderRadius: 1,
          textAlign: 'center',
          fontSize: '1rem',
          backgroundColor: 'action.hover',
        }}
      >
        {item.output(form.answers, form.context)}
      </Box>
    </Box>
  )
}

export function HelpControl<A>({ item, form }: ControlProps<A, Help<A>>) {
  const id = useId()
  // Whether the help is open is no answer: it stays in the component and starts closed whenever
  // that is mounted anew. While closed, the links aren't in the page, so the keyboard can't reach
  // them.
  const [isOpen, setOpen] = useState(false)
  return (
    <div>
      <ButtonBase
        aria-expanded={isOpen}
        aria-controls={id}
        onClick={() => setOpen(!isOpen)}
        sx={{
          width: '100%',
          minHeight: 44,
          padding: '0.5rem 0',
          justifyContent: 'space-between',
          gap: '1rem',
          fontSize: '1rem',
          textAlign: 'left',
        }}
      >
        {say(form, item.help)}
        <ExpandIcon sx={{ transform: isOpen ? 'rotate(180deg)' : undefined }} />
      </ButtonBase>
      <Collapse in={isOpen} id={id} unmountOnExit>
        <Box
          sx={{
            display: 'grid',
            gap: '0.75rem',
            padding: '1rem',
            borderRadius: 1,
            // A darker grey would make a red brand's links too faint.
            backgroundColor: '#f8f8f8',
            fontSize: '1rem',
          }}
        >
          {item.links.map((link, index) => (
            <div key={index}>{link}</div>
          ))}
        </Box>
      </Collapse>
    </div>
  )
}

/** Stands closer to the answer above, which it is about, than to the next question. */
export const WarningControl = <A,>({ item, form }: ControlProps<A, { warning: Text<A> }>) => (
  <Box sx={{ marginTop: '-0.75rem' }}>
    <FieldError error={say(form, item.warning)} />
  </Box>
)
