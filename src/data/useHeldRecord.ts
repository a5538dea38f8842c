import { type LoadOfUser, useOwnRead } from '#/components/hooks/useOwnRead.ts'

/** The record of the path's id: the one that was opened last, if it is that, else the backend's. */
export const useHeldRecord = <Data extends { id: string }>(
  record: string,
  id: string,
  opened: Data | undefined,
  fetch: Exclude<LoadOfUser<Data>, false | undefined>,
) => {
  const held = opened && String(opened.id) === id ? opened : undefined
  const read = useOwnRead(async (tenantId, userId) => held ?? (await fetch(tenantId, userId)), id, { record })
  return { ...read, data: read.data ?? held }
}
