import { worth } from '#/onboarding/kit/amounts.ts'
import type { Context } from '#/onboarding/kit/row.ts'

const withLimit =
  (key: string, x: number) =>
  (_: unknown, { t }: Context) =>
    t(key, { x })

/** What is wrong with a number that has to lie between these. */
export const rangeError = (typed: string, least: number, most = Infinity) => {
  if (worth(typed) < least) return withLimit('validation:greaterOrEqualThan', least)
  return worth(typed) > most && withLimit('validation:lessOrEqualThan', most)
}
