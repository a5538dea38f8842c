import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'

interface LongListProps<Item> {
  items: Item[]
  /** About how high a row is, in pixels: the room for rows that have never been drawn. */
  rowHeight: number
  children: (item: Item) => ReactNode
}

const groupSize = 20

/** A screen before it comes into view, also where the list scrolls by itself. */
const nearby = { rootMargin: '100%', scrollMargin: '100%' }

/** How high groups were, by their first record: a list that opens again can stand where it was left. */
const heights = new WeakMap<object, number>()

/** The rows of a list that may have hundreds, drawn twenty at a time as the user gets near them. */
export function LongList<Item extends object>({ items, rowHeight, children }: LongListProps<Item>) {
  const starts = items.flatMap((_, index) => (index % groupSize ? [] : [index]))
  return starts.map((start) => {
    const group = items.slice(start, start + groupSize)
    return (
      <Group key={start} first={items[start]!} isFirst={!start} height={group.length * rowHeight}>
        {() => group.map(children)}
      </Group>
    )
  })
}

interface GroupProps {
  first: object
  isFirst: boolean
  height: number
  children: () => ReactNode
}

function Group({ first, isFirst, height, children }: GroupProps) {
  const box = useRef<HTMLDivElement>(null)
  const [isDrawn, setDrawn] = useState(isFirst)

  useEffect(() => {
    if (isDrawn) return
    const observer = new IntersectionObserver((entries) => {
      if (entries.some(({ isIntersecting }) => isIntersecting)) setDrawn(true)
    }, nearby)
    observer.observe(box.current!)
    return () => observer.disconnect()
  }, [isDrawn])

  useLayoutEffect(() => {
    const { current } = box
    if (isDrawn && current) return () => void heights.set(first, current.offsetHeight)
  }, [isDrawn, first])

  // The box lays its rows out as the list around it does.
  const layout = { display: 'inherit', gap: 'inherit', gridTemplateColumns: 'inherit' }
  return (
    <div ref={box} style={isDrawn ? layout : { height: heights.get(first) ?? height }}>
      {isDrawn && children()}
    </div>
  )
}
