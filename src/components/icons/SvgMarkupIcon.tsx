import { createElement, type ReactNode } from 'react'

/** A drawing kept as SVG markup. */
export interface SvgMarkup {
  path?: string
  viewBox?: string
  width?: string
  height?: string
  margin?: string
  /** The colour of the text around it, if not given. */
  color?: string
}

const harmless = { tags: ['g', 'path'], attributes: ['transform', 'id', 'fill', 'd'] }

/** Only groups and shapes are drawn, with what gives them their form and place: nothing that could run is left. */
const drawElement = (element: Element, key: number): ReactNode => {
  if (!harmless.tags.includes(element.tagName)) return null
  const attributes = harmless.attributes.flatMap((name) => {
    const value = element.getAttribute(name)
    return value === null ? [] : [[name, value]]
  })
  const children = Array.from(element.children, drawElement)
  return createElement(element.tagName, { key, ...Object.fromEntries(attributes) }, ...children)
}

/** A list shows the same few drawings hundreds of times. */
const drawn = new Map<string, ReactNode>()

const draw = (markup: string) => {
  if (!drawn.has(markup)) {
    const { body } = new DOMParser().parseFromString(`<svg>${markup}</svg>`, 'text/html')
    drawn.set(markup, Array.from(body.firstElementChild!.children, drawElement))
  }
  return drawn.get(markup)
}

/** Draws markup, without whatever could act in it. An empty size keeps the icon's own. */
export function SvgMarkupIcon({ path = '', viewBox, width, height, margin, color }: SvgMarkup) {
  return (
    <svg
      viewBox={viewBox}
      fill="currentColor"
      aria-hidden
      style={{
        width: width || '1.5rem',
        height: height || '1.5rem',
        margin: margin || undefined,
        flexShrink: 0,
        color,
      }}
    >
      <g>{draw(path)}</g>
    </svg>
  )
}
