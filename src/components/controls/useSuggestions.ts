import { useEffect, useEffectEvent, useState } from 'react'
import { filterEntries, type TypeaheadEntry } from '#/components/controls/TypeaheadList.tsx'
import { isFoundIn } from '#/lib/search.ts'

interface SuggestionsOptions {
  minLength: number
  /** Asks the source for what fits the text. */
  load: (text: string) => Promise<TypeaheadEntry[]>
}

interface Reply {
  /** For which the source was asked. */
  text: string
  entries: TypeaheadEntry[]
  hasFailed?: boolean
}

const pause = 250

/** The entries of a reply that suit a text: all for its own, fewer for a longer one. A group without entries goes. */
const narrow = ({ text, entries }: Reply, typed: string) => {
  if (typed === text) return entries
  return filterEntries(entries, typed).filter(({ items, isRootItem }) => !items || items.length > 0 || isRootItem)
}

/**
 * Suggests entries for the typed text. Typing on narrows what was found; the source is asked again, after a short pause,
 * once nothing of it is left or the text is no longer a longer one. A late reply to an earlier text is dropped.
 */
export const useSuggestions = (text: string, { minLength, load }: SuggestionsOptions) => {
  const typed = text.trim()
  const [reply, setReply] = useState<Reply>()
  const isWanted = typed.length >= minLength
  const suggestions = reply && isWanted ? narrow(reply, typed) : []
  const isAnswered = reply?.text === typed || Boolean(reply && isFoundIn(typed, reply.text) && suggestions.length)
  const isLoading = isWanted && !isAnswered
  const ask = useEffectEvent(load)

  useEffect(() => {
    if (!isLoading) return
    let isCurrent = true
    const take = (answer: Omit<Reply, 'text'>) => isCurrent && setReply({ text: typed, ...answer })
    const timer = setTimeout(
      () =>
        void ask(typed).then(
          (entries) => take({ entries }),
          () => take({ entries: [], hasFailed: true }),
        ),
      pause,
    )
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [typed, isLoading])

  return { suggestions, isLoading, hasFailed: !isLoading && isWanted && Boolean(reply?.hasFailed) }
}
