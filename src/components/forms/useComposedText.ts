import { type ChangeEvent, type CompositionEvent, useState } from 'react'

type Change = ChangeEvent<HTMLInputElement>

/**
 * A text input's value and changes, where a form may rewrite what is typed. The keyboards of phones compose a word, and
 * replace it as it grows: until it ends, the input shows it as they have written it.
 */
export const useComposedText = (value: unknown, onChange: (event: Change) => void) => {
  const [composed, setComposed] = useState<string>()
  return {
    value: composed ?? value,
    onChange: (event: Change) => {
      // A select tells of its changes without a native event.
      const isComposing = (event.nativeEvent as InputEvent | undefined)?.isComposing
      setComposed(isComposing ? event.target.value : undefined)
      onChange(event)
    },
    onCompositionEnd: (event: CompositionEvent) => {
      setComposed(undefined)
      const end = event as unknown as Change
      // The caret finds its place in the rewritten text as after any other change.
      if (end.target.value !== String(value)) onChange(end)
    },
  }
}
