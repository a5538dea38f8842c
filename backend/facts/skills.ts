/** The catalogue: categories with their skills, by name. */
const names = {
  Logistics: ['Forklift truck', 'Goods receipt', 'Inventory', 'Order picking', 'Packing'],
  Office: ['Bookkeeping', 'Data entry', 'Payroll', 'Reception', 'Spreadsheets'],
  Production: ['Assembly', 'Blueprint reading', 'Quality control', 'Welding'],
  LanguageSkills: ['English', 'French', 'German', 'Polish', 'Spanish'],
}

/** The key of a text: "Forklift truck" has "forkliftTruck". */
const localeIdOf = (name: string) =>
  name.charAt(0).toLowerCase() + name.slice(1).replace(/ (\w)/g, (_, letter: string) => letter.toUpperCase())

/**
 * Ids follow from position: the category's place plus one, times 100, plus the skill's place.
 * "Inventory" is third in the first category and gets 102; "French" is second in the fourth and
 * gets 401. Adding to the end of a list keeps the ids that userSkills refers to, while inserting
 * or sorting shifts them.
 */
export const skillCatalogue = Object.entries(names).map(([id, skills], index) => ({
  id,
  localeId: localeIdOf(id),
  skills: skills.map((name, place) => ({ id: (index + 1) * 100 + place, localeId: localeIdOf(name), name })),
}))

export const skillLevels = { 1: 'beginner', 2: 'experienced', 3: 'expert' }
/**
 * Numbered from 11 so that they don't overlap with skillLevels: the level "12" of skill 401 below
 * means "fluent".
 */
export const languageLevels = { 11: 'basic', 12: 'fluent', 13: 'native' }

export interface UserSkillFacts {
  userId: string
  skillId: number
  isVerified: boolean
  level?: string
  years?: number
  months?: number
}

export const userSkills: UserSkillFacts[] = [
  { userId: 'u1', skillId: 100, isVerified: true, level: '3', years: 6, months: 2 },
  { userId: 'u1', skillId: 102, isVerified: false, level: '2', years: 3 },
  { userId: 'u1', skillId: 401, isVerified: false, level: '12' },
]
