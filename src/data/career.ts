/*
 * Builds the same set of hooks and save functions for each kind of career record, here educations
 * and work experiences. `recordsOf` closes over a record name and its endpoints, so that the reads
 * and saves of a kind share that name. Creating searches the list for an entry with the same
 * title, while updates and removals go by the record's id.
 */
import { apiService } from '#/api/apiService.ts'
import type { Extras } from '#/api/verbs.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { newEntry, saveNew } from '#/data/sendOnce.ts'
import { changed, saveRecord, without } from '#/store/knownRecords.ts'

interface Owner {
  tenantId: number
  userId: string
}
type Owned = Owner & { id: string }

interface Endpoints<Data> {
  fetchAll: (tenantId: number, userId: string, extras?: Extras) => Promise<Data[]>
  fetchOne: (tenantId: number, userId: string, id: string) => Promise<Data>
  create: (record: Owner & Data, extras: Extras) => Promise<unknown>
  update: (record: Owned & Data) => Promise<unknown>
  remove: (record: Owned) => Promise<unknown>
  /** What tells one from another. */
  titleOf: (record: Data) => unknown
}

/** How the profile's records of a kind are read and saved. */
const recordsOf = <Data extends object>(name: string, endpoints: Endpoints<Data>) => ({
  // When not wanted, the read gets `false` in place of a loader. The hook itself is still called,
  // as React needs the same hooks on each render.
  useAll: (isWanted = true) => useKeptRead(isWanted && endpoints.fetchAll, name),
  useOne: (id: string) =>
    useOwnRead((tenantId, userId) => endpoints.fetchOne(tenantId, userId, id), id, { record: name }),
  // Titles are compared with `===`, so `titleOf` has to return a primitive: two separate objects
  // with equal content would never match.
  create: (record: Owner & Data) =>
    saveNew(name, (extras) => endpoints.create(record, extras), {
      sent: record,
      load: (extras: Extras) => endpoints.fetchAll(record.tenantId, record.userId, extras),
      find: newEntry(
        (all) => all,
        (one) => endpoints.titleOf(one) === endpoints.titleOf(record),
      ),
    }),
  update: (record: Owned & Data) =>
    saveRecord(name, () => endpoints.update(record), { id: record.id, change: changed(record.id, record) }),
  remove: (record: Owned) =>
    saveRecord(name, () => endpoints.remove(record), { id: record.id, changeAfter: without(record.id) }),
})

export const educations = recordsOf('education', {
  fetchAll: apiService.fetchEducations,
  fetchOne: apiService.fetchEducation,
  create: apiService.createEducation,
  update: apiService.updateEducation,
  remove: apiService.deleteEducation,
  titleOf: ({ qualificationName }) => qualificationName,
})

export const workExperiences = recordsOf('work-experience', {
  fetchAll: apiService.fetchWorkExperiences,
  fetchOne: apiService.fetchWorkExperience,
  create: apiService.createWorkExperience,
  update: apiService.updateWorkExperience,
  remove: apiService.deleteWorkExperience,
  // Title and company count together: a Cook at Inn becomes "Cook Inn", so the same job at another
  // company is a different entry.
  titleOf: ({ company, jobTitle }) => `${jobTitle} ${company}`,
})
