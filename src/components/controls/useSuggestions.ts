import { useEffect, useState } from 'react'

interface SuggestionsOptions<Entry> {
  minLength: number
  load: (text: string) => Promise<Entry[]>
}

const pause = 250

/** Loads what fits the typed text, after a short pause; an answer for an earlier text is dropped. */
export const useSuggestions = <Entry>(text: string, { minLength, load }: SuggestionsOptions<Entry>) => {
  const [found, setFound] = useState<{ text: string; entries: Entry[] }>({ text: '', entries: [] })
  const isWanted = text.length >= minLength

  useEffect(() => {
    if (!isWanted) return
    let isCurrent = true
    const timer = setTimeout(() => {
      load(text).then(
        (entries) => isCurrent && setFound({ text, entries }),
        () => isCurrent && setFound({ text, entries: [] }),
      )
    }, pause)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
    // The loader belongs to the text, not to each new closure.
    // eslint-disable-next-line react/exhaustive-deps
  }, [text, isWanted])

  return { suggestions: isWanted ? found.entries : [], isLoading: isWanted && found.text !== text }
}
