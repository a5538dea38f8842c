import ErrorOutline from '@mui/icons-material/ErrorOutlineOutlined'
import Box from '@mui/material/Box'
import Grid from '@mui/material/Grid'
import { type FocusEvent, type KeyboardEvent, memo, useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import { afterTap } from '#/components/forms/afterTap.ts'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { FormField } from '#/components/forms/FormField.tsx'
import type { FormEngine } from '#/components/forms/formEngine.ts'

interface BoundFieldProps {
  description: FormFieldDescription
  engine: FormEngine
  gridSize: number
}

/** A field in its cell, bound to the form. It redraws for its own value, message and description. */
export const BoundField = memo(function BoundField({ description, engine, gridSize }: BoundFieldProps) {
  const { name, label, inputProps, fieldGridSize = gridSize, ...others } = description
  const { onChangeCallback, onBlurCallback, isChanged, textOf, subtitle, customLabel, fieldChildren, ...input } = others
  const { validationType: _kind, validations: _rules, onGridClick, ...fieldProps } = input
  const act = input.isDisabled ? undefined : onGridClick
  const { state, judge, touch, setFieldValue, setUnusable, fieldStateOf } = engine
  const value = useSyncExternalStore(state.subscribe, () => state.get().values[name])
  const refusal = useSyncExternalStore(state.subscribe, () => state.get().refusals[name])
  const message = useSyncExternalStore(state.subscribe, () => {
    const { touched, errors } = state.get()
    return touched[name] ? errors[name] : undefined
  })

  const change = (reported: unknown, extra?: unknown) => {
    if (input.inputType === 'date') setFieldValue(name, reported)
    else if (input.inputType !== 'time') setFieldValue(name, valueOf(reported as InputEvent))
    onChangeCallback?.(reported, fieldStateOf(name), extra)
  }
  const leave = (event: FocusEvent<HTMLInputElement>) => {
    afterTap(() => touch([name]))
    // A question to the backend that has failed is asked again.
    void judge()
    onBlurCallback?.(event, fieldStateOf(name))
  }
  // A read-only field that opens a page does so for the keyboard too, and doesn't send the form.
  const open = (event: KeyboardEvent) => {
    if (!act || event.key !== 'Enter') return
    event.preventDefault()
    act()
  }

  return (
    <>
      {/* The input inside takes the focus. */}
      {/* eslint-disable-next-line jsx-a11y/no-static-element-interactions */}
      <Grid size={fieldGridSize} onClick={act} onKeyDown={open}>
        {subtitle?.(value)}
        {customLabel?.(value)}
        <FormField
          name={name}
          label={label}
          value={textOf ? textOf(value) : value}
          inputProps={{ ...inputProps, ...(label && { 'aria-label': label }) }}
          error={(refusal ?? message) !== undefined}
          helperText={refusal ? <Refusal text={refusal} /> : message}
          onChange={change}
          onBlur={leave}
          onUnusable={(text) => setUnusable(name, text)}
          {...fieldProps}
        />
        {isChanged && onChangeCallback && <RepeatedChange description={description} engine={engine} />}
      </Grid>
      {fieldChildren}
    </>
  )
})

/** Comes after the form was sent, when the user may look elsewhere. */
function Refusal({ text }: { text: string }) {
  return (
    <Box component="span" role="alert" sx={{ display: 'flex', alignItems: 'center', gap: '0.25rem' }}>
      <ErrorOutline fontSize="small" />
      {text}
    </Box>
  )
}

interface InputEvent {
  target: HTMLInputElement | HTMLButtonElement
}

/** A toggle button answers with its text. */
const valueOf = ({ target }: InputEvent) => {
  if (target instanceof HTMLButtonElement) return target.textContent
  return target.type === 'checkbox' ? target.checked : target.value
}

const repeatDelay = 100

/** Calls the field's change callback again after every change anywhere in the form. */
function RepeatedChange({ description, engine }: Pick<BoundFieldProps, 'description' | 'engine'>) {
  const values = useSyncExternalStore(engine.state.subscribe, () => engine.state.get().values)
  const { name } = description
  const repeat = useEffectEvent((value: unknown) =>
    description.onChangeCallback?.({ target: { name, value } }, engine.fieldStateOf(name)),
  )
  useEffect(() => {
    const timer = setTimeout(() => repeat(values[name]), repeatDelay)
    return () => clearTimeout(timer)
  }, [values, name])
  return null
}
