/*
 * Offers two ways on from a stored alert: a row that opens the search filter, with the alert's id
 * and criteria as navigation state, and a button that deletes it. Nothing here navigates after a
 * deletion. JobAlertForm does that, once the list it reads has arrived without the alert's id.
 */
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { actionName } from '#/components/text/actionName.ts'
import { deleteJobAlert } from '#/data/jobAlerts.ts'
import type { JobAlert, JobSearchCriteria } from '#/lib/records/job.ts'
import { askUser } from '#/phone/askUser.ts'
import { announce } from '#/phone/screenReader.ts'

/** What can be done with an alert that is there already: look at its search, or delete it, which closes its form. */
export function EditedAlert({ alert, criteria }: { alert: JobAlert; criteria: JobSearchCriteria }) {
  const { t } = useTranslation(['job-alert', 'common'])
  const navigate = useNavigate()
  const asUser = useAsUser()

  const remove = async () => {
    // A refusal ends here, before a request is made.
    if (!askUser(t('deleteConfirmMessage'))) return
    // Awaited, so that the removal is announced only after the promise has resolved. A rejection
    // skips the announcement and goes to the button, which gets this function's promise from
    // onClick.
    await asUser((tenantId, userId) => deleteJobAlert(tenantId, userId, alert.id))
    announce(t('common:removed', { name: alert.name }))
  }

  return (
    <div>
      <NavigationListRow
        subTitleVariant="body2"
        subtitle={t('viewFilterTitle')}
        rightIcon={<BrandArrow />}
        padding="0.5rem 0"
        minHeight="3.5rem"
        onClickHandler={() => void navigate('/search/results/filter', { state: { alertId: alert.id, criteria } })}
      />
      <ActionButton
        variant="text"
        size="medium"
        color="error"
        fullWidth={false}
        className="delete-button"
        aria-label={actionName(t('common:delete'), alert.name)}
        endIcon={<DeleteOutlined />}
        onClick={remove}
      >
        {t('common:delete')}
      </ActionButton>
    </div>
  )
}
