/**
 * Turns SVG path strings into segments with absolute end points, which outline() then widens into
 * filled shapes, and builds the strings for circles and boxes. readPath keeps one pen position
 * while it walks the commands; each segment starts there and moves it on, so the order of commands
 * matters. arcTurn reduces an arc's radius and flags to one signed angle, from which the outline
 * works the radius out again.
 */
export type Point = [x: number, y: number]

/** A straight piece, or an arc of a circle: `turn` is the angle that it turns by, clockwise. */
export interface Segment {
  from: Point
  to: Point
  turn: number
}

export interface Subpath {
  start: Point
  isClosed: boolean
  segments: Segment[]
}

/**
 * Z takes no numbers, but a count of 0 would leave the index at 0 and the loop in readPath would
 * never end.
 */
const argumentCounts: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, A: 7, Z: 1 }

const arcTurn = ([x, y]: Point, to: Point, radius: number, isLarge: boolean, isClockwise: boolean) => {
  // Half the angle, from half the chord over the radius: 5 over 5 gives a quarter turn, so the arc
  // turns by half a circle. The limit of 1 keeps a chord longer than the diameter from giving NaN.
  const half = Math.asin(Math.min(1, Math.hypot(to[0] - x, to[1] - y) / 2 / radius))
  return (isLarge ? 2 * Math.PI - 2 * half : 2 * half) * (isClockwise ? 1 : -1)
}

/** Reads SVG path data of straight lines and arcs of circles: all that our drawings are made of. */
export const readPath = (path: string): Subpath[] => {
  const subpaths: Subpath[] = []
  let at: Point = [0, 0]
  const add = (to: Point, turn = 0) => {
    subpaths.at(-1)?.segments.push({ from: at, to, turn })
    at = to
  }
  for (const [, letter = '', rest = ''] of path.matchAll(/([MLHVAZ])([^MLHVAZ]*)/gi)) {
    const command = letter.toUpperCase()
    const [x, y] = letter === command ? [0, 0] : [1, 1]
    // Numbers may touch where a sign or a second point parts them, but the flags of an arc need
    // spaces: 01 would be read as one number.
    const numbers = (rest.match(/-?(\d*\.)?\d+/g) ?? []).map(Number)
    const count = argumentCounts[command]!
    // Runs once even without numbers, for Z. Further sets repeat the command, and after an M they
    // draw lines: M0 0 3 4 is a line to 3 4.
    for (let index = 0; index === 0 || index < numbers.length; index += count) {
      const values = numbers.slice(index, index + count)
      const [last = 0, beforeLast = 0] = values.toReversed()
      if (command === 'Z') {
        const current = subpaths.at(-1)!
        current.isClosed = true
        if (Math.hypot(at[0] - current.start[0], at[1] - current.start[1]) > 0.001) add(current.start)
        at = current.start
      } else if (command === 'M' && index === 0) {
        at = [beforeLast + x * at[0], last + y * at[1]]
        subpaths.push({ start: at, isClosed: false, segments: [] })
      } else if (command === 'H') add([last + x * at[0], at[1]])
      else if (command === 'V') add([at[0], last + y * at[1]])
      else {
        const to: Point = [beforeLast + x * at[0], last + y * at[1]]
        const [radius = 0, , , isLarge, isClockwise] = values
        add(to, command === 'A' ? arcTurn(at, to, radius, isLarge === 1, isClockwise === 1) : 0)
      }
    }
  }
  return subpaths
}

/**
 * Two half circles, since an arc that ends where it starts has no chord and would get a turn of 0.
 */
export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 0 1 ${2 * radius} 0a${radius} ${radius} 0 0 1 ${-2 * radius} 0Z`

/** A rectangle with round corners. */
export const box = (x: number, y: number, width: number, height: number, radius: number) => {
  const corner = (right: number, down: number) => `a${radius} ${radius} 0 0 1 ${right * radius} ${down * radius}`
  // What is left of the sides between the corners: 26 by 18 with radius 3 gives 20 and 12. A
  // radius above half a side would make this negative and the side run backwards.
  const [across, down] = [width - 2 * radius, height - 2 * radius]
  return `M${x + radius} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}Z`
}
