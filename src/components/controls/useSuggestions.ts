import { useEffect, useEffectEvent, useState } from 'react'

interface SuggestionsOptions<Entry> {
  minLength: number
  load: (text: string) => Promise<Entry[]>
}

const pause = 250

/** Loads what fits the typed text, after a short pause; an answer for an earlier text is dropped. */
export const useSuggestions = <Entry>(text: string, { minLength, load }: SuggestionsOptions<Entry>) => {
  const [found, setFound] = useState<{ text: string; entries: Entry[] }>({ text: '', entries: [] })
  const isWanted = text.length >= minLength
  const ask = useEffectEvent(load)

  useEffect(() => {
    if (!isWanted) return
    let isCurrent = true
    const take = (entries: Entry[]) => isCurrent && setFound({ text, entries })
    const timer = setTimeout(() => void ask(text).then(take, () => take([])), pause)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [text, isWanted])

  return { suggestions: isWanted ? found.entries : [], isLoading: isWanted && found.text !== text }
}
