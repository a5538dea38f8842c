/*
 * Turns the compact animation description into the document that lottie-web plays. `documentOf`
 * writes the head and one entry per layer; parts become shape groups, and a solid becomes a masked
 * area. Values pass through `property`, fixed or keyed, and paths through `outlinesOf`, which
 * replaces their arcs by cubic curves.
 */
import {
  type Animation,
  isMoving,
  type Key,
  type Layer,
  type Motion,
  type Movement,
  type Part,
  type Solid,
} from '#/components/icons/animation/animation.ts'
import { type Point, readPath, type Segment } from '#/components/icons/drawing/path.ts'

/**
 * Handles of the easing curve from one key to the next: `o` leaves the key, `i` arrives, x is the
 * share of time and y that of the change. Equal x and y give an even speed; `h` holds the value
 * until the next key.
 */
const paces = {
  soft: { o: { x: [0.33], y: [0] }, i: { x: [0.67], y: [1] } },
  steady: { o: { x: [0.33], y: [0.33] }, i: { x: [0.67], y: [0.67] } },
  jump: { h: 1 },
}

/** A property of the format: its frames hold lists, its fixed value is as `write` gives it. */
const property = <Value>(motion: Motion<Value>, write: (value: Value) => unknown) => {
  if (!isMoving(motion)) return { a: 0, k: write(motion as Value) }
  // The keys [[0, 0], [30, 90]] of a turn become t 0 with s [0] and t 30 with s [90], both soft.
  const keys = motion.map(([t, value, pace = 'soft']: Key<Value>) => ({ t, s: [write(value)].flat(), ...paces[pace] }))
  return { a: 1, k: keys }
}

/**
 * The pivot stays in drawing units, as it applies before scaling; position and scale are divided
 * by the zoom. With origin [50, 40], zoom 2 and pivot [10, 0], the position is [55, 40] and the
 * scale 50. A single scale number is doubled into a pair.
 */
const transform = (
  { pivot = [0, 0], shift = [0, 0], turn = 0, scale = 1, opacity = 1 }: Movement,
  origin: Point,
  zoom: number,
) => ({
  a: { a: 0, k: pivot },
  p: property<Point>(shift, ([x, y]) => [origin[0] + (pivot[0] + x) / zoom, origin[1] + (pivot[1] + y) / zoom]),
  s: property(scale, (value) =>
    [value]
      .flat()
      .concat(value)
      .slice(0, 2)
      .map((part) => (part * 100) / zoom),
  ),
  r: property(turn, (degrees) => degrees),
  o: property(opacity, (share) => share * 100),
})

/** Curves that follow an arc, none of them longer than a quarter of its circle. */
const curvesOf = ({ from, to, turn }: Segment) => {
  const count = Math.max(1, Math.ceil(Math.abs(turn) / (Math.PI / 2) - 0.01))
  const step = turn / count
  const length = Math.hypot(to[0] - from[0], to[1] - from[1])
  const direction = Math.atan2(to[1] - from[1], to[0] - from[0])
  // Half the chord over the sine of half the turn; a negative turn gives a negative radius, which
  // serves the other direction. A straight line gets 0 instead of a division by zero, and so
  // handles of no length.
  const radius = turn && length / 2 / Math.sin(turn / 2)
  // The usual handle length for an arc drawn as a cubic curve: about 0.552 for a quarter circle of
  // radius 1.
  const handle = (4 / 3) * Math.tan(step / 4) * radius
  const centre = [from[0] - radius * Math.sin(direction - turn / 2), from[1] + radius * Math.cos(direction - turn / 2)]
  return Array.from({ length: count }, (_, index) => {
    // The path runs parallel to the chord halfway through the arc, so it sets out half the turn
    // before that direction.
    const [start, end] = [direction - turn / 2 + index * step, direction - turn / 2 + (index + 1) * step]
    const point: Point = turn ? [centre[0]! + radius * Math.sin(end), centre[1]! - radius * Math.cos(end)] : to
    return {
      point,
      leave: [handle * Math.cos(start), handle * Math.sin(start)],
      arrive: [-handle * Math.cos(end), -handle * Math.sin(end)],
    }
  })
}

