import Box from '@mui/material/Box'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { addedLine } from '#/components/documents/addedLine.ts'
import { FormField } from '#/components/forms/FormField.tsx'
import { useAction } from '#/components/hooks/useAction.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useUserDocuments } from '#/components/hooks/useUserProfile.ts'
import { LottieAnimation } from '#/components/icons/animation/LottieAnimation.tsx'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { StatusCardSkeleton } from '#/components/lists/StatusCardSkeleton.tsx'
import { Column } from '#/components/page/Column.tsx'
import { headerHeight } from '#/components/page/headerProps.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { UserDocument } from '#/lib/records/user.ts'
import { usePaperTitle } from '#/onboarding/documents/usePaperTitle.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { personalDocuments } from '#/store/slices/personalDocuments.ts'
import { useAppDispatch } from '#/store/store.ts'

const types = [UserDocumentType.onboarding]

/** The papers that the user has signed in the onboarding. */
export default function OnboardingDocuments() {
  const { t } = useTranslation(['documents', 'onboardingGeneral'])
  const backPath = useBackPath('/home')
  const titleOf = usePaperTitle()
  const open = useOpenDocument()
  const [act] = useAction()
  const documents = useUserDocuments(types)
  const [search, setSearch] = useState('')

  const isFound = ({ name }: UserDocument) =>
    !search.trim() || [name, titleOf(name)].some((text) => text.toLowerCase().includes(search.toLowerCase()))

  const label = t('onboardingGeneral:documents.searchDocuments')
  return (
    <PageLayout
      className="feature feature-documents"
      footer
      header={{
        headerId: 'documents',
        screenName: 'documents',
        headerBackground: 'image',
        level: 'L2',
        backBtn: true,
        backPath,
      }}
    >
      <Column>
        <Box sx={searchBar}>
          <FormField
            inputType="text"
            variant="outlined"
            label={label}
            name={label}
            value={search}
            onChange={(event) => setSearch((event as React.ChangeEvent<HTMLInputElement>).target.value)}
          />
        </Box>
        <Loaded
          from={documents}
          placeholder={<StatusCardSkeleton />}
          empty={
            <EmptyList
              isPart
              title={t('onboardingGeneral:noDocumentsYet')}
              Icon={<LottieAnimation document="documents" width={63} height={63} shouldAutoPlay />}
            />
          }
        >
          {(found) => (
            <div>
              {found.filter(isFound).map((document) => (
                <RecordCard
                  key={document.id}
                  title={titleOf(document.name)}
                  left={addedLine(t, document.createdAt)}
                  onClick={() => act(() => open(document))}
                >
                  <AppTypography variant="body2">{t(`document-type.${document.type}`)}</AppTypography>
                  <AppTypography variant="caption" component="p" sx={{ overflowWrap: 'anywhere' }}>
                    {document.name}
                  </AppTypography>
                </RecordCard>
              ))}
            </div>
          )}
        </Loaded>
      </Column>
    </PageLayout>
  )
}

/** Stays in view above the list. */
const searchBar = {
  position: 'sticky',
  top: { xs: 0, md: headerHeight.static },
  zIndex: 1,
  padding: '0.75rem 0',
  backgroundColor: '#fff',
}

const useOpenDocument = () => {
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const isShown = useIsShown()
  return async ({ tenantId, userId, id }: UserDocument) => {
    const document = await apiService.fetchDocumentWithUrls(tenantId, userId, id)
    if (!isShown.current) return
    dispatch(personalDocuments.actions.setUserDocumentToEdit(document))
    PendingDocuments.clearDocuments()
    await navigate('/onboarding/documents/details', { state: { backPath: pathname } })
  }
}
