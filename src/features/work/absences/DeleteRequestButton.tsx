/*
 * Asks for confirmation before it takes back an absence request. The button opens the dialog,
 * cancelling and closing share one handler, and a yes runs the removal. Leaving the page is not
 * done here: AbsenceForm goes to the list once its hook reports the request as gone.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { actionName } from '#/components/text/actionName.ts'
import { takeBackAbsence } from '#/data/absences.ts'
import { announce } from '#/phone/screenReader.ts'
import { forgetPage } from '#/store/pageHistory.ts'

/** Takes back an absence request. */
export function DeleteRequestButton({ id }: { id: string }) {
  const { t } = useTranslation(['event-requests', 'common'])
  const asUser = useAsUser()
  const [isAsking, setAsking] = useState(false)

  // The order matters: if the backend call fails, the rejection skips the next two steps, so
  // nothing is announced as removed and the page stays in the history.
  const remove = async () => {
    await asUser((tenantId, userId) => takeBackAbsence(tenantId, userId, id))
    announce(t('common:removed', { name: t('eventRequest') }))
    forgetPage(`/event-requests/${id}`)
  }
  const close = () => setAsking(false)
  return (
    <>
      <Button
        className="delete-button"
        color="error"
        size="large"
        aria-label={actionName(t('common:delete'), t('eventRequest'))}
        onClick={() => setAsking(true)}
      >
        {t('common:delete')}
      </Button>
      <ConfirmDialog
        open={isAsking}
        title={t('deleteRequest')}
        content={t('deleteRequestConfirmation')}
        yesButtonText={t('common:delete')}
        noButtonText={t('common:cancel')}
        onYesClick={remove}
        onNoClick={close}
        onClose={close}
      />
    </>
  )
}
