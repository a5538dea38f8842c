import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { TypeaheadList } from '#/components/controls/TypeaheadList.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { PageLocators } from '#/components/pageLocators.ts'

interface PickerState {
  data?: { id: string | number; name: string }[]
  userProfile?: unknown
}

interface NamePickerProps {
  screenName: 'countryPicker' | 'locationPicker'
  /** The member of the navigation state in which the chosen name goes back. */
  member: 'country' | 'city'
}

const minLength = 2

function NamePicker({ screenName, member }: NamePickerProps) {
  const { t } = useTranslation('common')
  const backPath = useBackPath('/')
  const { data = [], userProfile } = (useLocation().state ?? {}) as PickerState
  const navigate = useNavigate()
  const [text, setText] = useState('')
  const found =
    text.length < minLength ? [] : data.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()))
  return (
    <PageLayout header={plainHeader('', { screenName, back: 'history.goBack' })}>
      <Column>
        <TypeaheadList
          id={PageLocators[screenName].aSearch}
          placeholder={t('search')}
          items={found.map(({ id, name }) => ({ key: id, value: name }))}
          minLengthToCallback={minLength}
          onChange={(event) => setText(event.target.value)}
          onClick={(_event, { value }) =>
            void navigate(backPath, { replace: true, state: { [member]: value, userProfile } })
          }
        />
      </Column>
    </PageLayout>
  )
}

export const CountryPickerScreen = () => <NamePicker screenName="countryPicker" member="country" />
export const LocationPickerScreen = () => <NamePicker screenName="locationPicker" member="city" />
