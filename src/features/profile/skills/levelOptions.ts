/*
 * Turns a map of levels into select options, its keys as values; a category with 'Language' in its
 * key takes languageLevels, any other or none takes levels.
 */
import type { UserSkill, UserSkills } from '#/lib/records/skill.ts'
import type { Translate } from '#/lib/translate.ts'

type Levels = Pick<UserSkills, 'levels' | 'languageLevels'>

/** Languages have levels of their own. */
export const skillLevelOptions = (
  { category }: Partial<Pick<UserSkill, 'category'>>,
  { levels, languageLevels }: Levels,
  t: Translate,
) =>
  Object.entries(category?.includes('Language') ? languageLevels : levels).map(([value, label]) => ({
    value,
    label: t(`skills:levels.${label}`),
  }))
