/*
 * Shows the user's CV and cover letter with a button to upload or update each, and a row for each
 * stored document. What was found decides the button texts: one document of a type is enough to
 * turn upload into update. Uploading happens on another page, which gets this page's path to come
 * back to, while leaving goes to the profile's editing.
 */
import UploadFile from '@mui/icons-material/UploadFileOutlined'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { ProfileDocumentRow } from '#/components/documents/ProfileDocumentRow.tsx'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useUserDocuments } from '#/data/documents.ts'
import { openProfileEdit } from '#/features/profile/openProfileEdit.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import { FeatureName, type UploadDocumentConfig } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

const { cv, coverLetter } = UserDocumentType

/** The user's CV and cover letter: to replace, to delete, or to upload first. */
export function CvAndCoverLetterScreen() {
  const { t } = useTranslation(['documents', 'common'])
  const { pathname, state } = useLocation()
  // The state is null when the page was opened without one, hence the empty object.
  const { showDoneButton } = (state ?? {}) as { showDoneButton?: boolean }
  const backPath = useBackPath('/profile')
  const navigate = useNavigate()
  // A type listed here loses its upload button for the cover letter only. When nothing is
  // configured the button is shown, and stored cover letters are listed either way.
  const { unsupportedTypes } = useFeatureConfig<UploadDocumentConfig>(FeatureName.UploadDocument)
  // An empty list still counts as content below, because `isEmpty` answers false. Otherwise a user
  // without documents might not get the buttons for a first upload.
  const documents = useUserDocuments([cv, coverLetter])
  // Set by the first deletion and not reset while the screen stays mounted. It brings up the done
  // button even if the page was opened without `showDoneButton`.
  const [hasDeleted, setDeleted] = useState(false)

  const leave = () => void openProfileEdit(backPath, navigate)
  // The type ends the address, and `backPath` is this very page, so the upload returns here and
  // not to where this page was opened.
  const upload = (type: string, initPage?: string) =>
    navigate(`/profile/upload-document/${type}`, { state: { backPath: pathname, initPage } })
  // Differs from the cover letter's upload in two ways: it reports an event first, and it passes
  // this page's own way back along as `initPage`, which stays undefined for a cover letter.
  const uploadCv = () => {
    trackEvent(AnalyticsCategory.navigation, AnalyticsAction.uploadCv)
    void upload(cv, backPath)
  }

  return (
    <PageLayout
      className="feature feature-documents"
      header={plainHeader('cv-cover-letter', { screenName: 'resume', backClickHandler: leave })}
    >
      <Loaded from={documents} isEmpty={() => false}>
        {(found) => (
          <Column>
            <SourceButton
              id={PageLocators.resumePageLocators.aUploadCVButton}
              endIcon={<UploadFile />}
              onClick={uploadCv}
            >
              {t(found.some(({ type }) => type === cv) ? 'cv.updateCv' : 'cv.uploadCv')}
            </SourceButton>
            {!unsupportedTypes?.includes(coverLetter) && (
              <SourceButton endIcon={<UploadFile />} onClick={() => void upload(coverLetter)}>
                {t(
                  found.some(({ type }) => type === coverLetter)
                    ? 'cover-letter.updateCoverLetter'
                    : 'cover-letter.uploadCoverLetter',
                )}
              </SourceButton>
            )}
            <div>
              {found.map((document) => (
                <ProfileDocumentRow key={document.id} document={document} onDeleted={() => setDeleted(true)} />
              ))}
            </div>
            {(showDoneButton || hasDeleted) && (
              <Button variant="contained" size="large" onClick={leave}>
                {t('common:done')}
              </Button>
            )}
          </Column>
        )}
      </Loaded>
    </PageLayout>
  )
}
