import type { TFunction } from 'i18next'
import { createContext, useContext } from 'react'

/** The texts of a step: its own lie below its `keys`, and are named by a dot in front. */
export interface StepTexts {
  t: TFunction
  keyOf: (key: string) => string
}

/** A key, or what gives a text that has none. */
export type FixedText = string | (() => string)

export const stepTexts = (t: TFunction, keys = ''): StepTexts => ({
  t,
  keyOf: (key) => (key.startsWith('.') ? keys + key : key),
})

const TextsContext = createContext<StepTexts | null>(null)

export const StepTextsProvider = TextsContext.Provider

export const useStepTexts = () => {
  const texts = useContext(TextsContext)
  if (!texts) throw new Error('Blocks of a document stand in a step')
  const { t, keyOf } = texts
  return { ...texts, text: (text: FixedText) => (typeof text === 'string' ? t(keyOf(text)) : text()) }
}
