import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'

interface EndOfListProps {
  hasMore: boolean
  /** Loads the next page. */
  load: () => Promise<unknown>
  /** What the list was asked for with: when that changes, the pages of the former list no longer count. */
  list?: unknown
  /** Shown while a page loads, in place of the ring. */
  placeholder?: ReactNode
}

/**
 * Stands at the end of a list and loads the next page when the user gets there, and another while the end stays in view.
 * After a failure it waits until the user comes back to it, or taps.
 */
export function EndOfList({ hasMore, load, list, placeholder }: EndOfListProps) {
  const { t } = useTranslation('common')
  const end = useRef<HTMLDivElement>(null)
  const start = { list, pages: 0, isLoading: false, hasFailed: false }
  const [{ pages, isLoading, hasFailed, ...state }, setState] = useState(start)
  if (!Object.is(state.list, list)) setState(start)

  const loadNext = async () => {
    if (isLoading) return
    setState({ list, pages, isLoading: true, hasFailed: false })
    const isLoaded = await load().then(
      () => true,
      () => false,
    )
    const next = { list, pages: isLoaded ? pages + 1 : pages, isLoading: false, hasFailed: !isLoaded }
    setState((now) => (Object.is(now.list, list) ? next : now))
  }
  const reachEnd = useEffectEvent(loadNext)

  useEffect(() => {
    if (!hasMore || !end.current) return
    const observer = new IntersectionObserver((entries) => {
      if (entries.at(-1)?.isIntersecting) void reachEnd()
    })
    observer.observe(end.current)
    return () => observer.disconnect()
  }, [hasMore, pages, list])

  return (
    // Rounding can leave a part of the last pixel out of reach.
    <Box ref={end} sx={{ minHeight: '2px', textAlign: 'center' }}>
      {isLoading && (placeholder ?? <CircularProgress size={24} aria-label={t('loadingText')} />)}
      {hasFailed && (
        <Button variant="text" onClick={() => void loadNext()}>
          {t('error.button')}
        </Button>
      )}
    </Box>
  )
}
