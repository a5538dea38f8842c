/*
 * Keeps users' documents in two halves joined by the document's id: the record in the account's
 * profile, and the details with the files in facts.documentDetails. Uploaded files become url
 * entries that hold their bytes in memory. The routes that create documents all end in
 * addDocument, which writes both halves, and onboarding uses it too. Answers for a single document
 * join the halves again but leave the bytes out; separate routes send those.
 */
import type { UserDocument } from '#/lib/records/user.ts'
import { type Endpoints, find, refuse, remove } from '../api.ts'
import type { DocumentDetails } from '../facts/documents.ts'
import type { Facts } from '../facts/facts.ts'
import { newId } from '../records.ts'
import { sampleFile } from '../sampleFile.ts'

type Fields = Pick<DocumentDetails, 'number' | 'expiration' | 'comment'>

/** A user has one of each: a new one takes the old one's place. */
const singleTypes = ['cv', 'coverLetter', 'profilePhoto']

const now = () => new Date().toISOString()

export const toUrl = async (file: File) => ({
  id: newId(),
  filename: file.name,
  createdAt: now(),
  content: new Uint8Array(await file.arrayBuffer()),
})

const uploaded = (form: FormData) => Promise.all(form.getAll('file').map((file) => toUrl(file as File)))

/**
 * fetch can read a data: URL and decodes it, so the picture needs no base64 handling here.
 */
const pictureOf = async (dataUrl: string, name: string) =>
  toUrl(new File([await (await fetch(dataUrl)).arrayBuffer()], name))

/**
 * A form value can also be a file or be absent; both count as empty text.
 */
const textOf = (form: FormData, name: string) => {
  const value = form.get(name)
  return typeof value === 'string' ? value : ''
}

/** What the form leaves out stays as it is. */
const textsOf = (form: FormData, names: string[]) =>
  Object.fromEntries(names.flatMap((name) => (form.has(name) ? [[name, textOf(form, name)]] : [])))

const fields = ['number', 'expiration', 'comment']

/**
 * Gives the stored array itself and creates it on first use. Callers push to it and splice it,
 * which would be lost on a copy.
 */
export const documentsOfUser = (facts: Facts, userId: string) =>
  (find(facts.accounts, { id: userId }).profile.documents ??= [])

/** Keeps a document for a user. */
export const addDocument = (
  facts: Facts,
  { tenantId, userId }: { tenantId: string | number; userId: string },
  type: string,
  name: string,
  urls: DocumentDetails['urls'],
  details: Partial<Fields> = {},
) => {
  const documents = documentsOfUser(facts, userId)
  // The filter runs before the splice empties the array, so it still sees all documents. Changing
  // the array in place keeps the profile's reference to it valid.
  if (singleTypes.includes(type)) documents.splice(0, Infinity, ...documents.filter((one) => one.type !== type))
  const document = { id: newId(), tenantId: Number(tenantId), userId, type, name, createdAt: now() }
  documents.push(document)
  // Stored under the new document's id, which is how detailsOf finds it later.
  facts.documentDetails[document.id] = { number: '', expiration: null, comment: '', ...details, urls }
  return document
}

export const removeDocument = (facts: Facts, userId: string, id: string) => {
  delete facts.documentDetails[id]
  return remove(documentsOfUser(facts, userId), { id })
}

