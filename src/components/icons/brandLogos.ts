// The build itself draws with the word marks, before it knows the short paths.
import { outline } from './drawing/outline.ts'
import type { SvgMarkup } from '#/components/icons/SvgMarkupIcon.tsx'

/** The letters of the word marks: width, and strokes on a base line at 20 with an x-height of 10. Lines and arcs only. */
const letters: Record<string, [width: number, strokes: string]> = {
  a: [12, 'M11 10v10M11 15a5 5 0 1 1-10 0 5 5 0 0 1 10 0'],
  b: [12, 'M1 3v17M1 15a5 5 0 1 0 10 0 5 5 0 0 0-10 0'],
  c: [11, 'M10 11.5a5 5 0 1 0 0 7'],
  d: [12, 'M11 3v17M11 15a5 5 0 1 1-10 0 5 5 0 0 1 10 0'],
  e: [12, 'M1 15h10a5 5 0 1 0-1.5 3.6'],
  f: [8, 'M7.5 3.2a3.6 3.6 0 0 0-4 3.6V20M1 10h6'],
  g: [12, 'M11 10v10.5a4.9 4.9 0 0 1-9.2 2M11 15a5 5 0 1 1-10 0 5 5 0 0 1 10 0'],
  h: [11, 'M1 3v17M1 14.5a4.5 4.5 0 0 1 9 0V20'],
  i: [3, 'M1.5 10v10M1.5 5.5v.01'],
  j: [6, 'M4.5 10v11a3.5 3.5 0 0 1-3.5 3.5M4.5 5.5v.01'],
  k: [10, 'M1 3v17M9 10l-8 6M4 14l5.5 6'],
  l: [3, 'M1.5 3v17'],
  m: [16, 'M1 10v10M1 13.7a3.7 3.7 0 0 1 7 0V20M8 13.7a3.7 3.7 0 0 1 7 0V20'],
  n: [11, 'M1 10v10M1 14.5a4.5 4.5 0 0 1 9 0V20'],
  o: [12, 'M11 15a5 5 0 1 1-10 0 5 5 0 0 1 10 0'],
  p: [12, 'M1 10v15M1 15a5 5 0 1 0 10 0 5 5 0 0 0-10 0'],
  q: [12, 'M11 10v15M11 15a5 5 0 1 1-10 0 5 5 0 0 1 10 0'],
  r: [8, 'M1 10v10M1 14.5a4.5 4.5 0 0 1 6-4.2'],
  s: [9, 'M7.8 11a6 6 0 0 0-3-1h-.7a2.5 2.5 0 0 0 0 5h1.3a2.5 2.5 0 0 1 0 5h-1a6 6 0 0 1-3.4-1.2'],
  t: [8, 'M3.5 5v11.5a3.4 3.4 0 0 0 4 3.4M1 10h6'],
  u: [11, 'M1 10v5.5a4.5 4.5 0 0 0 9 0V10M10 10v10'],
  v: [11, 'M1 10l4.5 10L10 10'],
  w: [16, 'M1 10l3.5 10L8 10.5 11.5 20 15 10'],
  x: [10, 'M1 10l8 10M9 10L1 20'],
  y: [11, 'M1 10l4.7 9.5M10 10L4.5 22.3a3.5 3.5 0 0 1-3.3 2.2'],
  z: [10, 'M1 10h8L1 20h8'],
}

const spacing = 3.2

/** Stands in for what has no drawing: a name that can't be written must not stop the app. */
const gap: [width: number, strokes: string] = [6, '']

/** A word in the group's own lettering, around its own middle. */
export const lettersOf = (word: string) => {
  let end = 0
  const letterings = Array.from(word, (letter) => {
    const [width, strokes] = letters[letter] ?? gap
    const start = end
    end += width + spacing
    return { strokes, start }
  })
  const length = end - spacing
  return {
    length,
    letterings: letterings.map(({ strokes, start }) => ({
      strokes,
      shift: [start - length / 2, -13] as [number, number],
    })),
  }
}

const pen = 2.4

/** As large as the word mark's place allows. */
const wordMark = (word: string): SvgMarkup => {
  const { length, letterings } = lettersOf(word)
  const [top, bottom] = [-10, /[gjpqy]/.test(word) ? 12 : 7]
  const scale = Math.min(150 / (length + pen), 35 / (bottom - top + pen))
  const middle = 17.5 - (scale * (top + bottom)) / 2
  const shape = letterings.map(({ strokes, shift }) => outline(strokes, pen, shift)).join('')
  const path = `<g transform="translate(75 ${middle}) scale(${scale})"><path id="${word}" d="${shape}"/></g>`
  return { path, viewBox: '0 0 150 35', width: '6em', height: '3em' }
}

/** The name that each brand writes, in small letters, with the tenants that trade under it. */
export const brandNames: Record<string, string> = {
  halvex: '99 100 101 102 106 115 116 134 135 137 139 174 196 197',
  borund: '117',
  quillmar: '121',
  wextonfray: '122',
  cremsor: '123',
  melvask: '124',
}

const marks: Partial<Record<string, SvgMarkup>> = {}

/** The word mark of the tenant's brand, drawn when it is first asked for. */
export const wordMarkOf = (tenantId: string | number = '') => {
  const word = Object.keys(brandNames).find((name) => brandNames[name]!.split(' ').includes(String(tenantId)))
  return word ? (marks[word] ??= wordMark(word)) : undefined
}
