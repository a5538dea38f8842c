/*
 * Shows the user's CV in the midst of an application and offers to upload, update or delete it.
 * The upload button hands over two ways out as navigation state: backPath, the application to the
 * job in the route, and cancelPath, this very screen. The row and the wording of the button depend
 * on whether the read has brought a CV. The done button returns to the application and replaces
 * this screen in the history.
 */
import UploadFile from '@mui/icons-material/UploadFileOutlined'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate, useParams } from 'react-router'
import { ProfileDocumentRow } from '#/components/documents/ProfileDocumentRow.tsx'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { joinReads } from '#/components/hooks/useOwnRead.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useUserDocument } from '#/data/documents.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'

/** The CV on the way to an application: to replace, to delete, or to upload first. */
export function UpdateCvScreen() {
  const { t } = useTranslation(['documents', 'common'])
  const { jobId = '' } = useParams()
  const { pathname, state } = useLocation()
  // A screen opened without navigation state has null here, which the empty object covers; the
  // done button then waits for a deletion.
  const { showDoneButton } = (state ?? {}) as { showDoneButton?: boolean }
  const navigate = useNavigate()
  const cv = useUserDocument(UserDocumentType.cv)
  // A deletion leaves the user on this screen, so it has to bring up the done button even where
  // the navigation state did not ask for it.
  const [hasDeleted, setDeleted] = useState(false)
  const backPath = `/application/apply-for-job/${jobId}`
  return (
    <PageLayout
      className="feature feature-documents"
      header={plainHeader('cv', { customScreenName: t('common:header.resume'), backPath })}
    >
      <Column>
        <Loaded from={joinReads(cv)}>
          {() => (
            <>
              <SourceButton
                id={PageLocators.resumeFromJobPageLocator.aUploadResumeButton}
                endIcon={<UploadFile />}
                onClick={() => void navigate('/application/add-a-cv', { state: { backPath, cancelPath: pathname } })}
              >
                {t(cv.data ? 'cv.updateCv' : 'cv.uploadCv')}
              </SourceButton>
              {cv.data && <ProfileDocumentRow document={cv.data} onDeleted={() => setDeleted(true)} />}
              {(showDoneButton || hasDeleted) && (
                <Button variant="contained" size="large" onClick={() => void navigate(backPath, { replace: true })}>
                  {t('common:done')}
                </Button>
              )}
            </>
          )}
        </Loaded>
      </Column>
    </PageLayout>
  )
}