export const documentEndpoints: Endpoints = (api, facts) => {
  const user = '/tenant/:tenantId/user/:userId'
  const documentsOf = documentsOfUser.bind(null, facts)
  const detailsOf = (id: string) => facts.documentDetails[id] ?? refuse(404, 'NotFoundError')
  /** The document as the backend sends a single one. */
  const withUrls = (document: UserDocument) => {
    // The urls are rebuilt from three named fields so that the files' bytes don't end up in the
    // JSON.
    const { urls, ...details } = detailsOf(document.id)
    return { ...document, ...details, urls: urls.map(({ id, filename, createdAt }) => ({ id, filename, createdAt })) }
  }

  // With facts bound, a route can pass its path parameters straight on as the owner; addDocument
  // turns the tenant's id into a number.
  const add = addDocument.bind(null, facts)

  api.post(`${user}/documentWithFiles`, async (c) => {
    const form = await c.req.formData()
    const urls = await uploaded(form)
    // Without a title the first file gives the name, and with no file either the name is empty.
    const name = textOf(form, 'title') || (urls[0]?.filename ?? '')
    return c.json(add(c.req.param(), textOf(form, 'documentType'), name, urls, textsOf(form, fields)))
  })
  api.post(`${user}/document`, async (c) => {
    const { type, name, number, expiration, comment } = await c.req.json<UserDocument & Fields>()
    // A document made this way starts without files; addUrls can bring them later. An empty
    // expiration is stored as null.
    return c.json(add(c.req.param(), type, name, [], { number, expiration: expiration || null, comment }))
  })
  api.post(`${user}/documentRawData`, async (c) => {
    const form = await c.req.formData()
    const type = textOf(form, 'documentType')
    // The raw data brings no file name, so the type gives it: "cv" becomes "cv.jpg".
    const picture = await pictureOf(textOf(form, 'fileData'), `${type}.jpg`)
    return c.json(add(c.req.param(), type, picture.filename, [picture], textsOf(form, fields)))
  })
  api.patch(`${user}/userProfile/photo`, async (c) => {
    const { image } = await c.req.json<{ image: string }>()
    // profilePhoto is one of the single types, so the earlier photo leaves the list.
    return c.json(add(c.req.param(), 'profilePhoto', 'Profile photo', [await pictureOf(image, 'portrait.jpg')]))
  })

  // Searches only this user's documents, so the id of somebody else's doesn't match.
  const documentOf = ({ userId, id }: { userId: string; id: string }) => find(documentsOf(userId), { id })

  api.get(`${user}/document-with-urls/:id`, (c) => c.json(withUrls(documentOf(c.req.param()))))
  api.patch(`${user}/document/:id/addUrls`, async (c) => {
    const document = documentOf(c.req.param())
    detailsOf(document.id).urls.push(...(await uploaded(await c.req.formData())))
    return c.json(withUrls(document))
  })
  api.patch(`${user}/document/:id`, async (c) => {
    const document = documentOf(c.req.param())
    const details = detailsOf(document.id)
    const form = await c.req.formData()
    // Ids separated by commas: "a,b" drops the files a and b below.
    const removed = textOf(form, 'urlsToRemove').split(',')
    // Type and name belong to the record, the other fields to the details. Only fields that the
    // form contains are assigned, so the rest keep their values.
    Object.assign(document, textsOf(form, ['type', 'name']))
    Object.assign(details, textsOf(form, fields))
    // Files that stay keep their order, and new ones go to the end.
    details.urls = [...details.urls.filter(({ id }) => !removed.includes(id)), ...(await uploaded(form))]
    return c.json(withUrls(document))
  })
  api.delete(`${user}/document/:id`, (c) => {
    const { userId, id } = c.req.param()
    return c.json(removeDocument(facts, userId, id))
  })

  // Entries without content, such as the papers that onboarding adds, get a sample made for their
  // file name.
  const bytesOf = async ({ filename, content }: DocumentDetails['urls'][number]) =>
    new Uint8Array(content ?? (await sampleFile(filename)))
  api.get(`${user}/document/:id`, async (c) => {
    // Only the first file is sent, even if the document has several; a document without files
    // gives an empty body.
    const [first] = detailsOf(documentOf(c.req.param()).id).urls
    return first ? c.body(await bytesOf(first)) : c.body(null)
  })

  /** A file, and the list of its document's files. */
  const urlOf = (userId: string, id: string) => {
    // These are the stored lists, not copies: the DELETE route below removes a file from its
    // document by changing the list returned here.
    const lists = documentsOf(userId).map((document) => detailsOf(document.id).urls)
    const urls = lists.find((list) => list.some((url) => url.id === id)) ?? []
    return { urls, url: find(urls, { id }) }
  }
  api.get(`${user}/documentUrl/:id`, async (c) =>
    c.body(await bytesOf(urlOf(c.req.param('userId'), c.req.param('id')).url)),
  )
  api.delete(`${user}/documentUrl/:id`, (c) => {
    const { userId, id } = c.req.param()
    remove(urlOf(userId, id).urls, { id })
    return c.json({ id })
  })
}
