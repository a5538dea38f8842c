import { useLayoutEffect, useRef } from 'react'

/** Where a list was left for one of its entries. */
const places = new WeakMap<object, number>()

/** Lets a list stand where it was left. It is known by its first entry: more may have come, but another list has another. */
export const useKeptPlace = (first: object | undefined) => {
  const list = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => {
    const place = first && places.get(first)
    if (!place || !list.current) return
    list.current.scrollTop = place
    places.delete(first)
  }, [first])
  const keepPlace = () => first && places.set(first, list.current?.scrollTop ?? 0)
  return { list, keepPlace }
}
