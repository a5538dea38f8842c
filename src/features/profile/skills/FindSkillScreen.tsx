/*
 * Searches the skill catalogue while the user types and hands the pick on to the skill form. The
 * typed text goes to the suggestions hook, whose loader turns the API's categories into entries
 * with their skills as items, and the list shows them. A click on a skill looks up its category
 * among those same suggestions, then sends both through the navigation state.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { type TypeaheadEntry, TypeaheadList } from '#/components/controls/TypeaheadList.tsx'
import { useSuggestions } from '#/components/controls/useSuggestions.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import type { ChosenSkill } from '#/features/profile/skills/chosenSkill.ts'
import { forgetPage } from '#/store/pageHistory.ts'
import { useAppSelector } from '#/store/store.ts'

/**
 * Shared by the hook and the list, so that both start at the same length of text.
 */
const minLength = 3

/** Finds a skill in the tenant's catalogue. */
export function FindSkillScreen() {
  const { t } = useTranslation(['common', 'skills'])
  const navigate = useNavigate()
  const goBack = useGoBack('/profile/skills')
  const backPath = useBackPath()
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  const [text, setText] = useState('')
  // Keys become text because ids can be numbers: an id of 12 gives the key '12', which choose can
  // compare strictly.
  const toEntry = (entry: { id: string | number; localeId: string }) => ({
    key: String(entry.id),
    value: t(`skills:${entry.localeId}`),
  })
  const { suggestions, isLoading } = useSuggestions(text, {
    minLength,
    // Only categories get items, and choose tells them from skills by that.
    load: async (typed) => {
      const found = await apiService.fetchSkillCategoryList(tenantId!, typed.toLowerCase())
      return found.map((category) => ({ ...toEntry(category), isBold: true, items: category.skills.map(toEntry) }))
    },
  })

  const choose = ({ key, value, items }: TypeaheadEntry) => {
    // The clicked entry does not name its category, so the first group that holds its key supplies
    // it.
    const category = suggestions.find((group) => group.items?.some((skill) => skill.key === key))
    // The name of a category only says what stands below it.
    if (items || !category) return
    const added = { id: String(key), name: value, category: String(category.key) }
    const state: ChosenSkill = { added }
    // A form that asked for the pick gets it back in the state, and replacing keeps the search out
    // of the history. The return keeps the lines for a new form from running too.
    if (backPath) return void navigate(backPath, { replace: true, state })
    // Another new skill than those that older visits of the form have begun.
    void navigate('/profile/skills/add', { state })
    forgetPage('/profile/skills/find-skill')
  }

  return (
    <PageLayout
      className="feature feature-find-skill"
      header={closableHeader('add-skill', {
        screenName: 'typeOfSkill',
        closeClickHandler: () => void goBack(),
      })}
    >
      <Column>
        <TypeaheadList
          placeholder={t('search')}
          items={suggestions}
          minLengthToCallback={minLength}
          onChange={(event) => setText(event.target.value)}
          onClick={(_event, entry) => choose(entry)}
          progressText={t('loadingText')}
          showProgress={isLoading}
        />
      </Column>
    </PageLayout>
  )
}
