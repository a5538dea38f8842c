/*
 * Lets the user choose a country or a city by typing part of its name, then leads back with that
 * name in the navigation state. Both exported screens hand their list to one shared picker, which
 * filters it in memory as the text changes. The cities depend on the country name that the calling
 * page puts in the navigation state.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { TypeaheadList } from '#/components/controls/TypeaheadList.tsx'
import { useWaitingForm } from '#/components/documents/waitingForm.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useCities, useCountries } from '#/data/countries.ts'
import { isFoundIn } from '#/lib/search.ts'

interface NamePickerProps {
  screenName: 'countryPicker' | 'locationPicker'
  /** The member of the navigation state in which the chosen name goes back. */
  member: 'country' | 'city'
  from: Read<{ id: string | number; name: string }[]>
}

/**
 * Used both for the filter and for the list's callback, so that the two agree on when a search
 * starts.
 */
const minLength = 2

function NamePicker({ screenName, member, from }: NamePickerProps) {
  const { t } = useTranslation('common')
  const backPath = useBackPath('/')
  useWaitingForm()
  // Carried through untouched: the way back sets a new state, and whatever isn't repeated there is
  // lost.
  const { userProfile } = (useLocation().state ?? {}) as { userProfile?: unknown }
  const navigate = useNavigate()
  const [text, setText] = useState('')
  // Blanks around the text don't count towards the minimum: " a " has one letter and finds
  // nothing, "ab" starts the search.
  const isFound = ({ name }: { name: string }) => text.trim().length >= minLength && isFoundIn(name, text)
  return (
    <PageLayout header={plainHeader('', { screenName, back: 'history.goBack' })}>
      <Column>
        <Loaded from={from}>
          {(all) => (
            <TypeaheadList
              id={PageLocators[screenName].aSearch}
              placeholder={t('search')}
              items={all.filter(isFound).map(({ id, name }) => ({ key: id, value: name }))}
              minLengthToCallback={minLength}
              onChange={(event) => setText(event.target.value)}
              onClick={(_event, { value }) =>
                void navigate(backPath, { replace: true, state: { [member]: value, userProfile } })
              }
            />
          )}
        </Loaded>
      </Column>
    </PageLayout>
  )
}

export const CountryPickerScreen = () => (
  <NamePicker screenName="countryPicker" member="country" from={useCountries()} />
)

export function LocationPickerScreen() {
  const { country } = (useLocation().state ?? {}) as { country?: string }
  return <NamePicker screenName="locationPicker" member="city" from={useCities(country)} />
}
