// The build itself draws with this, before it knows the short paths.
import { type Point, readPath, type Segment } from './path.ts'

const short = (value: number) => Math.round(value * 100) / 100

/** The outline of one piece of a line with round ends, always drawn clockwise so that pieces add up. */
const pieceOutline = ({ from, to, turn }: Segment, half: number) => {
  const chord = Math.hypot(to[0] - from[0], to[1] - from[1])
  const direction = Math.atan2(to[1] - from[1], to[0] - from[0])
  const radius = turn && chord / 2 / Math.sin(Math.abs(turn) / 2)
  const beside = ([x, y]: Point, angle: number, side: number) =>
    `${short(x + side * half * Math.sin(angle))} ${short(y - side * half * Math.cos(angle))}`
  const along = (end: string, isForward: boolean, distance: number) =>
    turn
      ? `A${short(distance)} ${short(distance)} 0 ${Math.abs(turn) > Math.PI ? 1 : 0} ${turn > 0 === isForward ? 1 : 0} ${end}`
      : `L${end}`
  const [first, last] = [direction - turn / 2, direction + turn / 2]
  const outward = turn > 0 ? half : -half
  const cap = (end: string) => `A${half} ${half} 0 0 1 ${end}`
  return (
    `M${beside(from, first, 1)}${along(beside(to, last, 1), true, radius + outward)}${cap(beside(to, last, -1))}` +
    `${along(beside(from, first, -1), false, radius - outward)}${cap(beside(from, first, 1))}Z`
  )
}

/**
 * The area that a round pen covers: a drawing is painted by its fill alone, whatever the width of its lines. `shift` moves it
 * to its place.
 */
export const outline = (path: string, width: number, [right, down]: Point = [0, 0]) => {
  const move = ([x, y]: Point): Point => [x + right, y + down]
  return readPath(path)
    .flatMap(({ start, segments }) => (segments.length ? segments : [{ from: start, to: start, turn: 0 }]))
    .map(({ from, to, turn }) => pieceOutline({ from: move(from), to: move(to), turn }, width / 2))
    .join('')
}
