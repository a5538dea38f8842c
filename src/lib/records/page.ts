/** One page of a list that the backend hands out in pieces. */
export interface Page<T> {
  result: T[]
  hasMore: boolean
  /** The offset of the next page. */
  nextIndex: number
  total: number
}
