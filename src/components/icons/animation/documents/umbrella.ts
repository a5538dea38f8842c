/*
 * Returns one layer whose canopy and ribs blend from furled to open, while the ground line stays
 * still.
 */
import type { Key, Layer } from '#/components/icons/animation/animation.ts'

/** A beach umbrella that opens between two frames. */
export const umbrella = (first: number, last: number): Layer => {
  // Both paths need the same sequence of commands to blend.
  const opens = (furled: string, open: string): Key<string>[] => [
    [first, furled],
    [last, open],
  ]
  const thickens: Key<number>[] = [
    [first, 1],
    [last, 1.5],
  ]
  // Pole, canopy and ribs share this tilt, so they stay aligned.
  const slant = { turn: 18 }
  return {
    parts: [
      'M-10 13h20',
      { line: 'M0 1.5V13.5', ...slant },
      {
        line: opens('M-2.5 2A50 50 0 0 1 0 -13A50 50 0 0 1 2.5 2Z', 'M-13 1.5A13 13 0 0 1 0 -11.5A13 13 0 0 1 13 1.5Z'),
        ...slant,
      },
      { line: opens('M0 -13A60 60 0 0 0 -.8 2', 'M0 -11.5A16 16 0 0 0 -4.5 1.5'), width: thickens, ...slant },
      { line: opens('M0 -13A60 60 0 0 1 .8 2', 'M0 -11.5A16 16 0 0 1 4.5 1.5'), width: thickens, ...slant },
    ],
  }
}
