/*
 * Draws the stores' marks as inline SVG, hidden from screen readers. The caller's props are spread
 * last, so they can override size and the other defaults. Google's mark takes its colours from
 * gradients defined inside the same SVG.
 */
import type { SVGProps } from 'react'

/*
 * The outside stores' marks keep their own colours in every brand.
 */

const band = (name: string, from: string, to: string) => (
  <linearGradient id={`google-drive_svg__${name}`} x1="0" y1="0" x2="0" y2="1">
    <stop stopColor={from} />
    <stop offset="1" stopColor={to} />
  </linearGradient>
)

/**
 * Must build the same id as the gradient's definition: 'green' gives google-drive_svg__green in
 * both, and a path whose reference finds nothing loses its colour.
 */
const fill = (name: string) => `url(#google-drive_svg__${name})`

export function GoogleDriveIcon(props: SVGProps<SVGSVGElement>) {
  return (
    <svg width={20} height={18} viewBox="0 0 20 18" aria-hidden {...props}>
      <defs>
        {band('green', '#1fa463', '#0f8f53')}
        {band('yellow', '#ffd04b', '#f5b912')}
        {band('blue', '#4d8ff2', '#2f70d8')}
      </defs>
      <path fill={fill('green')} d="M6.7.3 10 6 3.3 17.6 0 11.9Z" />
      <path fill={fill('yellow')} d="M6.7.3h6.6L20 11.9h-6.7Z" />
      <path fill={fill('blue')} d="M6.7 11.9H20l-3.3 5.7H3.3Z" />
      <path fillOpacity={0.1} d="m6.7 11.9-3.4 5.7 5.2-5.7Z" />
    </svg>
  )
}

export function OneDriveIcon(props: SVGProps<SVGSVGElement>) {
  return (
    <svg width={32} height={20} viewBox="0 0 32 20" aria-hidden {...props}>
      <path
        fill="#0f6cbd"
        d="M12.6 2.6a8.4 8.4 0 0 1 12 4.7 6.3 6.3 0 0 1 1.1 12.5H6.9A6.4 6.4 0 0 1 5.7 7.1a8.6 8.6 0 0 1 6.9-4.5Z"
      />
      <path fill="#3a9bea" d="M5.7 7.1a7 7 0 0 1 4.8 1l15.2 11.7H6.9A6.4 6.4 0 0 1 5.7 7.1Z" />
    </svg>
  )
}
