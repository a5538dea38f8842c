import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { changed, saveRecord, without } from '#/store/knownRecords.ts'

interface Owner {
  tenantId: number
  userId: string
}
type Owned = Owner & { id: string }

interface Endpoints<Data> {
  fetchAll: (tenantId: number, userId: string) => Promise<Data[]>
  fetchOne: (tenantId: number, userId: string, id: string) => Promise<Data>
  create: (record: Owner & Data) => Promise<unknown>
  update: (record: Owned & Data) => Promise<unknown>
  remove: (record: Owned) => Promise<unknown>
}

/** How the profile's records of a kind are read and saved. */
const recordsOf = <Data extends object>(name: string, endpoints: Endpoints<Data>) => ({
  useAll: (isWanted = true) => useKeptRead(isWanted && endpoints.fetchAll, name),
  useOne: (id: string) =>
    useOwnRead((tenantId, userId) => endpoints.fetchOne(tenantId, userId, id), id, { record: name }),
  create: (record: Owner & Data) => saveRecord(name, () => endpoints.create(record)),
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
})

export const workExperiences = recordsOf('work-experience', {
  fetchAll: apiService.fetchWorkExperiences,
  fetchOne: apiService.fetchWorkExperience,
  create: apiService.createWorkExperience,
  update: apiService.updateWorkExperience,
  remove: apiService.deleteWorkExperience,
})
