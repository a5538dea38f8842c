import type { Point } from '#/components/icons/drawing/path.ts'

/** A value that stays, or the frames at which it has other ones; a "steady" key is left at an even speed. */
export type Motion<Value> = Value | Key<Value>[]
export type Key<Value> = [frame: number, value: Value, pace?: 'soft' | 'steady' | 'jump']

export interface Movement {
  /** The point that it turns and grows around. */
  pivot?: Point
  shift?: Motion<Point>
  /** Degrees. */
  turn?: Motion<number>
  /** 1 is the drawn size. */
  scale?: Motion<number | Point>
  opacity?: Motion<number>
}

/** One line or area of a drawing; it moves within its layer. */
export interface Part extends Movement {
  /** The class by which hosts find it. */
  name?: string
  line?: Motion<string>
  area?: Motion<string>
  /** The colour of the text around it, if not given. */
  color?: Motion<string>
  width?: Motion<number>
  /** How far along its length the line is drawn: start and end, 0 to 1. */
  drawn?: Motion<Point>
}

export interface Layer extends Movement {
  name?: string
  /** The number of the layer that it moves along with, the first being 1. */
  parent?: number
  parts: (Part | string)[]
}

/** A plain area in the colour of the text, cut to shape. */
export interface Solid extends Movement {
  name?: string
  size: Point
  /** Paths of what it shows, and of holes in it. */
  shape: string
  hole?: string
}

interface Head {
  name: string
  canvas: Point
  rate: number
  frames: [first: number, last: number]
  /** Pixels that a canvas unit gets at the usual size. Drawings are made in pixels. */
  zoom?: number
}

/** Drawn around the middle of its canvas; the first layer lies on top, and of its parts the first. */
export interface Animation extends Head {
  layers: (Layer | Solid)[]
}

export const animation = (head: Head, layers: Animation['layers']): Animation => ({ ...head, layers })

export const isMoving = <Value>(motion: Motion<Value>): motion is Key<Value>[] =>
  Array.isArray(motion) && Array.isArray(motion[0])
