/*
 * Shows a user's timesheets in two tabs, one for the running period and one for the history, both
 * fed by a single read. The screen component owns that read, the chosen statuses and the inner
 * filter view, and hands them down. Which tab is selected lives in the address, as the `h` query
 * parameter. Both tabs go through one wrapper that draws placeholders during loading, then pick
 * their own rows from the full list and pass them to a shared card list, which also draws the
 * empty state.
 */
import ArrowDownward from '@mui/icons-material/ArrowDownward'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation, useNavigate, useSearchParams } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useInnerView } from '#/components/hooks/useInnerView.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { TimesheetEmptyIcon } from '#/components/icons/fixedIcons.tsx'
import { LongList } from '#/components/lists/LongList.tsx'
import { SectionTitle } from '#/components/lists/SectionTitle.tsx'
import { StatusCardSkeleton } from '#/components/lists/StatusCardSkeleton.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { HeaderTabs } from '#/components/page/HeaderTabs.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useTimesheets } from '#/data/timesheets.ts'
import { HistoryFilter } from '#/features/work/timesheets/HistoryFilter.tsx'
import { TimesheetCard } from '#/features/work/timesheets/TimesheetCard.tsx'
import { currentTimesheets, timesheetHistory } from '#/features/work/timesheets/timesheetLists.ts'
import type { StatusType } from '#/lib/enumerations.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import type { Timesheet } from '#/lib/records/timesheet.ts'
import { findFeatureConfig } from '#/store/featureConfig.ts'
import { useAppSelector } from '#/store/store.ts'

/** The associate's timesheets: those of the present period, and the history. */
export default function TimesheetsScreen() {
  const { t } = useTranslation('timesheets')
  const navigate = useNavigate()
  // The location's state is never looked into here; it is held only to be passed on when a tab is
  // picked.
  const { state } = useLocation() as { state: unknown }
  const [query] = useSearchParams()
  const backPath = useBackPath('/home')
  // The selector yields a plain boolean, so a new config object with the same answer gives the
  // screen no reason to render again.
  const isEnabled = useAppSelector(({ featureConfiguration }) =>
    Boolean(findFeatureConfig(FeatureName.Timesheets, featureConfiguration.featureConfigs)),
  )
  const timesheets = useTimesheets()
  // An empty list means no narrowing. It is held here and not in the history tab, because the
  // filter view replaces the tabs while it is open and their own state would be lost.
  const [statuses, setStatuses] = useState<StatusType[]>([])
  const filter = useInnerView<true>()

  // The early returns stand below all hooks, since React needs the same hooks in the same order on
  // each render. `replace` keeps the disabled screen out of the browser history, so going back
  // doesn't land on it and redirect again.
  if (!isEnabled) return <Navigate to="/" replace />
  if (filter.content) {
    // Only a choice changes the statuses; closing the filter view leaves the former ones in force.
    const choose = (chosen: StatusType[]) => {
      setStatuses(chosen)
      filter.close()
    }
    return <HistoryFilter chosen={statuses} onChosen={choose} onClose={filter.close} />
  }

  // The order matters: `selected` below counts the current tab as 0 and the history as 1. The
  // empty search of the first tab is what removes `h` again.
  const tabs = [
    { label: t('current'), content: <CurrentTab from={timesheets} />, action: AnalyticsAction.current, search: '' },
    {
      label: t('history'),
      content: <HistoryTab from={timesheets} statuses={statuses} onFilter={() => filter.open(true)} />,
      action: AnalyticsAction.history,
      search: '?h=true',
    },
  ]
  // Replacing the entry lets Back leave the screen instead of stepping through the tabs visited.
  // The state has to be handed over again, as a navigation without it would drop it.
  const select = (index: number) => {
    const { action, search } = tabs[index]!
    trackEvent(AnalyticsCategory.navigation, action)
    void navigate({ search }, { replace: true, state })
  }
  return (
    <PageLayout header={imageHeader('timesheets', { backPath, notificationIcon: true, favoriteIcon: true })} footer>
      <HeaderTabs tabs={tabs} selected={query.get('h') ? 1 : 0} onSelect={select} />
    </PageLayout>
  )
}

interface TabProps {
  from: Read<Timesheet[]>
}

function CurrentTab({ from }: TabProps) {
  const { t } = useTranslation('timesheets')
  return (
    <TimesheetList from={from}>
      {(all) => <Cards of={currentTimesheets(all)} emptyText={t('zeroStateMsg')} />}
    </TimesheetList>
  )
}

function HistoryTab({ from, statuses, onFilter }: TabProps & { statuses: StatusType[]; onFilter: () => void }) {
  const { t } = useTranslation('timesheets')
  return (
    <TimesheetList
      from={from}
      above={
        <>
          <FilterButton text={t('filter')} />
          <SectionTitle title={t('previous')} showDivider={false} />
        </>
      }
    >
      {(all) => {
        // `found` also counts timesheets whose period isn't over, so the two numbers on show can
        // differ. With one approved timesheet in the past and one in the running week, the button
        // says 2 and the title 1.
        const { found, previous } = timesheetHistory(all, statuses)
        const isFiltered = statuses.length > 0
        // The button stays when a filter matches nothing; otherwise the user would have no way to
        // widen the choice again.
        return (
          <>
            {(found.length > 0 || isFiltered) && (
              <FilterButton text={isFiltered ? `${t('filter')} (${found.length})` : t('filter')} onClick={onFilter} />
            )}
            {previous.length > 0 && (
              <SectionTitle title={`${t('previous')} (${previous.length})`} showDivider={false} />
            )}
            <Cards of={previous} emptyText={t('zeroHistoryStateMsg')} />
          </>
        )
      }}
    </TimesheetList>
  )
}

/**
 * Without a handler the button is disabled, which is how it looks among the placeholders while the
 * history loads.
 */
function FilterButton({ text, onClick }: { text: string; onClick?: () => void }) {
  return (
    <Button
      endIcon={<ArrowDownward />}
      disabled={!onClick}
      onClick={onClick}
      sx={{ display: 'flex', width: 'auto', minHeight: 44, margin: '0.5rem 0 0 auto' }}
    >
      {text}
    </Button>
  )
}

interface TimesheetListProps extends TabProps {
  /** What stands above the cards, as it looks while these load. */
  above?: ReactNode
  /**
   * Gets the whole list, unfiltered, once it is there.
   */
  children: (all: Timesheet[]) => ReactNode
}

/**
 * `isEmpty` answers false even for an empty list, which leaves the empty message to `Cards`, where
 * each tab has its own text.
 */
function TimesheetList({ from, above, children }: TimesheetListProps) {
  const placeholder = (
    <>
      {above}
      {[1, 2].map((number) => (
        <StatusCardSkeleton key={number} />
      ))}
    </>
  )
  return (
    <Box sx={{ paddingBottom: '1.5rem' }}>
      <Loaded from={from} placeholder={placeholder} isEmpty={() => false}>
        {children}
      </Loaded>
    </Box>
  )
}

function Cards({ of, emptyText }: { of: Timesheet[]; emptyText: string }) {
  if (!of.length) return <EmptyList title={emptyText} Icon={<TimesheetEmptyIcon />} />
  return (
    <LongList items={of} rowHeight={130}>
      {(timesheet) => <TimesheetCard key={timesheet.id} timesheet={timesheet} />}
    </LongList>
  )
}