/** The outlines of a path as the format writes them: points, each with the handles of the curves beside it. */
const outlinesOf = (path: string) =>
  readPath(path).map(({ start, isClosed, segments }) => {
    const curves = segments.flatMap(curvesOf)
    // Handles are relative to their point. A curve leaves one point and arrives at the next, so
    // `i` and `o` are offset by one, with zeros at the open ends.
    const outline = {
      c: isClosed,
      v: [start, ...curves.map(({ point }) => point)],
      i: [[0, 0], ...curves.map(({ arrive }) => arrive)],
      o: [...curves.map(({ leave }) => leave), [0, 0]],
    }
    // The last curve of a closed outline ends on the start: the doubled point goes, and its
    // arriving handle moves to the start. Four curves then have four points, not five.
    if (isClosed) {
      outline.v.pop()
      outline.o.pop()
      outline.i[0] = outline.i.pop()!
    }
    return outline
  })

const shapesOf = (path: Motion<string>) => {
  if (!isMoving(path)) return outlinesOf(path as string).map((k) => ({ ty: 'sh', ks: { a: 0, k } }))
  // Outlines are matched by position and the first key sets their number, so the path of each key
  // needs as many.
  const frames = path.map(([frame, value, pace]) => [frame, outlinesOf(value), pace] as const)
  return frames[0]![1].map((_, index) => ({
    ty: 'sh',
    ks: property(
      frames.map(([frame, outlines, pace]): Key<unknown> => [frame, outlines[index], pace]),
      (outline) => outline,
    ),
  }))
}

/**
 * Takes six hex digits only: "#ff8000" gives about [1, 0.5, 0, 1], opacity last.
 */
const colorOf = (color: string) => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16) / 255).concat(1)

const groupOf = (given: Part | string) => {
  const part: Part = typeof given === 'string' ? { line: given } : given
  const { line, area, color, width = 1.5, drawn } = part
  const paint = { c: property(color ?? '#000000', colorOf), o: { a: 0, k: 100 } }
  // The order in `it` counts: trimming and paint act on the paths before them, and the group's
  // transform comes last.
  return {
    ty: 'gr',
    // The format itself knows fixed colours only.
    cl: [part.name, color ? '' : 'in-text-color'].join(' ').trim(),
    it: [
      ...shapesOf(line ?? area ?? ''),
      ...(drawn
        ? [
            {
              ty: 'tm',
              m: 1,
              s: property(drawn, ([start]) => start * 100),
              e: property(drawn, ([, end]) => end * 100),
              o: { a: 0, k: 0 },
            },
          ]
        : []),
      line ? { ty: 'st', ...paint, w: property(width, (value) => value), lc: 2, lj: 2 } : { ty: 'fl', ...paint, r: 1 },
      { ty: 'tr', ...transform(part, [0, 0], 1) },
    ],
  }
}

const maskOf = (mode: 'a' | 's', path: string) =>
  outlinesOf(path).map((k) => ({ mode, inv: false, pt: { a: 0, k }, o: { a: 0, k: 100 }, x: { a: 0, k: 0 } }))

/**
 * Holes follow the shape because masks apply in order: there must be an area before something can
 * be taken from it.
 */
const contentOf = (layer: Layer | Solid) => {
  if ('parts' in layer) return { ty: 4, shapes: layer.parts.map(groupOf) }
  const { size, shape, hole } = layer
  return {
    ty: 1,
    sc: 'currentColor',
    sw: size[0],
    sh: size[1],
    hasMask: true,
    masksProperties: [...maskOf('a', shape), ...(hole ? maskOf('s', hole) : [])],
  }
}

/** The animation in the format of the player, which changes what it is given. */
export const documentOf = ({ name, canvas, rate, frames, zoom = 1, layers }: Animation) => {
  // A layer is hidden from its `op` on, so layers get one frame more and still show at the end
  // frame. Only layers without a parent get the middle and the zoom, since a child inherits both.
  const [ip, op] = frames
  return {
    v: '5.5.9',
    nm: name,
    fr: rate,
    ip,
    op,
    w: canvas[0],
    h: canvas[1],
    ddd: 0,
    assets: [],
    layers: layers.map((layer, index) => ({
      ind: index + 1,
      nm: layer.name ?? `${index + 1}`,
      cl: layer.name,
      ip,
      op: op + 1,
      st: 0,
      sr: 1,
      ao: 0,
      bm: 0,
      ...('parent' in layer
        ? { parent: layer.parent, ks: transform(layer, [0, 0], 1) }
        : { ks: transform(layer, [canvas[0] / 2, canvas[1] / 2], zoom) }),
      ...contentOf(layer),
    })),
  }
}
