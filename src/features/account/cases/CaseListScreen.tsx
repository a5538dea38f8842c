/*
 * Reads the user's cases and chooses between skeletons, an empty message and the filtered list.
 * The configuration decides on the heading and on whether a case can be added here. The way to the
 * form for a new case takes this path along, so that the form can lead back.
 */
import Add from '@mui/icons-material/Add'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { EmptyCasesIcon } from '#/components/icons/fixedIcons.tsx'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useCases } from '#/data/cases.ts'
import { useCaseConfig } from '#/features/account/cases/caseConfig.ts'
import { CaseSkeletons, FilteredCases } from '#/features/account/cases/FilteredCases.tsx'

/** The questions that the user has raised, and the way to raise another. */
export function CaseListScreen() {
  const { t } = useTranslation('case')
  const navigate = useNavigate()
  const { pathname } = useLocation()
  // Either flag removes the button for a new case. The second one goes further: in FilteredCases
  // it also takes the links to the details from the cards.
  const { screenName = 'contactUs', hideCreateCase, removeCaseManagement } = useCaseConfig()
  const backPath = useBackPath('/mega-menu')
  // The answer is an object that holds the cases beside their categories. It exists even for a
  // user without cases, which is why isEmpty below looks at the length of the inner list.
  const cases = useCases()
  const add = () => void navigate('/contact-us/add-case', { state: { backPath: pathname } })
  return (
    <PageLayout footer header={imageHeader('contactUs', { screenName, backPath })}>
      <Column>
        {!hideCreateCase && !removeCaseManagement && (
          <Button variant="outlined" size="large" startIcon={<Add />} onClick={add}>
            {t('addNewCase')}
          </Button>
        )}
        <Loaded
          from={cases}
          isEmpty={({ cases }) => !cases.length}
          placeholder={<CaseSkeletons />}
          empty={<EmptyList title={t('zeroCaseText')} Icon={<EmptyCasesIcon />} />}
        >
          {(found) => <FilteredCases found={found} />}
        </Loaded>
      </Column>
    </PageLayout>
  )
}
