/*
 * Edits a private copy of search criteria, either those of a job alert handed over in the
 * navigation state or those of the present search. The screen shows either the overview, with
 * order and filter categories, or the editor of one category, which writes its result back into
 * the copy. Reset fetches fresh criteria into that copy. Saving sends an alert's criteria back to
 * the alert form, or runs the search again if they differ from the newest one. For a search, a
 * flag in the store tells whether the options were changed.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { useAction } from '#/components/hooks/useAction.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useInnerView } from '#/components/hooks/useInnerView.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import type { AlertState } from '#/features/jobs/alerts/alertCriteria.ts'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { FilterCategoryEditor } from '#/features/jobs/search/FilterCategoryEditor.tsx'
import { clearFilter, isOn } from '#/features/jobs/search/filterOptions.ts'
import { defaultCriteria, findFilter, searchInFilter, textsOfForm } from '#/data/jobSearch.ts'
import { SortOrderButtons } from '#/features/jobs/search/SortOrderButtons.tsx'
import { SortOrder } from '#/lib/enumerations.ts'
import { deepCopy } from '#/lib/objects.ts'
import { job } from '#/store/slices/job.ts'
import { store } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/**
 * Picks the criteria to start from: those of the alert if there are any, otherwise the newest
 * search or the defaults, with the texts of the form laid over them. The deep copy keeps edits
 * away from the objects in the store.
 */
const openingCriteria = ({ criteria }: AlertState) => {
  // Read once without subscribing, since later changes in the store must not overwrite what the
  // user is editing.
  const { newestSearch, jobs } = store.getState().job
  // A title can have been typed and not searched.
  const opening = criteria ?? { ...(newestSearch ?? defaultCriteria()), ...textsOfForm() }
  // What is switched on in the last search says nothing of one that has no filter yet.
  return deepCopy(opening.customFilter ? opening : { ...opening, customFilter: clearFilter(jobs.filterData) })
}

/**
 * Goes straight to the store, so it can also be called after an await, when the screen may be
 * gone.
 */
const setChanged = (hasChanged: boolean) => store.dispatch(job.actions.setFilterOptionsChanged(hasChanged))

/** Order and filter of the search. What is set here counts once it is saved. */
export function SearchResultsFilterScreen() {
  const { t } = useTranslation(['job-search', 'common'])
  // The state is null when the screen was opened without any; the empty object then means that the
  // present search is edited.
  const state = (useLocation().state ?? {}) as AlertState
  const navigate = useNavigate()
  const goBack = useGoBack('/search')
  const isShown = useIsShown()
  const { textColor } = useBrandTheme().pages.jobSearch.filter
  const { enableSorting, filterBy } = useJobSearchConfig()
  // The function form builds the copy on the first render only; later renders keep the user's
  // edits.
  const [criteria, setCriteria] = useState(() => openingCriteria(state))
  // The order is kept beside the criteria and joined to them on saving. Criteria without an order
  // count as sorted by date.
  const [order, setOrder] = useState(criteria.orderBy ?? SortOrder.date)
  // The content is the name of the open filter category; while there is none, the overview is
  // shown.
  const { content: category, ...categoryView } = useInnerView<string>()
  const [act, isRunning] = useAction()

  // Drops the edited copy, as it lives only in this component, and reports no change.
  const close = () => {
    setChanged(false)
    void goBack()
  }
  // An alert and the present search use different calls to get the default criteria with their
  // filter. Both run through act, which makes the column inert meanwhile.
  const reset = async () => {
    const userId = store.getState().auth.user?.id ?? ''
    const find = state.criteria ? findFilter : searchInFilter
    const found = await find({ ...defaultCriteria(), userId })
    // Without an answer everything stays as the user had set it.
    if (!found) return
    setChanged(true)
    setCriteria({ ...found, salary: 0 })
    // The order has its own state, so new criteria alone would leave the old button pressed.
    setOrder(SortOrder.date)
  }
  const save = async () => {
    // An order is written only if it differs. With no orderBy and date chosen, the criteria stay
    // as they are, so the comparison below sees no new key; choosing relevance adds it.
    const saved = order === (criteria.orderBy ?? SortOrder.date) ? criteria : { ...criteria, orderBy: order }
    // A job alert's own criteria go back to its form; all others are those of the present search.
    if (state.criteria) return navigate('/job-alerts/edit', { replace: true, state: { ...state, criteria: saved } })
    // Compares text, so the order of keys counts; spreading keeps existing keys in place. Without
    // a newest search the right side is undefined, which counts as changed.
    const hasChanged = JSON.stringify(saved) !== JSON.stringify(store.getState().job.newestSearch)
    // Awaited before going back, so that the search has finished by the time the results can be
    // seen.
    if (hasChanged) await searchInFilter(saved, true)
    setChanged(hasChanged)
    // The user may have left while the search ran; going back then would take them away from
    // another screen.
    if (isShown.current) await goBack()
  }

  return (
    <PageLayout
      className="feature"
      header={closableHeader('job-search', {
        customScreenName: category ? t(`job-search-results-filter.${category}`) : t('common:header.filter'),
        color: 'primary',
        closeClickHandler: close,
      })}
    >
      {/* What is chosen while the search is reset or saved would be lost. */}
      <Column inert={isRunning}>
        {category ? (
          <FilterCategoryEditor
            currentJobSearch={criteria}
            criteriaType={category}
            setCurrentJobSearch={(changed) => {
              // The editor hands over whole criteria, not a part, and its view closes with that
              // one step.
              setCriteria(changed)
              categoryView.close()
            }}
          />
        ) : (
          <>
            <Button
              variant="text"
              fullWidth={false}
              onClick={() => act(reset)}
              sx={{ justifySelf: 'end', color: textColor }}
            >
              {t('common:reset')}
            </Button>
            {enableSorting && <SortOrderButtons chosen={order} onChoose={setOrder} />}
            <div>
              <Divider />
              {filterBy?.included?.map((name) => (
                <NavigationListRow
                  key={name}
                  subTitleVariant="subtitle2"
                  subtitle={t(`job-search-results-filter.${name}`)}
                  text={criteria.customFilter?.[name]
                    ?.filter(isOn)
                    .map((option) => option.name)
                    .join(', ')}
                  minHeight="4rem"
                  rightIcon={<BrandArrow />}
                  padding="0.5rem 0"
                  onClickHandler={() => categoryView.open(name)}
                />
              ))}
            </div>
            <Button variant="contained" size="large" loading={isRunning} onClick={() => act(save)}>
              {t('common:save')}
            </Button>
          </>
        )}
      </Column>
    </PageLayout>
  )
}
