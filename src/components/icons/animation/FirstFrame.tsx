/*
 * Draws the starting picture of an animation as plain SVG, without the player. Moving values are
 * reduced to that of their first key, and `place` turns each movement into a transform. Layers and
 * parts are drawn in reverse, since their first entry lies on top while SVG paints later elements
 * over earlier ones.
 */
import {
  type Animation,
  isMoving,
  type Layer,
  type Motion,
  type Movement,
  type Part,
  type Solid,
} from '#/components/icons/animation/animation.ts'

/**
 * A fixed point such as [3, 4] isn't taken for keys, because its first element is no list.
 */
const first = <Value,>(motion: Motion<Value>) => (isMoving(motion) ? motion[0]![1] : (motion as Value))

/**
 * SVG applies these from right to left. With pivot [10, 0], no shift and a turn of 90, the point
 * [12, 0] goes to [2, 0], turns to [0, 2] and ends at [10, 2].
 */
const place = ({ pivot = [0, 0], shift = [0, 0], turn = 0, scale = 1 }: Movement) => {
  const [x, y] = first(shift)
  return (
    `translate(${pivot[0] + x} ${pivot[1] + y}) rotate(${first(turn)}) scale(${[first(scale)].flat().join(' ')}) ` +
    `translate(${-pivot[0]} ${-pivot[1]})`
  )
}

const drawPart = (given: Part | string, key: number) => {
  const part: Part = typeof given === 'string' ? { line: given } : given
  const { line, area = '', color = 'currentColor', width = 1.5, drawn = [0, 1], opacity = 1 } = part
  // An empty range such as [0, 0] shows nothing yet, so the part is left out.
  const [start, end] = first(drawn)
  const paint = first(color)
  return (
    start < end && (
      <g key={key} className={part.name} transform={place(part)} opacity={first(opacity)}>
        {line ? (
          <path
            d={first(line)}
            fillOpacity={0}
            stroke={paint}
            strokeWidth={first(width)}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ) : (
          <path d={first(area)} fill={paint} />
        )}
      </g>
    )
  )
}

const drawLayer = (layer: Layer | Solid, key: number, layers: Animation['layers']) => {
  // Parents count from 1: parent 2 is `layers[1]`. Its transform is written before the layer's
  // own, so the layer moves within it.
  const parent = 'parent' in layer && layers[layer.parent! - 1]
  return (
    <g
      key={key}
      className={layer.name}
      transform={`${parent ? place(parent) : ''}${place(layer)}`}
      opacity={first(layer.opacity ?? 1)}
    >
      {'parts' in layer ? layer.parts.map(drawPart).reverse() : <path d={layer.shape} fill="currentColor" />}
    </g>
  )
}

/** The picture on which an animation rests, as the player would draw it. */
export function FirstFrame({ animation, viewBox }: { animation: Animation; viewBox?: string }) {
  // On a canvas of 100 by 80 with zoom 2, the drawn point [10, 10] lands at [55, 45].
  const { canvas, zoom = 1, layers } = animation
  const [width, height] = canvas
  return (
    <svg
      viewBox={viewBox || `0 0 ${width} ${height}`}
      preserveAspectRatio="xMidYMid slice"
      style={{ display: 'block', width: '100%', height: '100%' }}
    >
      <g transform={`translate(${width / 2} ${height / 2}) scale(${1 / zoom})`}>{layers.map(drawLayer).reverse()}</g>
    </svg>
  )
}
