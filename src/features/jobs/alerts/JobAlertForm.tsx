/*
 * Serves both adding and editing, told apart by formType, on top of a shared form page. The alert
 * to edit is looked up in the user's loaded list by the id in the navigation state, so the form
 * keeps no copy of its own. The search criteria aren't a visible field: they travel as a picked
 * form value, fall back to the alert's own, and are written into the saved record as JSON. Saving
 * then either updates or adds, depending on whether an alert was found.
 */
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation } from 'react-router'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useFormValues } from '#/components/forms/visitForm.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { closableHeader } from '#/components/page/headers.ts'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { addJobAlert, updateJobAlert, useJobAlerts } from '#/data/jobAlerts.ts'
import { type AlertState, criteriaOf } from '#/features/jobs/alerts/alertCriteria.ts'
import { type AlertValues, fieldsOf } from '#/features/jobs/alerts/alertFields.ts'
import { EditedAlert } from '#/features/jobs/alerts/EditedAlert.tsx'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { defaultJobAlertCriteria } from '#/lib/enumerations.ts'
import type { JobAlert } from '#/lib/records/job.ts'
import { store } from '#/store/store.ts'

interface JobAlertFormProps {
  formType: 'addJobAlert' | 'editJobAlert'
}

/**
 * Translates a stored alert into the form's field names. The criteria are left out, since the
 * component reads them from the alert itself when the form holds none.
 */
const valuesOf = ({ name, frequencyId, alertTypeId }: JobAlert): AlertValues => ({
  jobAlertName: name,
  frequency: frequencyId,
  alertType: alertTypeId,
})

/**
 * Names an alert, and says how often and where the user hears of new jobs. A new one looks for what the user has just
 * searched; one that is there keeps its own search.
 */
export function JobAlertForm({ formType }: JobAlertFormProps) {
  const { t } = useTranslation('job-alert')
  const goBack = useGoBack('/job-alerts')
  const asUser = useAsUser()
  const { showJobAlerts } = useJobSearchConfig()
  // The state is null when the page is opened by its address alone; both values are then
  // undefined.
  const { alertId, criteria: handed } = (useLocation().state ?? {}) as AlertState
  // The data is split off so that the form can be given the frequencies as its data, together with
  // the rest of this same read.
  const { data, ...read } = useJobAlerts()
  const { jobAlerts = [], frequencies, alertTypes } = data ?? {}
  const isNew = formType === 'addJobAlert'
  // Criteria handed over by navigation win. Only a new alert falls back to the newest search; an
  // existing one would otherwise have its own search replaced by it. getState takes the value at
  // render and doesn't subscribe to later changes.
  const picked = handed ?? (isNew ? store.getState().job.newestSearch : undefined)
  // Also undefined while the list is still loading, which is why the redirect below asks for data
  // first.
  const edited = isNew ? undefined : jobAlerts.find(({ id }) => id === alertId)
  const { criteria: chosen } = useFormValues<AlertValues>()
  // The form's value comes first, then the alert's stored search, then the default. An alert whose
  // filterMetadata yields nothing therefore ends up with the default criteria.
  const criteria = chosen ?? (edited && criteriaOf(edited)) ?? defaultJobAlertCriteria

  // Both redirects have to stay below the hooks, which must run in the same order on each render.
  if (!showJobAlerts) return <Navigate to="/" replace />
  // It has been deleted, or a link names none.
  if (!isNew && data && !edited) return <Navigate to="/job-alerts" replace />

  // The criteria come from the render, not from the submitted values, so that the fallbacks above
  // apply to what is saved.
  const save = async ({ jobAlertName, frequency, alertType }: AlertValues) => {
    await asUser((tenantId, userId) => {
      const alert = {
        name: jobAlertName,
        frequencyId: frequency,
        alertTypeId: alertType,
        filterMetadata: JSON.stringify(criteria),
      }
      return edited
        ? updateJobAlert(tenantId, userId, { ...alert, id: edited.id })
        : addJobAlert(tenantId, userId, alert)
    })
  }

  return (
    <FormPage<AlertValues>
      className="feature feature-edit-skill"
      header={closableHeader(formType, { closeClickHandler: () => void goBack() })}
      recordKey={edited && `alert ${edited.id}`}
      from={{ ...read, data: frequencies }}
      above={
        <>
          <ShadedBox text={t('pageMessage')} />
          {edited && <EditedAlert alert={edited} criteria={criteria} />}
        </>
      }
      isMarked
      fields={fieldsOf(t, { frequencies, alertTypes })}
      initialValues={edited && valuesOf(edited)}
      picked={picked && { criteria: picked }}
      save={save}
      result={({ jobAlertName }) => ({
        title: t('successPage.titleMsg'),
        successText: t('successPage.alertSet'),
        errorText: t('successPage.errorMsg'),
        subtitle: jobAlertName,
        minTimeout: 3000,
        next: { path: '/job-alerts' },
      })}
      submitButton={{ buttonText: t(formType) }}
    />
  )
}
