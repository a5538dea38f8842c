/*
 * Reads the user's skills and saves what is added, changed or removed, all under one record name,
 * by which a save and the kept list belong together. A new skill goes through `saveNew`, as
 * sending it twice could add it twice; the other saves name their skill by `id`.
 */
import { apiService } from '#/api/apiService.ts'
import type { Extras } from '#/api/verbs.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { newEntry, saveNew } from '#/data/sendOnce.ts'
import type { UserSkill, UserSkillRequest, UserSkills } from '#/lib/records/skill.ts'
import { saveRecord } from '#/store/knownRecords.ts'

const name = 'skills'

/** The user's skills with the names of categories and levels. */
export const useSkills = (isWanted = true) => useKeptRead(isWanted && apiService.fetchUserSkills, name)

type SkillId = UserSkill['skillId']

/**
 * Compares as text, so 7 and '7' are the same skill.
 */
export const isSkill = (id: SkillId) => (skill: UserSkill) => String(skill.skillId) === String(id)

const inSkills = (change: (skills: UserSkill[]) => UserSkill[]) => (known: UserSkills) => ({
  ...known,
  userSkills: change(known.userSkills),
})

export const addSkill = (tenantId: number, userId: string, skill: UserSkillRequest) =>
  saveNew(name, (extras) => apiService.addUserSkills(tenantId, userId, skill, extras), {
    sent: skill,
    // Read before sending and again if no answer comes; only an entry with this skill's id that
    // the first list lacked counts as arrived.
    load: (extras: Extras) => apiService.fetchUserSkills(tenantId, userId, extras),
    find: newEntry(({ userSkills }) => userSkills, isSkill(skill.skillId)),
  })

export const updateSkill = (tenantId: number, userId: string, skill: UserSkillRequest) => {
  // The request says `skillLevelId` where the list says `level`; the other members of the shown
  // entry stay.
  const { skillId: id, skillLevelId: level, years, months } = skill
  const change = inSkills((all) => all.map((one) => (isSkill(id)(one) ? { ...one, level, years, months } : one)))
  return saveRecord(name, () => apiService.updateUserSkill(tenantId, userId, skill), { id, change })
}

export const deleteSkill = (tenantId: number, userId: string, id: SkillId) =>
  saveRecord(name, () => apiService.deleteUserSkill(tenantId, userId, id), {
    id,
    changeAfter: inSkills((all) => all.filter((one) => !isSkill(id)(one))),
  })
