import type { EducationRecord, WorkExperienceRecord } from '#/lib/records/career.ts'

const timeOf = (text: string | null | undefined, missing: number) => (text ? Date.parse(text) : missing)

/** The records without an end come first, then the one that ended last. */
export const orderEducations = (records: EducationRecord[]) =>
  records.toSorted((one, other) => timeOf(other.endDate, Infinity) - timeOf(one.endDate, Infinity) || 0)

/** The record that was changed last comes first, and before it those that were never dated. */
export const orderWorkExperiences = (records: WorkExperienceRecord[]) =>
  records.toSorted((one, other) => timeOf(other.updatedAt, Infinity) - timeOf(one.updatedAt, Infinity) || 0)

/** The newest of them up to a number, the oldest first. */
export const keepNewest = (records: WorkExperienceRecord[], most: number) => {
  const now = Date.now()
  const ordered = records.toSorted((one, other) => timeOf(one.updatedAt, now) - timeOf(other.updatedAt, now))
  return ordered.slice(Math.max(0, ordered.length - most))
}
