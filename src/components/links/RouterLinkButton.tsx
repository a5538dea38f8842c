/*
 * Draws a text link that moves within the app through React Router but is styled by Material UI,
 * white and without underline unless told otherwise.
 */
import Link from '@mui/material/Link'
import type { MouseEvent } from 'react'
import { Link as RouterLink } from 'react-router'
import { Palette } from '#/components/text/palette.ts'

interface RouterLinkButtonProps {
  label: string
  navTo: string
  fontColor?: string
  textDecoration?: string
  className?: string
  onLinkButonClick?: () => void
  /** For a link that opens an outside page itself. */
  shouldPreventDefault?: boolean
}

export function RouterLinkButton(props: RouterLinkButtonProps) {
  const { label, navTo, fontColor = Palette.base.white, textDecoration = 'none' } = props
  const act = (event: MouseEvent) => {
    // React Router's link runs this handler first and doesn't navigate if the default was
    // prevented. The callback runs either way.
    if (props.shouldPreventDefault) event.preventDefault()
    props.onLinkButonClick?.()
  }
  return (
    <Link
      component={RouterLink}
      to={navTo}
      className={props.className}
      onClick={act}
      sx={{ color: fontColor, textDecoration }}
    >
      {label}
    </Link>
  )
}
