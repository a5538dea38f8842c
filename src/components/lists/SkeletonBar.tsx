import Skeleton, { type SkeletonProps } from '@mui/material/Skeleton'
import { useState } from 'react'

/** Stands in the place of a line of text that is still to come, and is as high. With a size of its own it is a block. */
export function SkeletonBar(props: SkeletonProps) {
  const [width] = useState(() => `${10 + Math.floor(Math.random() * 11)}ch`)
  return (
    <Skeleton
      component="span"
      variant={props.height ? 'rounded' : 'text'}
      width={width}
      sx={{ display: 'block', maxWidth: '100%' }}
      {...props}
    />
  )
}
