/*
 * Shows the files of one signed paper, each with a download button, and can have the paper sent by
 * e-mail. The paper isn't fetched here: it is read from the store, where it has to be put before
 * this page is opened. Without it the page leads back to the list.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { addedLine } from '#/components/documents/addedLine.ts'
import { DocumentDownloadButton } from '#/components/documents/DocumentDownloadButton.tsx'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { usePaperTitle } from '#/onboarding/documents/usePaperTitle.ts'
import { useAppSelector } from '#/store/store.ts'
import { showSuccessToast } from '#/store/toasts.ts'

const list = '/onboarding/documents'

/** The files of a signed paper, to read or to be sent by e-mail. */
export default function OnboardingDocumentDetails() {
  const { t } = useTranslation(['onboardingGeneral', 'documents'])
  const titleOf = usePaperTitle()
  const asUser = useAsUser()
  const chosen = useAppSelector((state) => state.personalDocuments.userDocumentToEdit)
  // Keeps the paper of the first render, so a later change of the choice in the store neither
  // swaps the page's content nor sends the user away.
  const [document] = useState(chosen)
  // Has to stay below the hooks, which must run in the same order on each render. With replace,
  // going back doesn't land on this page again.
  if (!document) return <Navigate to={list} replace />

  const { type, urls } = document
  // Undefined if the paper has no files; send then does nothing.
  const [first] = urls
  // Sends by the id of the first file only, even if several are listed. The message of success
  // waits for the request, so a failed one never shows it.
  const send = async () => {
    if (!first) return
    await asUser((tenantId, userId) => apiService.sendOnboardingPdfToMail(tenantId, userId, first.id))
    showSuccessToast({ title: 'Success', message: t('documents.successMessage') })
  }
  return (
    <PageLayout
      className="feature feature-add-new-document"
      header={imageHeader('add-new-document', { screenName: type, back: list })}
    >
      <Column>
        <div>
          {urls.map((url) => (
            <NavigationListRow
              key={url.id}
              subtitle={titleOf(url.filename)}
              text={url.filename}
              padding="0.5rem 0"
              fileButton={<DocumentDownloadButton documentUrl={url} />}
            >
              <AppTypography component="span" variant="caption">
                {addedLine(t, url.createdAt, 'MMM YYYY')}
              </AppTypography>
            </NavigationListRow>
          ))}
        </div>
        <ActionButton onClick={send}>{t('documents.buttonText')}</ActionButton>
      </Column>
    </PageLayout>
  )
}
