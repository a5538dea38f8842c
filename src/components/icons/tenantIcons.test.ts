import { expect, test } from 'vitest'
import { documents } from '#/components/icons/animation/documents.ts'
import { brandNames, lettersOf, wordMarkOf } from '#/components/icons/brandLogos.ts'
import { IconKey } from '#/components/icons/iconKey.ts'
import { resolveIcon } from '#/components/icons/resolveIcon.ts'
import { iconsOf } from '#/components/icons/tenantIcons.ts'
import { tenantTable } from '#/tenant/tenantTable.ts'

/** The tenants that do without on purpose. */
const withoutWordMark = [89, 94, 109]
const withoutPictures = [89, 109]

/** What tenants name but nobody has drawn: their places stay empty. */
const undrawn = ['DecreaseIndentArrowMirrored', 'GuestFavoriteJobs']

test.each(tenantTable)('$key has its word mark, and all pictures that it names are drawn', ({ id }) => {
  expect(Boolean(wordMarkOf(id)), 'has a word mark').toBe(!withoutWordMark.includes(id))
  const icons = Object.entries(iconsOf(id))
  expect(icons.length > 0, 'has pictures').toBe(!withoutPictures.includes(id))
  const missing = icons.filter(([key, { name }]) => {
    const { drawing, animation } = resolveIcon(key as IconKey, id)
    return !drawing && !documents[animation?.document ?? ''] && !undrawn.includes(name)
  })
  expect(missing).toEqual([])
  expect(Object.values(IconKey)).toEqual(expect.arrayContaining(icons.map(([key]) => key)))
})

test.each(Object.keys(brandNames))('%s has a drawing for each of its letters', (name) => {
  expect(lettersOf(name).letterings.every(({ strokes }) => strokes)).toBe(true)
})

/** A later word of a row wins over an earlier one, also over those that come with the name of another row. */
test.each([
  [101, IconKey.Privacy, 'TermsAndCondition'],
  [100, IconKey.CardRight, 'ArrowForwardIcon'],
  [116, IconKey.CardRight, 'ChevronRight'],
  [106, IconKey.GuestFavoriteJobs, 'favJobLoggedOutAnimation'],
  [106, IconKey.AccountSettings, 'AccountSettings'],
  [121, IconKey.PromiseError, 'promiseErrorTickConfig'],
])('tenant %i shows %s as %s', (id, key, name) => {
  expect(iconsOf(id)[key]?.name).toBe(name)
})
