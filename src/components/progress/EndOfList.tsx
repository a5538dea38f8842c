import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

interface EndOfListProps {
  hasMore: boolean
  /** Loads the next page. */
  load: () => Promise<unknown>
}

/**
 * Stands at the end of a list and loads the next page when the user gets there, and another while the end stays in view.
 * After a failure it waits until the user comes back to it.
 */
export function EndOfList({ hasMore, load }: EndOfListProps) {
  const end = useRef<HTMLDivElement>(null)
  const [{ pages, isLoading }, setState] = useState({ pages: 0, isLoading: false })

  const loadNext = useEffectEvent(async () => {
    if (isLoading) return
    setState({ pages, isLoading: true })
    const loaded = await load().then(
      () => 1,
      () => 0,
    )
    setState({ pages: pages + loaded, isLoading: false })
  })

  useEffect(() => {
    if (!hasMore || !end.current) return
    const observer = new IntersectionObserver((entries) => {
      if (entries.at(-1)?.isIntersecting) void loadNext()
    })
    observer.observe(end.current)
    return () => observer.disconnect()
  }, [hasMore, pages])

  return (
    <Box ref={end} sx={{ minHeight: 1, textAlign: 'center' }}>
      {isLoading && <CircularProgress size={24} aria-label="Loading" />}
    </Box>
  )
}
