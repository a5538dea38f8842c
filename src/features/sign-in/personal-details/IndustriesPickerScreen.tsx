/*
 * Lets someone search for industries and choose several, then returns the choice to the page that
 * asked. The typed text drives useSuggestions, whose results fill the picker; the choice so far
 * arrives in the location's state and the new one leaves the same way.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { apiService } from '#/api/apiService.ts'
import { BranchPickerLayout } from '#/components/branches/BranchPickerLayout.tsx'
import type { Tag } from '#/components/controls/TagChip.tsx'
import { useSuggestions } from '#/components/controls/useSuggestions.ts'
import { useWaitingForm } from '#/components/documents/waitingForm.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useAppSelector } from '#/store/store.ts'

/**
 * Given to both useSuggestions and the picker, so that they agree on when a text is long enough to
 * search.
 */
const minLength = 3

/**
 * Turns { id: '7', name: 'Retail' } into { key: '7', value: 'Retail' }. Loaded and already chosen
 * industries both pass through it, so the picker gets one shape.
 */
const toEntry = ({ id, name }: Tag) => ({ key: id, value: name })

/** Collects the industries in which someone wants to work. */
export function IndustriesPickerScreen() {
  const { t } = useTranslation(['account-creation', 'common'])
  // The state is null when the page is opened directly; the list then starts empty.
  const { industries = [] } = (useLocation().state ?? {}) as { industries?: Tag[] }
  const backPath = useBackPath()
  useWaitingForm()
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  const navigate = useNavigate()
  const [text, setText] = useState('')
  const { suggestions, isLoading } = useSuggestions(text, {
    minLength,
    load: async (typed) => (await apiService.fetchIndustries(tenantId!, typed.toLowerCase())).map(toEntry),
  })

  const confirm = (chosen: Tag[]) => {
    trackEvent(AnalyticsCategory.search, AnalyticsAction.selectedIndustriesCount, String(chosen.length))
    // Uses the key industries, under which this screen also reads its initial choice. Replacing
    // keeps the picker out of the history.
    if (backPath) void navigate(backPath, { replace: true, state: { industries: chosen } })
    else void navigate(-1)
  }

  return (
    <BranchPickerLayout
      title={t('addIndustries')}
      maxWidth="sm"
      typeheadProps={{
        isMultiSelect: true,
        placeholder: t('industryPlaceHolder'),
        items: suggestions,
        initialItems: industries.map(toEntry),
        minLengthToCallback: minLength,
        onChange: (event) => setText(event.target.value),
        buttonLabel: t('common:done'),
        onButtonClickHandler: confirm,
        progressText: t('common:loadingText'),
        showProgress: isLoading,
      }}
    />
  )
}
