/** One page of a list that the backend hands out in pieces. */
export interface Page<T> {
  result: T[]
  hasMore: boolean
  /** The offset of the next page. */
  nextIndex: number
  total?: number | null
}

/** How many there are in all; as many as have come where the backend doesn't say. */
export const totalOf = ({ result, total }: Page<unknown>) => total ?? result.length
