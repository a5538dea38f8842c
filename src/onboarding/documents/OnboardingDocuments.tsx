/*
 * Lists the papers signed in the onboarding, with a search field that stays in view above them.
 * The papers come from useUserDocuments and pass through Loaded, which chooses between
 * placeholder, empty notice and list. The search narrows the loaded list on the client, and each
 * paper left is drawn as a PaperCard.
 */
import Box from '@mui/material/Box'
import { type ChangeEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FormField } from '#/components/forms/FormField.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { LottieAnimation } from '#/components/icons/animation/LottieAnimation.tsx'
import { StatusCardSkeleton } from '#/components/lists/StatusCardSkeleton.tsx'
import { Column } from '#/components/page/Column.tsx'
import { headerHeight } from '#/components/page/headerProps.ts'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useUserDocuments } from '#/data/documents.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import { isFoundIn } from '#/lib/search.ts'
import { PaperCard } from '#/onboarding/documents/PaperCard.tsx'
import { usePaperTitle } from '#/onboarding/documents/usePaperTitle.ts'

/** Stays in view above the list. */
const searchBar = {
  position: 'sticky',
  top: { xs: 0, md: headerHeight.static },
  zIndex: 1,
  padding: '0.75rem 0',
  backgroundColor: '#fff',
}

/** The papers that the user has signed in the onboarding. */
export default function OnboardingDocuments() {
  const { t } = useTranslation('onboardingGeneral')
  const backPath = useBackPath('/home')
  const titleOf = usePaperTitle()
  // Asks for the onboarding type alone. The search text is no part of the query, so typing only
  // renders again.
  const papers = useUserDocuments([UserDocumentType.onboarding])
  // Kept in this component only, so the search is empty again after the page has been left and
  // opened anew.
  const [search, setSearch] = useState('')

  // Looks in the file name and in the title shown on the card, and one hit is enough. A paper
  // without a name is still found by the general title that titleOf gives it. The file name counts
  // with its ending, so a search for 'pdf' can match papers whose title doesn't contain it.
  const isFound = ({ name }: { name?: string | null }) =>
    [name ?? '', titleOf(name)].some((text) => isFoundIn(text, search))

  // Serves as both the visible label and the name of the field, so the name changes with the
  // language.
  const label = t('documents.searchDocuments')
  return (
    <PageLayout className="feature feature-documents" footer header={imageHeader('documents', { backPath })}>
      <Column>
        <Box sx={searchBar}>
          <FormField
            inputType="text"
            variant="outlined"
            label={label}
            name={label}
            value={search}
            onChange={(event) => setSearch((event as ChangeEvent<HTMLInputElement>).target.value)}
          />
        </Box>
        <Loaded
          from={papers}
          placeholder={<StatusCardSkeleton lines={2} />}
          empty={
            <EmptyList
              isPart
              title={t('noDocumentsYet')}
              Icon={<LottieAnimation document="documents" width={63} height={63} shouldAutoPlay />}
            />
          }
        >
          {(found) => (
            <div>
              {found.filter(isFound).map((paper) => (
                <PaperCard key={paper.id} paper={paper} />
              ))}
            </div>
          )}
        </Loaded>
      </Column>
    </PageLayout>
  )
}
