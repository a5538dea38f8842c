/*
 * Shows a delete button that opens a confirmation, and runs the caller's `remove` only after a
 * yes. One boolean holds whether the dialog is open: the button sets it, while no and closing
 * clear it. The yes handler leaves it alone and hands the dialog a promise that covers both the
 * removal and the spoken message.
 */
import Delete from '@mui/icons-material/DeleteOutlined'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { actionName } from '#/components/text/actionName.ts'
import type { RecordName } from '#/features/profile/career/paths.ts'
import { announce } from '#/phone/screenReader.ts'

export interface DeleteIds {
  button?: string
  message?: string
  yes?: string
  no?: string
}

interface DeleteRecordButtonProps {
  name: RecordName
  ids?: DeleteIds
  /**
   * Must reject when the deletion fails: the screen reader message is chained to its success, so a
   * swallowed error would announce a removal that never happened.
   */
  remove: () => Promise<unknown>
}

/** Asks before it deletes; after a failure the question stays. */
export function DeleteRecordButton({ name, ids = {}, remove }: DeleteRecordButtonProps) {
  const { t } = useTranslation([name, 'common'])
  // Used twice, in the button's accessible label and in the announcement.
  const record = t(`common:header.${name}`)
  const [isAsking, setAsking] = useState(false)
  return (
    <>
      <Button
        id={ids.button}
        className={`feature-edit-${name}__delete-button`}
        variant="text"
        fullWidth={false}
        aria-label={actionName(t('common:delete'), record)}
        endIcon={<Delete />}
        onClick={() => setAsking(true)}
        sx={{ flexShrink: 0, padding: 0 }}
      >
        {t('common:delete')}
      </Button>
      <ConfirmDialog
        id={ids.message}
        open={isAsking}
        title={t('deleteItem')}
        yesButtonText={t('common:yes')}
        noButtonText={t('common:no')}
        yesButtonProps={{ id: ids.yes, color: 'error', sx: { backgroundColor: 'error.dark' } }}
        noButtonProps={{ id: ids.no, sx: { color: 'error.dark' } }}
        onYesClick={() => remove().then(() => announce(t('common:removed', { name: record })))}
        onNoClick={() => setAsking(false)}
        onClose={() => setAsking(false)}
      />
    </>
  )
}
