import { useLayoutEffect, useRef } from 'react'

/** How far a list was scrolled when it was left for one of its entries, and all that it lies in. */
const places = new WeakMap<object, number[]>()

const withParents = (element: Element | null): Element[] =>
  element ? [element, ...withParents(element.parentElement)] : []

/** Lets a list stand where it was left. It is known by its first entry: more may have come, but another list has another. */
export const useKeptPlace = (first: object | undefined) => {
  const list = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => {
    const place = first && places.get(first)
    if (!place || !list.current) return
    for (const [index, element] of withParents(list.current).entries()) element.scrollTop = place[index] ?? 0
    places.delete(first)
  }, [first])
  const keepPlace = () =>
    first &&
    places.set(
      first,
      withParents(list.current).map(({ scrollTop }) => scrollTop),
    )
  return { list, keepPlace }
}
