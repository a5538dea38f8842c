import { readJson, type StorageKey, writeJson } from '#/store/storage.ts'

interface Kept<Data> {
  tenantId: number
  data: Data
}

/** What the backend said last of this tenant. */
export const rememberedReply = <Data>(key: StorageKey, tenantId: number) => {
  const kept = readJson<Kept<Data>>(key)
  return kept?.tenantId === tenantId ? kept.data : undefined
}

/** Lets the phone keep what the backend says of a tenant: when no answer comes, the last one stands in for it. */
export const orRememberedReply = async <Data>(
  key: StorageKey,
  tenantId: number,
  asked: Promise<Data>,
  standIn: (last: Data) => unknown,
) => {
  const data = await asked.catch((error: unknown) => {
    const last = rememberedReply<Data>(key, tenantId)
    if (last) standIn(last)
    throw error
  })
  try {
    writeJson(key, { tenantId, data })
  } catch (error) {
    console.error('Keeping the reply failed', error)
  }
  return data
}
