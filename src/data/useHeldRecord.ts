import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'

type Fetch<Data> = (tenantId: number, userId: string) => Promise<Data>

/** The record of the path's id: the one that was opened last, if it is that, else the backend's. */
export const useHeldRecord = <Data extends { id: string }>(
  id: string,
  opened: Data | undefined,
  fetch: Fetch<Data>,
) => {
  const held = opened && String(opened.id) === id ? opened : undefined
  const read = useOwnRead(async (tenantId, userId) => held ?? (await fetch(tenantId, userId)), id)
  return { ...read, data: held ?? read.data } satisfies Read<Data>
}
