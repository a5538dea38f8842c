/*
 * Holds the records of the administration in two slices, one for the plain lists and one for work
 * on a tenant's professions and their attributes. Both are put together from the shared reducer
 * factories: lists change through `listOf`, whole members through `set`, and request states
 * through `status`, whose payload names the field.
 */
import { createSlice } from '@reduxjs/toolkit'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { listOf, set, status } from '#/store/reducers.ts'

/**
 * Only the id is certain; other members are unknown and need a check or cast before use.
 */
interface AdminRecord {
  id: string | number
  tenantId?: number
  [member: string]: unknown
}

/**
 * With 'Tenants' and 'Tenant' this gives fetchTenantsStatus, fetchTenantStatus,
 * createTenantStatus, updateTenantStatus and deleteTenantStatus. `statusFields` builds the same
 * names at run time and casts to this type, so the two must change together.
 */
type StatusField<List extends string, One extends string> =
  | `fetch${List | One}Status`
  | `${'create' | 'update' | 'delete'}${One}Status`

/** The five status fields of a kind of record: its list, and one record's life. */
const statusFields = <List extends string, One extends string>(list: List, one: One) =>
  Object.fromEntries(
    [`fetch${list}`, `fetch${one}`, `create${one}`, `update${one}`, `delete${one}`].map((request) => [
      `${request}Status`,
      RequestStatus.none,
    ]),
  ) as Record<StatusField<List, One>, RequestStatus>

/**
 * One array serves as the start of several lists. That works because reducers change Immer drafts,
 * never this array itself.
 */
const none: AdminRecord[] = []

/**
 * The name passed must be that of the state member, since the reducers look the list up by it.
 * These four compare records by id alone.
 */
const tenants = listOf('tenants')
const attributes = listOf('attributes')
const professionTemplates = listOf('professionTemplates')
const professions = listOf('professions')

export const admin = createSlice({
  name: 'admin',
  initialState: {
    selectedTenant: null as AdminRecord | null,
    tenants: none,
    attributes: none,
    professionTemplates: none,
    professions: none,
    ...statusFields('Tenants', 'Tenant'),
    ...statusFields('Attributes', 'Attribute'),
    ...statusFields('ProfessionTemplates', 'ProfessionTemplate'),
    ...statusFields('Professions', 'Profession'),
  },
  reducers: {
    setStatus: status(),
    setSelectedTenant: set('selectedTenant'),
    setTenants: set('tenants'),
    addTenant: tenants.add,
    updateTenant: tenants.update,
    deleteTenant: tenants.remove,
    setAttributes: set('attributes'),
    addAttribute: attributes.add,
    updateAttribute: attributes.update,
    deleteAttribute: attributes.remove,
    setProfessionTemplates: set('professionTemplates'),
    addProfessionTemplate: professionTemplates.add,
    updateProfessionTemplate: professionTemplates.update,
    deleteProfessionTemplate: professionTemplates.remove,
    setProfessions: set('professions'),
    addProfession: professions.add,
    updateProfession: professions.update,
    deleteProfession: professions.remove,
  },
})

/**
 * Here an id counts only within its tenant: id 7 of tenant 1 and id 7 of tenant 2 are two
 * relations, and updating or removing one leaves the other.
 */
const relations = listOf(
  'professionAttributeRels',
  (one, other) => one.id === other.id && one.tenantId === other.tenantId,
)

/**
 * The profession reducers are the same functions as in `admin`, but the slice name prefixes the
 * action types, so an action for one slice leaves the other's list as it was.
 */
export const adminWorkflow = createSlice({
  name: 'adminWorkflow',
  initialState: {
    tenant: null as AdminRecord | null,
    fetchTenantStatus: RequestStatus.none as RequestStatus,
    selectedProfession: null as AdminRecord | null,
    attributes: none,
    fetchAttributesStatus: RequestStatus.none as RequestStatus,
    professions: none,
    fetchProfessionsStatus: RequestStatus.none as RequestStatus,
    createProfessionStatus: RequestStatus.none as RequestStatus,
    updateProfessionStatus: RequestStatus.none as RequestStatus,
    deleteProfessionStatus: RequestStatus.none as RequestStatus,
    professionAttributeRels: none,
    ...statusFields('ProfessionAttributeRels', 'ProfessionAttributeRel'),
  },
  reducers: {
    setStatus: status(),
    setTenant: set('tenant'),
    setAttributes: set('attributes'),
    setSelectedProfession: set('selectedProfession'),
    setProfessions: set('professions'),
    addProfession: professions.add,
    updateProfession: professions.update,
    deleteProfession: professions.remove,
    setProfessionAttributeRels: set('professionAttributeRels'),
    addProfessionAttributeRel: relations.add,
    updateProfessionAttributeRel: relations.update,
    deleteProfessionAttributeRel: relations.remove,
  },
})
