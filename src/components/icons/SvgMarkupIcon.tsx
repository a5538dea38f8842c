import type { DOMPurify } from 'dompurify'
import { useEffect, useState } from 'react'

/** A drawing kept as SVG markup. */
export interface SvgMarkup {
  path?: string
  viewBox?: string
  width?: string
  height?: string
  margin?: string
}

/** Arrives after the first screen; until then drawings keep their place free. */
let purifier: DOMPurify | undefined

const usePurifier = () => {
  const [current, setCurrent] = useState(purifier)
  useEffect(() => {
    if (!purifier) void import('dompurify').then((module) => setCurrent(() => (purifier = module.default)))
  }, [])
  return current
}

/** Draws markup after taking everything active out of it. An empty size keeps the icon's own. */
export function SvgMarkupIcon({ path, viewBox, width, height, margin }: SvgMarkup) {
  const markup = usePurifier()?.sanitize(path ?? '', {
    USE_PROFILES: { svg: true },
    NAMESPACE: 'http://www.w3.org/2000/svg',
  })
  return (
    <svg
      viewBox={viewBox}
      fill="currentColor"
      aria-hidden
      style={{ width: width || '1.5rem', height: height || '1.5rem', margin: margin || undefined, flexShrink: 0 }}
    >
      {/* eslint-disable-next-line react/no-danger -- the markup has just been cleaned */}
      <g dangerouslySetInnerHTML={{ __html: markup ?? '' }} />
    </svg>
  )
}
