/** A skill that the user has. */
export interface UserSkill {
  skillId: string | number
  name: string
  isVerified?: boolean
  /** A key of the categories. */
  category?: string
  /** A key of the levels, or of those for languages. */
  level?: string | number | null
  years?: number | null
  months?: number | null
}

/** Keys with the keys of their texts. */
type Labels = Record<string, string>

export interface UserSkills {
  userSkills: UserSkill[]
  categories: Labels
  levels: Labels
  languageLevels: Labels
}

/** What the catalogue has found, by category. */
export interface SkillCategory {
  id: string | number
  localeId: string
  skills: { id: string | number; localeId: string }[]
}

/** A skill as it is sent; an empty level and a count of 0 are left out. */
export interface UserSkillRequest {
  skillId: string | number
  skillLevelId?: string
  years?: number
  months?: number
}
