/*
 * Lets the user pick the places to search in. Typed text goes into local state, from there to the
 * suggestion hook, and comes back as the items of the picker. Confirming writes the choice to the
 * store along with a flag that the search screen reads and clears when it opens.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { BranchPickerLayout } from '#/components/branches/BranchPickerLayout.tsx'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { usePlaceSuggestions } from '#/features/jobs/usePlaceSuggestions.ts'
import type { SelectedLocation } from '#/lib/records/job.ts'
import { job } from '#/store/slices/job.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/** Chooses where to search. The search starts by itself when the user is back. */
export function LocationFillInScreen() {
  const { t } = useTranslation(['job-search', 'common'])
  const dispatch = useAppDispatch()
  const goBack = useGoBack('/search')
  // The suggestion hook and the picker get the same minimum, so they agree on when a text is long
  // enough; it is 3 if the config names none.
  const { minAutoFillLength: minLength = 3 } = useJobSearchConfig()
  const locations = useAppSelector((state) => state.job.locations)
  // Starts empty even if places were chosen before, as those go in as initialItems.
  const [text, setText] = useState('')
  const { suggestions, isLoading } = usePlaceSuggestions(text, minLength)

  // The layout's own button goes back without running this, so the places in the store stay as
  // they were.
  const confirm = (chosen: SelectedLocation[]) => {
    trackEvent(AnalyticsCategory.search, AnalyticsAction.selectedLocationCount, String(chosen.length))
    dispatch(job.actions.setLocations(chosen))
    dispatch(job.actions.setFillInPageSearch(true))
    // Comes last, because the search screen looks for the places and the flag in the store once it
    // is open.
    void goBack()
  }

  return (
    <BranchPickerLayout
      title={t('fillinlocations.title')}
      maxWidth="sm"
      button={{ onClick: () => void goBack() }}
      typeheadProps={{
        isMultiSelect: true,
        maxOptionsLength: 1,
        placeholder: t('fillinlocations.placeholder'),
        items: suggestions,
        initialItems: locations.map(({ id, name }) => ({ key: id, value: name })),
        minLengthToCallback: minLength,
        onChange: (event) => setText(event.target.value),
        buttonLabel: t('common:done'),
        buttonDisabled: false,
        onButtonClickHandler: confirm,
        progressText: t('common:loadingText'),
        showProgress: isLoading,
      }}
    />
  )
}
