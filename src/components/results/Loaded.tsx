import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { RequestStatus } from '#/lib/requestStatus.ts'

interface LoadedProps<Data> {
  /** An own read, or a slice's `{ data, status, reload }`. */
  from: Read<Data>
  /** Shown while nothing has come yet, in place of the spinner in the middle of the screen. */
  placeholder?: ReactNode
  /** Shown when the backend has answered that there is nothing. */
  empty?: ReactNode
  /** By default an empty list is empty. */
  isEmpty?: (data: NonNullable<Data>) => boolean
  /** The message of a failure. */
  failure?: string
  /** The page has more to show than what is read here. */
  isPart?: boolean
  children: (data: NonNullable<Data>) => ReactNode
}

const isEmptyList = (data: unknown) => Array.isArray(data) && !data.length

/**
 * Stands in a page for what it waits for, below a header that is there at once: placeholders, the content, "nothing here",
 * or after a failure the offer to try again. What has come once stays on show while it is asked for anew.
 */
export function Loaded<Data>(props: LoadedProps<Data>) {
  const { from, placeholder = <LoadingIndicator />, empty, isEmpty = isEmptyList, isPart, children } = props
  const { t } = useTranslation('common')
  const { failure = t('error.title') } = props
  const { data, reload } = from
  const hasData = data !== null && data !== undefined
  const isThere = hasData && !isEmpty(data)
  // A list that was known before this visit can be emptied before it has been read anew.
  const [lastEnd, setLastEnd] = useState(isThere ? RequestStatus.success : from.status)
  if (from.status !== lastEnd && from.status !== RequestStatus.pending) setLastEnd(from.status)
  // That there is nothing stays on show as well.
  const status = hasData && lastEnd === RequestStatus.success ? lastEnd : from.status
  if (isThere) return children(data)
  if (status === RequestStatus.none) return null
  if (status === RequestStatus.pending) return placeholder
  if (status === RequestStatus.success && (empty || hasData)) return empty ?? (hasData && children(data))
  return <EmptyList isPart={isPart} title={failure} buttonLabel={t('error.button')} clickButtonHandler={reload} />
}
