import type { UserSkill } from '#/lib/records/skill.ts'

/** What the form gets in the navigation state: it shows this skill for its whole visit. */
export interface ChosenSkill {
  /** One that the user has. */
  own?: UserSkill
  /** One of the catalogue, with the key of its category. */
  added?: { id: string; name: string; category: string }
}
