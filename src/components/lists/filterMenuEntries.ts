import type { EntrySelection } from '#/lib/records/featureConfig.ts'

interface MenuEntry {
  /** The name by which a tenant's configuration knows the entry. */
  featureConfigId: string
}

/** The entries that a tenant shows: those included, in that order, or else all but those excluded; without either, none. */
export const filterMenuEntries = <Entry extends MenuEntry>(
  { included = [], excluded = [] }: EntrySelection = {},
  entries: Entry[],
): Entry[] => {
  const find = (id: string) => entries.find(({ featureConfigId }) => featureConfigId === id)
  if (included.length > 0) return included.flatMap((id) => find(id) ?? [])
  if (excluded.length === 0) return []
  const gone = excluded.map(find)
  return entries.filter((entry) => !gone.includes(entry))
}
