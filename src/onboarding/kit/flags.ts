import type { Context } from '#/onboarding/kit/row.ts'

/** How the backend keeps one choice among several: a boolean for each, of which one is true. */
export const flags = <Key extends string>(chosen: string, keys: readonly Key[]) =>
  Object.fromEntries(keys.map((key) => [key, key === chosen])) as Record<Key, boolean>

/** For fields that hold a 1 for a yes and a 0 for a no. */
export const asNumbers = <Key extends string>(answers: Record<Key, boolean>) =>
  Object.fromEntries(Object.entries(answers).map(([key, answer]) => [key, Number(answer)])) as Record<Key, number>

/** The word on the button that was pressed: some certificates take it as it is. */
export const wordFor = (isYes: boolean, { t }: Pick<Context, 't'>) => t(`onboardingCommon:${isYes ? 'yes' : 'no'}`)
