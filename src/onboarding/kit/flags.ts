/** How the backend keeps one choice among several: a boolean for each, of which one is true. */
export const flags = <Key extends string>(chosen: string, keys: readonly Key[]) =>
  Object.fromEntries(keys.map((key) => [key, key === chosen])) as Record<Key, boolean>
