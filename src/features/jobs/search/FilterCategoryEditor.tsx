/*
 * Edits the filter options of one category on a local copy. The switches and the reset button
 * change that copy alone, each time replacing it with what the option helpers return. Applying
 * puts the copy into the search criteria and hands these to the parent.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { clearOptions, isOn, switchOption, switchSubOption } from '#/features/jobs/search/filterOptions.ts'
import { FilterSwitchRow } from '#/features/jobs/search/FilterSwitchRow.tsx'
import type { FilterOption, JobSearchCriteria } from '#/lib/records/job.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface FilterCategoryEditorProps {
  /**
   * Read for the starting options, and again on applying for all the criteria that stay as they
   * are.
   */
  currentJobSearch: JobSearchCriteria
  /** The category's name. */
  criteriaType: string
  /**
   * Gets the complete criteria and not just the options of this category.
   */
  setCurrentJobSearch: (criteria: JobSearchCriteria) => void
}

/** The options of one category. They count once they are applied. */
export function FilterCategoryEditor(props: FilterCategoryEditorProps) {
  const { currentJobSearch, criteriaType, setCurrentJobSearch } = props
  const { t } = useTranslation('common')
  const { textColor } = useBrandTheme().pages.jobSearch.filter
  const { customFilter } = currentJobSearch
  // The starting value counts on the first render only. Later changes of the criteria or the
  // category don't reach the copy, so showing another category takes a fresh mount, for instance
  // through a key.
  const [options, setOptions] = useState(customFilter?.[criteriaType] ?? [])
  // Holds a single id, so opening one option closes the one before; undefined means that all are
  // closed.
  const [expanded, setExpanded] = useState<FilterOption['id']>()

  // Folds the open option as well. The parent hears nothing of a reset until it is applied.
  const clear = () => {
    setOptions(clearOptions(options))
    setExpanded(undefined)
  }
  // Replaces one category and leaves the rest: with options under "a" and "b" and "b" being
  // edited, "a" goes back untouched. Spreading an undefined customFilter adds nothing, so the
  // first filter works the same way.
  const apply = () =>
    setCurrentJobSearch({ ...currentJobSearch, customFilter: { ...customFilter, [criteriaType]: options } })

  return (
    <>
      <Button variant="text" fullWidth={false} onClick={clear} sx={{ justifySelf: 'end', color: textColor }}>
        {t('reset')}
      </Button>
      <div>
        {options.map((option) => {
          const { id, name, count } = option
          // An option with an empty list gets no label handler below, so its label works the
          // switch and nothing can unfold.
          const subCategory = option.subCategory ?? []
          const isExpanded = expanded === id
          return (
            <Box key={id}>
              <FilterSwitchRow
                id={`filter_${name}`}
                label={`${name} (${count ?? ''})`}
                isSwitchChecked={isOn(option)}
                onSwitchChangeHandler={(enabled) => setOptions(switchOption(options, id, enabled))}
                isExpanded={isExpanded}
                onLabelClickHandler={
                  subCategory.length > 0 ? () => setExpanded(isExpanded ? undefined : id) : undefined
                }
              />
              {isExpanded && (
                <Box sx={{ paddingLeft: '1.5rem' }}>
                  {subCategory.map((sub) => (
                    <FilterSwitchRow
                      key={sub.id}
                      id={`filter_${sub.name}`}
                      label={`${sub.name} ${sub.count ?? ''}`}
                      isSwitchChecked={isOn(sub)}
                      onSwitchChangeHandler={(enabled) => setOptions(switchSubOption(options, id, sub.id, enabled))}
                    />
                  ))}
                </Box>
              )}
              <Divider />
            </Box>
          )
        })}
      </div>
      <Button variant="contained" size="large" onClick={apply}>
        {t('applyChanges')}
      </Button>
    </>
  )
}
