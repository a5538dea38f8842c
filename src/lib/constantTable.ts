type Numbered<T extends Record<string, number>> = Readonly<T> & { readonly [value: number]: keyof T | undefined }

/** A constant table that leads from name to number and back; screens build text keys from the names. */
export const numbered = <const T extends Record<string, number>>(table: T) =>
  Object.assign(Object.fromEntries(Object.entries(table).map(([name, value]) => [value, name])), table) as Numbered<T>

/** The member names of a constant table, in the order of their declaration. */
export const namesOf = <T extends object>(table: T) =>
  Object.keys(table).filter((key) => !/^-?\d+$/.test(key)) as Exclude<keyof T, number>[]

/** The values of a constant table whose members are named texts or numbers. */
export type ValueOf<T> = T[Exclude<keyof T, number>]
