import { SortOrder } from '../src/lib/enumerations.ts'
import type { FilterOption, JobDescription, JobFilter, JobSearchCriteria } from '#/lib/records/job.ts'

export type SearchedCriteria = Partial<JobSearchCriteria>

const holds = (text: string | undefined, part: string) => (text ?? '').toLowerCase().includes(part.trim().toLowerCase())

const isWanted = (job: JobDescription, { title = '', location = '', salary = 0 }: SearchedCriteria) =>
  [job.title, job.category, job.company].some((text) => holds(text, title)) &&
  holds(job.location, location) &&
  (job.maxSalary ?? job.minSalary ?? 0) >= salary

const isOn = ({ enabled }: FilterOption) => enabled

/** The option itself, or those of its sub-options that are on. */
const isChosen = (job: JobDescription, { name, subCategory = [] }: FilterOption) =>
  name === job.category &&
  (!subCategory.some(isOn) || subCategory.some((sub) => sub.enabled && sub.name === job.subcategory))

/**
 * The categories and subcategories of the jobs, each with their number, and switched as they were sent. Those that are on
 * stay, also without jobs: nobody could switch them off else.
 */
const optionsOf = (jobs: JobDescription[], sent: FilterOption[]) => {
  const countBy = (counted: JobDescription[], member: 'category' | 'subcategory', before: FilterOption[]) => {
    const on = before.filter(isOn).map(({ name }) => name)
    return [...new Set([...counted.map((job) => job[member] ?? ''), ...on])].sort().map((name): FilterOption => ({
      id: `${member}-${name}`,
      name,
      count: counted.filter((job) => job[member] === name).length,
      enabled: on.includes(name),
    }))
  }
  return countBy(jobs, 'category', sent).map((option) => ({
    ...option,
    subCategory: countBy(
      jobs.filter(({ category }) => category === option.name),
      'subcategory',
      sent.find(({ name }) => name === option.name)?.subCategory ?? [],
    ),
  }))
}

const newestFirst = (one: JobDescription, other: JobDescription) =>
  (other.postedDate ?? '').localeCompare(one.postedDate ?? '')

/** The jobs that meet the criteria, and what they can be narrowed down by. */
export const findJobs = (jobs: JobDescription[], criteria: SearchedCriteria) => {
  const wanted = jobs.filter((job) => isWanted(job, criteria)).sort(newestFirst)
  const { title = '', orderBy, customFilter = {} } = criteria
  const sent = customFilter.category ?? []
  const chosen = sent.filter(isOn)
  const found = chosen.length > 0 ? wanted.filter((job) => chosen.some((option) => isChosen(job, option))) : wanted
  // Those that carry the words in their title come first.
  if (orderBy === SortOrder.relevance) {
    found.sort((one, other) => Number(holds(other.title, title)) - Number(holds(one.title, title)))
  }
  return { found, filterData: { category: optionsOf(wanted, sent) } satisfies JobFilter }
}
