import type { ReactNode } from 'react'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { SelectArrowIcon } from '#/components/controls/SelectArrowIcon.tsx'
import type { Tag } from '#/components/controls/TagChip.tsx'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import type { Branch } from '#/lib/records/branch.ts'
import type { Country } from '#/lib/records/country.ts'

/** A field that shows a choice, and opens the page where it is made. A form that holds the choice says how to write it. */
export const pickerField = (
  text: string | undefined | ((choice: unknown) => string),
  open?: () => unknown,
  icon: ReactNode = <SelectArrowIcon />,
): Partial<FormFieldDescription> => ({
  ...(text instanceof Function ? { textOf: text } : { value: text ?? '' }),
  InputProps: { readOnly: true, endAdornment: icon },
  onGridClick: open && (() => void open()),
})

interface IndustriesFieldActions {
  /** Leads to the page where industries are picked. */
  open: (industries: Tag[]) => unknown
  /** Takes those that remain when one has been removed. */
  keep: (industries: Tag[]) => unknown
}

/** The industries in which someone wants to work, as chips: those of the form's value, or others. */
export const industriesField = (
  industries: Tag[] | undefined,
  { open, keep }: IndustriesFieldActions,
): Partial<FormFieldDescription> => ({
  inputType: 'multiSelect',
  tagList: industries,
  onContainerClick: (tags, isRemoval) => {
    if (isRemoval) return void keep(tags)
    trackEvent(AnalyticsCategory.navigation, AnalyticsAction.clickOnIndustrySearch)
    open(tags)
  },
})

/** A branch in one line: "G1R 4P3, Québec, 12 rue du Port". */
export const branchText = (branch: Partial<Branch> | null | undefined) =>
  [branch?.zipCode, branch?.city, branch?.address].filter(Boolean).join(', ')

/** "US +1" */
export const callingCodeText = ({ code, callingCode }: Country) => (callingCode ? `${code} +${callingCode}` : code)
