/*
 * Draws a fixed outline picture that is hidden from screen readers.
 */
import type { SVGProps } from 'react'

/** A heart under a magnifying glass: jobs that may suit. */
export function HeartSearchIcon(props: SVGProps<SVGSVGElement>) {
  // The props are spread last, so a caller can override each attribute above them, the size and
  // aria-hidden included. The paths keep their proportions through the viewBox.
  return (
    <svg
      width="41"
      height="35"
      viewBox="0 0 41 35"
      fill="none"
      stroke="#000"
      strokeWidth="1.5"
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
      {...props}
    >
      <path d="M17.5 31C8 24.5 1.5 18.8 1.5 11.2 1.5 5.7 5.6 1.8 10.4 1.8c3.1 0 5.6 1.5 7.1 4.2 1.5-2.7 4-4.2 7.1-4.2 4.8 0 8.9 3.9 8.9 9.4" />
      <path d="M5.5 11.3c0-3.2 2-5.4 4.7-5.5" />
      <circle cx="28" cy="21" r="7.3" />
      <path d="M33.3 26.3L39.3 32.7M24 20.5c.3-1.9 1.6-3.2 3.4-3.5" />
    </svg>
  )
}
