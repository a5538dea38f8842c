/*
 * Keeps education, work experience, skills and days of unavailability. The first two are left
 * wholly to userRecords. A stored skill has only the catalogue's id with level and experience; its
 * name and category are added by describe whenever skills are listed. Unavailability is stored one
 * day at a time.
 */
import type { UserSkillRequest } from '#/lib/records/skill.ts'
import { type Endpoints, find, matches, refuse, remove } from '../api.ts'
import { languageLevels, skillCatalogue, skillLevels } from '../facts/skills.ts'
import { userRecords } from '../records.ts'

/** What people can do and have done, and when they can't work. */
export const profileEndpoints: Endpoints = (api, facts) => {
  const user = '/tenant/:tenantId/user/:userId'
  userRecords(api, `${user}/education`, facts.educations)
  userRecords(api, `${user}/workExperience`, facts.workExperiences)

  /** The skill's name and category, from the catalogue. */
  const describe = (skillId: string | number) => {
    // Ids are compared as texts because they come as numbers from facts and may come as texts from
    // a request: 12 and "12" are the same skill.
    for (const { id: category, skills } of skillCatalogue) {
      const skill = skills.find(({ id }) => String(id) === String(skillId))
      if (skill) return { name: skill.name, category }
    }
    // Reached only when no category has the skill.
    return refuse(404, 'NotFoundError')
  }
  const skills = '/tenants/:tenantId/users/:userId/skills'
  // The categories go out as an object from id to localeId, so the app can look up the heading for
  // a skill's category directly.
  api.get(skills, (c) =>
    c.json({
      userSkills: facts.userSkills
        .filter((skill) => matches(skill, { userId: c.req.param('userId') }))
        .map((skill) => ({ ...skill, ...describe(skill.skillId) })),
      categories: Object.fromEntries(skillCatalogue.map(({ id, localeId }) => [id, localeId])),
      levels: skillLevels,
      languageLevels,
    }),
  )
  // Turns the request's skillLevelId into the stored level. PATCH uses this too, so changing a
  // skill also sets isVerified back to false.
  const toFacts = ({ skillId, skillLevelId: level, years, months }: UserSkillRequest, userId: string) => ({
    userId,
    skillId: Number(skillId),
    isVerified: false,
    level,
    years,
    months,
  })
  api.post(skills, async (c) => {
    const { userId } = c.req.param()
    const skill = toFacts(await c.req.json<UserSkillRequest>(), userId)
    // Comes before the push, so a skill that isn't in the catalogue is refused and never stored.
    const { name } = describe(skill.skillId)
    // A user has each skill once; a second POST gives a conflict, and changes go through PATCH.
    if (facts.userSkills.some((known) => matches(known, { userId, skillId: skill.skillId })))
      refuse(409, 'SkillAlreadyExistsError')
    facts.userSkills.push(skill)
    // The name is only added to the answer; the stored skill stays without it.
    return c.json({ ...skill, name })
  })
  api.patch(`${skills}/:skillId`, async (c) => {
    const { userId, skillId } = c.req.param()
    const changed = toFacts(await c.req.json<UserSkillRequest>(), userId)
    return c.json(Object.assign(find(facts.userSkills, { userId, skillId }), changed))
  })
  api.delete(`${skills}/:skillId`, (c) => {
    const { userId, skillId } = c.req.param()
    return c.json(remove(facts.userSkills, { userId, skillId }))
  })
  api.get('/tenants/:tenantId/skills', (c) => {
    // Without q all skills are found, since every name contains the empty text.
    const text = c.req.query('q') ?? ''
    const found = skillCatalogue.map(({ id, localeId, skills: all }) => ({
      id,
      localeId,
      skills: all
        .filter(({ name }) => name.toLowerCase().includes(text))
        .map((skill) => ({ id: skill.id, localeId: skill.localeId })),
    }))
    // Categories in which nothing was found are left out, so no empty headings arrive.
    return c.json(found.filter((category) => category.skills.length))
  })

  const unavailability = `${user}/unavailability`
  api.get(unavailability, (c) => {
    const own = facts.unavailability.filter(({ userId }) => userId === c.req.param('userId'))
    // The owner's id is stripped from the answer.
    return c.json({ result: own.map(({ date, reason }) => ({ date, reason })) })
  })
  api.post(unavailability, async (c) => {
    type Application = { dates: string[]; reason: (typeof facts.unavailability)[number]['reason'] }
    const { dates, reason } = await c.req.json<Application>()
    const { userId } = c.req.param()
    // Each date becomes an entry of its own: two dates with one reason give two entries.
    facts.unavailability.push(...dates.map((date) => ({ userId, reason, date })))
    return c.json(true)
  })
}
