/*
 * Draws one signed paper as a card and opens its files on a tap. The tap fetches the document with
 * its file addresses, puts it into the store and then goes to the details page, which reads it
 * from there.
 */
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { addedLine } from '#/components/documents/addedLine.ts'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { noteTap } from '#/lib/lastTap.ts'
import type { UserDocument } from '#/lib/records/user.ts'
import { usePaperTitle } from '#/onboarding/documents/usePaperTitle.ts'
import { personalDocuments } from '#/store/slices/personalDocuments.ts'
import { useAppDispatch } from '#/store/store.ts'

/** A signed paper in the list; a tap opens its files. */
export function PaperCard({ paper }: { paper: UserDocument }) {
  const { t } = useTranslation('documents')
  const titleOf = usePaperTitle()
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const { pathname } = useLocation()

  const { id, tenantId, userId, name, type, createdAt } = paper
  const open = async () => {
    // Noted before the request and asked after it, because the answer may arrive when the user has
    // already moved on to something else.
    const mayLeadOn = noteTap()
    // The client reports a failure.
    const document = await apiService.fetchDocumentWithUrls(tenantId, userId, id).catch(() => undefined)
    // A failed request arrives here as undefined, and the user stays on the list.
    if (!document || !mayLeadOn()) return
    // Has to come before the navigation: the details page takes the paper from the store on its
    // first render and turns back if there is none.
    dispatch(personalDocuments.actions.setUserDocumentToEdit(document))
    await navigate('/onboarding/documents/details', { state: { backPath: pathname } })
  }
  return (
    <RecordCard title={titleOf(name)} left={addedLine(t, createdAt)} onClick={() => void open()}>
      <AppTypography variant="body2">{t(`document-type.${type}`)}</AppTypography>
      <AppTypography variant="caption" component="p" sx={{ overflowWrap: 'anywhere' }}>
        {name}
      </AppTypography>
    </RecordCard>
  )
}
