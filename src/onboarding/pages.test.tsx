/*
 * Compares the step constants exported from the folders with the table of steps, as sorted "folder
 * KEY" strings.
 */
import { expect, test } from 'vitest'
import { onboardingSteps } from '#/onboarding/kit/stepKeys.ts'

const files = import.meta.glob<object>(['./*/**/*.{ts,tsx}', '!./**/*.test.*'], { eager: true })

/** The backend names it, but there is no screen for it. */
const unfinished = 'PAPERWORK_COMMITMENT'

test('each step has its screen in the folder that the table of keys names, and each screen its row', () => {
  const exported = Object.entries(files).flatMap(([path, file]) =>
    Object.keys(file).flatMap((name) =>
      /^[A-Z][A-Z\d]*_[A-Z\d_]+$/.test(name) ? `${path.split('/')[1]} ${name}` : [],
    ),
  )
  const named = onboardingSteps.filter(({ key }) => key !== unfinished).map(({ key, folder }) => `${folder} ${key}`)
  // Sorting drops the order but keeps duplicates, so a key exported twice from a folder fails as
  // surely as a missing one.
  expect(exported.toSorted()).toEqual(named.toSorted())
})
