type PlainRecord = Record<string, unknown>

const isPlainRecord = (value: unknown): value is PlainRecord =>
  typeof value === 'object' && value !== null && [Object.prototype, null].includes(Object.getPrototypeOf(value))

/** Merges `source` into `target`, which is changed in place: plain records member by member, anything else replaced. */
export const deepMerge = <T extends object>(target: T, source: object): T => {
  const into = target as PlainRecord
  for (const [name, value] of Object.entries(source)) {
    if (name === '__proto__') continue
    if (!isPlainRecord(value)) into[name] = value
    else if (into[name] === undefined || isPlainRecord(into[name])) into[name] = deepMerge(into[name] ?? {}, value)
  }
  return target
}

/** A copy by way of JSON: members without value and functions are dropped, dates become texts. */
export const deepCopy = <T>(value: T): T => JSON.parse(JSON.stringify(value)) as T

/** A copy in which whatever is null is missing. */
export const withoutNulls = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as {
    [Name in keyof T]: Exclude<T[Name], null>
  }

/** True when every member is null or the empty text; an undefined member counts as filled. */
export const isAllEmpty = (record: object) => Object.values(record).every((value) => value === null || value === '')

/** Sorts the list in place. */
export const sortByKeyIgnoreCase = <Key extends string, Entry extends Record<Key, string>>(list: Entry[], key: Key) =>
  list.sort((one, other) => one[key].toLowerCase().localeCompare(other[key].toLowerCase()))
