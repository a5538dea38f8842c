/*
 * Maps reading, creating, changing and deleting of master data, from tenants to branches, onto the
 * HTTP verbs. Reads take their ids one by one, while writes take a record that supplies both the
 * ids of the path and the body. A deletion sends no body but hands its ids on, and they end up in
 * the result. The optional last argument `s` goes to the verb unchanged.
 */
import { path } from '#/api/path.ts'
import { get, type Id, patch, post, remove } from '#/api/verbs.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

/**
 * Hides TypeScript's built-in `Record` in this module.
 */
type Record = { id: Id }
type OfTenant = { tenantId: Id }
type Relation = Record & OfTenant & { professionId: Id }

/**
 * The address of the whole collection, such as tenant/100/profession/5/professionAttributeRel. It
 * needs no relation id, so creating can use it too; the others append theirs.
 */
const relations = ({ tenantId, professionId }: Omit<Relation, 'id'>) =>
  path`tenant/${tenantId}/profession/${professionId}/professionAttributeRel`

/** Nothing in the app calls these; they complete the service. */
export const administrationEndpoints = {
  fetchTenants: (s?: StoreUpdate) => get('tenant', s),
  createTenant: (record: object, s?: StoreUpdate) => post('tenant', record, s),
  // The ids win over the reply: for `{ id: 7 }` and the reply `{"id": 1, "done": true}` the result
  // is `{ id: 7, done: true }`.
  deleteTenant: ({ id }: Record, s?: StoreUpdate) => remove(path`tenant/${id}`, s, { id }),

  fetchAttributes: (s?: StoreUpdate) => get('attribute', s),
  fetchAttribute: (id: Id, s?: StoreUpdate) => get(path`attribute/${id}`, s),
  createAttribute: (record: object, s?: StoreUpdate) => post('attribute', record, s),
  // The whole record is the body, its id included.
  updateAttribute: (record: Record, s?: StoreUpdate) => patch(path`attribute/${record.id}`, record, s),
  deleteAttribute: ({ id }: Record, s?: StoreUpdate) => remove(path`attribute/${id}`, s, { id }),

  fetchProfessionTemplates: (s?: StoreUpdate) => get('professionTemplate', s),
  fetchProfessionTemplate: (id: Id, s?: StoreUpdate) => get(path`professionTemplate/${id}`, s),
  createProfessionTemplate: (record: object, s?: StoreUpdate) => post('professionTemplate', record, s),
  updateProfessionTemplate: (record: Record, s?: StoreUpdate) =>
    patch(path`professionTemplate/${record.id}`, record, s),
  deleteProfessionTemplate: ({ id }: Record, s?: StoreUpdate) => remove(path`professionTemplate/${id}`, s, { id }),

  fetchProfessions: (t: Id, s?: StoreUpdate) => get(path`tenant/${t}/profession`, s),
  fetchProfession: (t: Id, id: Id, s?: StoreUpdate) => get(path`tenant/${t}/profession/${id}`, s),
  createProfession: (record: OfTenant, s?: StoreUpdate) => post(path`tenant/${record.tenantId}/profession`, record, s),
  updateProfession: (record: OfTenant & Record, s?: StoreUpdate) =>
    patch(path`tenant/${record.tenantId}/profession/${record.id}`, record, s),
  // The tenant joins the id in the result, since the path needs both to name a profession.
  deleteProfession: ({ id, tenantId }: OfTenant & Record, s?: StoreUpdate) =>
    remove(path`tenant/${tenantId}/profession/${id}`, s, { id, tenantId }),

  fetchProfessionAttributeRels: (tenantId: Id, professionId: Id, s?: StoreUpdate) =>
    get(relations({ tenantId, professionId }), s),
  // The id goes through a `path` of its own. Put into one template with the prefix, the prefix
  // would have its slashes escaped.
  fetchProfessionAttributeRel: (tenantId: Id, professionId: Id, id: Id, s?: StoreUpdate) =>
    get(relations({ tenantId, professionId }) + path`/${id}`, s),
  createProfessionAttributeRel: (record: Omit<Relation, 'id'>, s?: StoreUpdate) => post(relations(record), record, s),
  updateProfessionAttributeRel: (record: Relation, s?: StoreUpdate) =>
    patch(relations(record) + path`/${record.id}`, record, s),
  // The result names relation and tenant, but not the profession.
  deleteProfessionAttributeRel: (record: Relation, s?: StoreUpdate) =>
    remove(relations(record) + path`/${record.id}`, s, { id: record.id, tenantId: record.tenantId }),

  // Countries are keyed by their code, which stands in path and result where other records have an
  // id.
  fetchCountry: (code: string, s?: StoreUpdate) => get(path`country/${code}`, s),
  createCountry: (record: object, s?: StoreUpdate) => post('country', record, s),
  updateCountry: (record: { code: string }, s?: StoreUpdate) => patch(path`country/${record.code}`, record, s),
  deleteCountry: ({ code }: { code: string }, s?: StoreUpdate) => remove(path`country/${code}`, s, { code }),
  createBranch: (record: OfTenant, s?: StoreUpdate) => post(path`tenant/${record.tenantId}/branch`, record, s),
  deleteBranch: ({ id, tenantId }: OfTenant & Record, s?: StoreUpdate) =>
    remove(path`tenant/${tenantId}/branch/${id}`, s, { id, tenantId }),
}
