/*
 * Draws a framed box that, given a click handler, can also take the focus and answers to Enter and
 * Space by clicking itself.
 */
import Box, { type BoxProps } from '@mui/material/Box'
import type { KeyboardEvent } from 'react'

interface ClickableBoxProps extends Omit<BoxProps, 'border' | 'bgcolor'> {
  radius?: string | number
  border?: string
  fillBackground?: boolean
  bgColor?: string
}

/** A framed box that acts as a whole when it has a handler. */
export function ClickableBox({ radius, border, fillBackground, bgColor, sx, ...others }: ClickableBoxProps) {
  const press = (event: KeyboardEvent<HTMLDivElement>) => {
    // Keys pressed in a control inside the box bubble up to here: without the check on the target,
    // Enter on an inner button would press the box as well.
    if (event.target !== event.currentTarget || !['Enter', ' '].includes(event.key)) return
    event.preventDefault()
    event.currentTarget.click()
  }
  return (
    <Box
      {...(others.onClick && { role: 'button', tabIndex: 0, onKeyDown: press })}
      {...others}
      sx={[
        {
          borderRadius: radius,
          border,
          backgroundColor: fillBackground ? bgColor : undefined,
          cursor: others.onClick && 'pointer',
        },
        ...(Array.isArray(sx) ? sx : [sx]),
      ]}
    />
  )
}
