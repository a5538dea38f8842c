/*
 * Checks that picture names found in the brands' documents and in the sources lead to a file,
 * either in the public folder or among the generated ones, by comparing paths without making the
 * pictures. It also paints each brand's background and measures the contrast of white text on it.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { getContrastRatio } from '@mui/material/styles'
import sharp from 'sharp'
import { describe, expect, it } from 'vitest'
import type { ThemeName } from '../../src/tenant/tenantTable.ts'
import { ThemeFileMap } from '../../src/tenant/themes/documents.ts'
import { looks } from '../../src/tenant/themes/looks.ts'
import { appFiles } from '../appFiles.ts'
import { background } from './brandPictures.ts'

const brands = Object.keys(looks) as ThemeName[]

/**
 * Finds names as they are written. Of a path put together at run time it sees the fixed tail at
 * most, and a name that ends in a placeholder before its extension is passed over.
 */
const picturesIn = (text: string) => text.match(/[\w@~./-]*\w\.(png|jpg|svg)\b/g) ?? []

/** Screens put the folder of the pictures before a name. */
const isThere = (name: string) =>
  existsSync(`public/${name}`) || [...appFiles.keys()].some((file) => file.endsWith(name.replace(/^\.?\//, '')))

describe('Every picture exists that', () => {
  it('a brand names', () => {
    const named = picturesIn(JSON.stringify(ThemeFileMap))
    // Guards the next check, which would pass on an empty list if the pattern stopped matching.
    expect(named.length).toBeGreaterThan(brands.length)
    expect(named.filter((name) => !isThere(name))).toEqual([])
  })

  it('a screen names', () => {
    const sources = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) =>
      /(?<!\.test)\.tsx?$/.test(file),
    )
    const named = sources.flatMap((file) => picturesIn(readFileSync(`src/${file}`, 'utf8')))
    expect(named.filter((name) => !isThere(name))).toEqual([])
  })
})

it.each(brands)('white text can be read anywhere on the background of %s', async (brand) => {
  // Without alpha there are three bytes to a pixel, on which the slicing below relies. The nearest
  // kernel avoids blending light spots into their surroundings.
  const pixels = await sharp(Buffer.from(background(brand)))
    .resize(54, 96, { kernel: 'nearest' })
    .removeAlpha()
    .raw()
    .toBuffer()
  const ratios = Array.from({ length: pixels.length / 3 }, (_, pixel) =>
    getContrastRatio('#fff', `rgb(${pixels.subarray(pixel * 3, pixel * 3 + 3).join(', ')})`),
  )
  // The lowest of the 54 × 96 = 5184 ratios decides; 4.5 is the WCAG AA minimum for normal text.
  expect(Math.min(...ratios)).toBeGreaterThan(4.5)
})
