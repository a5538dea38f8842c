import Divider from '@mui/material/Divider'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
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
import { isOn } from '#/features/jobs/search/filterOptions.ts'
import { defaultCriteria, searchInFilter } from '#/data/jobSearch.ts'
import { SortOrderButtons } from '#/features/jobs/search/SortOrderButtons.tsx'
import { SortOrder } from '#/lib/enumerations.ts'
import { deepCopy } from '#/lib/objects.ts'
import { job } from '#/store/slices/job.ts'
import { store } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

const openingCriteria = ({ criteria }: AlertState) => {
  const { currentSearch, jobs } = store.getState().job
  const opening = criteria ?? currentSearch ?? defaultCriteria()
  return deepCopy(opening.customFilter ? opening : { ...opening, customFilter: jobs.filterData })
}

const setChanged = (hasChanged: boolean) => store.dispatch(job.actions.setFilterOptionsChanged(hasChanged))

/** Order and filter of the search. What is set here counts once it is saved. */
export function SearchResultsFilterScreen() {
  const { t } = useTranslation(['job-search', 'common'])
  const state = (useLocation().state ?? {}) as AlertState
  const navigate = useNavigate()
  const goBack = useGoBack('/search')
  const isShown = useIsShown()
  const { textColor } = useBrandTheme().pages.jobSearch.filter
  const { enableSorting, filterBy } = useJobSearchConfig()
  const [criteria, setCriteria] = useState(() => openingCriteria(state))
  const [order, setOrder] = useState(criteria.orderBy ?? SortOrder.date)
  const { content: category, ...categoryView } = useInnerView<string>()

  const close = () => {
    setChanged(false)
    void goBack()
  }
  const reset = async () => {
    const userId = store.getState().auth.user?.id ?? ''
    await searchInFilter({ ...defaultCriteria(), userId })
    setChanged(true)
    setCriteria({ ...deepCopy(store.getState().job.currentSearch!), salary: 0 })
    setOrder(SortOrder.date)
  }
  const save = async () => {
    const saved = order === (criteria.orderBy ?? SortOrder.date) ? criteria : { ...criteria, orderBy: order }
    // A job alert's own criteria go back to its form; all others are those of the present search.
    if (state.criteria) return navigate('/job-alerts/edit', { replace: true, state: { ...state, criteria: saved } })
    const hasChanged = JSON.stringify(saved) !== JSON.stringify(store.getState().job.currentSearch)
    if (hasChanged) await searchInFilter(saved, true)
    setChanged(hasChanged)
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
      <Column>
        {category ? (
          <FilterCategoryEditor
            currentJobSearch={criteria}
            criteriaType={category}
            setCurrentJobSearch={(changed) => {
              setCriteria(changed)
              categoryView.close()
            }}
          />
        ) : (
          <>
            <ActionButton
              variant="text"
              size="medium"
              fullWidth={false}
              onClick={reset}
              sx={{ justifySelf: 'end', color: textColor }}
            >
              {t('common:reset')}
            </ActionButton>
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
            <ActionButton onClick={save}>{t('common:save')}</ActionButton>
          </>
        )}
      </Column>
    </PageLayout>
  )
}
