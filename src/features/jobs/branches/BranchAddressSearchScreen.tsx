/*
 * One suggestion list serves two steps. Typed text brings places, and choosing one searches for
 * branches with its text; choosing a branch opens the finder with it. Found branches take
 * precedence over places, and during a search the list is empty, so that old places cannot be
 * tapped. An empty result still counts as one: it hides the places and shows the notice.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { BranchPickerLayout } from '#/components/branches/BranchPickerLayout.tsx'
import { BranchResultRow, NoBranches } from '#/features/jobs/branches/BranchResultRow.tsx'
import { useBranchRoute } from '#/features/jobs/branches/branchRoute.ts'
import { useBranchSearch } from '#/data/branches.ts'
import { usePlaceSuggestions } from '#/features/jobs/usePlaceSuggestions.ts'
import type { Branch } from '#/lib/records/branch.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { useAppSelector } from '#/store/store.ts'

/**
 * The customValue marks an entry as a branch and carries it whole to the click handler.
 */
const toEntry = (branch: Branch) => ({
  key: branch.id,
  value: branch.address ?? '',
  customValue: branch,
  customRenderer: (value: unknown) => <BranchResultRow {...(value as Branch)} />,
})

/** Suggests places while someone types; a place leads to the branches near it, and a branch to the finder. */
export function BranchAddressSearchScreen() {
  const { t } = useTranslation('common')
  // A configured 0 also becomes 3, since the fallback takes over for every falsy value.
  const minLength = useAppSelector((store) => store.featureConfiguration.branches?.minAutoFillLength) || 3
  const { openFinder } = useBranchRoute()
  const { branches, status, search } = useBranchSearch()
  const [text, setText] = useState('')
  const places = usePlaceSuggestions(text, minLength)
  const isSearching = status === RequestStatus.pending

  return (
    <BranchPickerLayout
      title={t('header.branches')}
      maxWidth="sm"
      button={{ onClick: () => openFinder() }}
      typeheadProps={{
        placeholder: t('enterAddress'),
        items: branches?.map(toEntry) ?? (isSearching ? [] : places.suggestions),
        minLengthToCallback: minLength,
        onChange: (event) => {
          setText(event.target.value)
          search('')
        },
        // Without a customValue the entry is a place, and its text is what gets searched for.
        onClick: (_event, { value, customValue }) => (customValue ? openFinder(customValue as Branch) : search(value)),
        fillWithSelected: true,
        progressText: t('loadingText'),
        showProgress: isSearching || places.isLoading,
      }}
    >
      {branches?.length === 0 && <NoBranches />}
    </BranchPickerLayout>
  )
}
