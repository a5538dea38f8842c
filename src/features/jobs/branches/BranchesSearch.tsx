/*
 * Lets the user type an address and shows, below the field, skeletons while the search is pending,
 * then the branches, or a notice when the list has come back empty. The field's text lives here,
 * while the results and the status come from the search hook. Both ways out lead through
 * `openFinder`: the list gets it as its click handler, and closing calls it without a branch.
 */
import IconButton from '@mui/material/IconButton'
import TextField from '@mui/material/TextField'
import { type FormEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { getTelemetry, Severity } from '#/api/reports/telemetry.ts'
import { BranchPickerLayout } from '#/components/branches/BranchPickerLayout.tsx'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { SearchIcon } from '#/components/icons/fixedIcons.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { BranchList, NoBranches } from '#/features/jobs/branches/BranchResultRow.tsx'
import { BranchResultSkeletons } from '#/features/jobs/branches/BranchResultSkeleton.tsx'
import { useBranchRoute } from '#/features/jobs/branches/branchRoute.ts'
import { useBranchSearch } from '#/data/branches.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { branch } from '#/store/slices/branch.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

const { aBranchSearchEnter, aEnterButton } = PageLocators.branchSelection

/** The sign-up's search: branches near an address. */
export function BranchesSearch() {
  const { t } = useTranslation(['common', 'job-search'])
  const { color, variant } = useBrandTheme().pages.branchSearch
  const dispatch = useAppDispatch()
  const { openFinder } = useBranchRoute()
  // Without a configuration for branches the empty object keeps this from throwing. The flag is
  // then undefined, and only submitting the form searches.
  const { useTypeaHeadEnabled } = useAppSelector((store) => store.featureConfiguration.branches) ?? {}
  const searchString = useAppSelector((store) => store.branch.searchString)
  // The stored search text is only the starting value. Later changes in the store don't reach the
  // field.
  const [text, setText] = useState(searchString)
  const [isMissing, setMissing] = useState(false)
  const { branches, status, search } = useBranchSearch()
  useOnce(() => {
    if (status !== RequestStatus.error) return
    const message = '[Lumo4 - BranchesSearch] - Error while looking for branches.'
    getTelemetry()?.trackTrace({ message, severityLevel: Severity.Error })
  }, status)

  // Emptying the stored text makes the finder show the surroundings again instead of search
  // results. Calling `openFinder` with no branch also overwrites one that was chosen earlier, as
  // `branch: undefined` comes after the spread state.
  const close = () => {
    dispatch(branch.actions.setSearchString(''))
    openFinder()
  }
  // The error goes with the next change of the text, not only with the next submit.
  const type = (typed: string) => {
    setText(typed)
    setMissing(false)
    if (useTypeaHeadEnabled) search(typed)
  }
  const submit = (event: FormEvent) => {
    // Without this the browser would send the form itself and load the page anew.
    event.preventDefault()
    setMissing(!text)
    search(text)
  }

  return (
    <BranchPickerLayout title={t('header.branches')} maxWidth="sm" color={color} button={{ onClick: close }}>
      <form noValidate onSubmit={submit}>
        <TextField
          id={aBranchSearchEnter}
          name="branchSearch"
          value={text}
          onChange={(event) => type(event.target.value)}
          placeholder={t('enterAddress')}
          variant={variant as 'outlined'}
          autoComplete="off"
          error={isMissing}
          helperText={isMissing && t('job-search:job-search.searchBranchError')}
          slotProps={{
            htmlInput: { 'aria-label': t('enterAddress'), enterKeyHint: 'search' },
            input: {
              endAdornment: (
                <IconButton id={aEnterButton} type="submit" aria-label={t('a11y.search')} edge="end">
                  <SearchIcon stroke="#000" />
                </IconButton>
              ),
            },
          }}
        />
      </form>
      {status === RequestStatus.pending && <BranchResultSkeletons />}
      {branches && <BranchList branches={branches} onClick={openFinder} />}
      {branches?.length === 0 && <NoBranches />}
    </BranchPickerLayout>
  )
}
