import Skeleton, { type SkeletonProps } from '@mui/material/Skeleton'
import { useState } from 'react'

/** A line of text that is still to come: between half and all of its room, unless a width is given. */
export function SkeletonBar(props: SkeletonProps) {
  const [width] = useState(() => `${50 + Math.floor(Math.random() * 51)}%`)
  return <Skeleton variant="rounded" height={20} width={width} {...props} />
}
