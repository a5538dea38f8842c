import type { FilterOption, JobFilter } from '#/lib/records/job.ts'

type Id = FilterOption['id']

export const isOn = ({ enabled }: FilterOption) => enabled === true

/** An option as the backend takes it: its sub-options are there, and the ids of those that are on. */
const complete = (option: FilterOption, subCategory: FilterOption[], enabled: boolean): FilterOption => ({
  ...option,
  enabled,
  embeddedIds: subCategory.filter(isOn).map(({ id }) => id),
  subCategory,
})

const unchanged = (option: FilterOption) => complete(option, option.subCategory ?? [], isOn(option))

const turn = (option: FilterOption, enabled: boolean) =>
  complete(
    option,
    (option.subCategory ?? []).map((sub) => ({ ...sub, enabled })),
    enabled,
  )

/** Turns an option on or off, with all its sub-options. */
export const switchOption = (options: FilterOption[], id: Id, enabled: boolean) =>
  options.map((option) => (option.id === id ? turn(option, enabled) : unchanged(option)))

/** Turns one sub-option on or off. Its option is on while any of them is. */
export const switchSubOption = (options: FilterOption[], id: Id, subId: Id, enabled: boolean) =>
  options.map((option) => {
    if (option.id !== id) return unchanged(option)
    const subCategory = (option.subCategory ?? []).map((sub) => (sub.id === subId ? { ...sub, enabled } : sub))
    return complete(option, subCategory, subCategory.some(isOn))
  })

export const clearOptions = (options: FilterOption[]) => options.map((option) => turn(option, false))

export const clearFilter = (filter?: JobFilter): JobFilter | undefined =>
  filter && Object.fromEntries(Object.entries(filter).map(([name, options]) => [name, clearOptions(options)]))
