import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { criteriaOf } from '#/features/jobs/alerts/alertCriteria.ts'
import { type AlertValues, fieldsOf } from '#/features/jobs/alerts/alertFields.ts'
import { EditedAlert } from '#/features/jobs/alerts/EditedAlert.tsx'
import { loadJobAlerts } from '#/features/jobs/alerts/loadJobAlerts.ts'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { defaultJobAlertCriteria } from '#/lib/enumerations.ts'
import { deepCopy } from '#/lib/objects.ts'
import type { JobAlert } from '#/lib/records/job.ts'
import { jobAlerts } from '#/store/slices/jobAlerts.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const updateOf = (dataAction: 'noop' | 'setAddJobAlert') =>
  storeUpdate(jobAlerts.actions, 'updateJobAlerts', dataAction)

/** The alert chosen in the list, else the one created last. */
const findEdited = () => {
  const { editJobAlert, addJobAlert } = store.getState().jobAlerts
  return [editJobAlert, addJobAlert].find((alert): alert is JobAlert => alert?.id !== undefined)
}

interface JobAlertFormProps {
  formType: 'addJobAlert' | 'editJobAlert'
}

/** Names an alert, and says how often and where the user hears of new jobs. What it looks for is the present search. */
export function JobAlertForm({ formType }: JobAlertFormProps) {
  const { t } = useTranslation('job-alert')
  const goBack = useGoBack('/job-alerts')
  const asUser = useAsUser()
  const { showJobAlerts } = useJobSearchConfig()
  const { allJobAlerts, getAllJobAlerts: status } = useAppSelector((state) => state.jobAlerts)
  const [edited] = useState(() => (formType === 'editJobAlert' ? findEdited() : undefined))
  const [criteria] = useState(() =>
    deepCopy(store.getState().job.currentSearch ?? (edited && criteriaOf(edited)) ?? defaultJobAlertCriteria),
  )
  const { frequencies, alertTypes } = allJobAlerts
  const reload = useUserLoad(async (tenantId, userId) => {
    if (!frequencies) await loadJobAlerts(tenantId, userId)
  })

  if (!showJobAlerts) return <Navigate to="/" replace />
  if (formType === 'editJobAlert' && !edited) return <Navigate to="/job-alerts" replace />

  const save = ({ jobAlertName, frequency, alertType }: AlertValues) =>
    asUser(async (tenantId, userId) => {
      const alert = {
        name: jobAlertName,
        frequencyId: frequency,
        alertTypeId: alertType,
        filterMetadata: JSON.stringify(criteria),
      }
      await (edited
        ? apiService.updateJobAlert(tenantId, userId, { ...alert, id: edited.id }, updateOf('noop'))
        : apiService.addJobAlert(tenantId, userId, alert, updateOf('setAddJobAlert')))
    })

  return (
    <FormPage<AlertValues>
      className="feature feature-edit-skill"
      header={{
        headerId: formType,
        screenName: formType,
        headerBackground: 'secondary',
        closeBtn: true,
        closeClickHandler: () => void goBack(),
      }}
      from={{ data: frequencies, status, reload }}
      above={
        <>
          <ShadedBox text={t('pageMessage')} />
          {edited && <EditedAlert alert={edited} criteria={criteria} />}
        </>
      }
      isMarked
      fields={fieldsOf(t, { frequencies, alertTypes })}
      initialValues={
        edited && { jobAlertName: edited.name, frequency: edited.frequencyId, alertType: edited.alertTypeId }
      }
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
