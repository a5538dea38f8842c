import Box, { type BoxProps } from '@mui/material/Box'
import { useEffect, useState } from 'react'
import { aDoubleTap } from '#/lib/secondTap.ts'

/**
 * Around buttons that sign or go on, and that appear where another one was tapped, however long ago: a tap that was still
 * meant for that one does nothing.
 */
export function Settled({ sx, ...others }: BoxProps) {
  const [isSettled, setSettled] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), aDoubleTap)
    return () => clearTimeout(timer)
  }, [])
  return (
    <Box {...others} sx={[{ pointerEvents: isSettled ? undefined : 'none' }, ...(Array.isArray(sx) ? sx : [sx])]} />
  )
}
