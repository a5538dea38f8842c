import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate, useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { loadJobAlerts } from '#/features/jobs/alerts/loadJobAlerts.ts'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { defaultJobAlertCriteria } from '#/lib/enumerations.ts'
import { deepCopy } from '#/lib/objects.ts'
import type { JobAlert, JobAlertList, JobSearchCriteria } from '#/lib/records/job.ts'
import { askUser } from '#/phone/askUser.ts'
import { jobAlerts } from '#/store/slices/jobAlerts.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppDispatch, useAppSelector } from '#/store/store.ts'

interface AlertValues {
  jobAlertName: string
  frequency: string
  alertType: string
}

const updateOf = (dataAction: 'noop' | 'setAddJobAlert') =>
  storeUpdate(jobAlerts.actions, 'updateJobAlerts', dataAction)

/** The alert chosen in the list, else the one created last. */
const findEdited = () => {
  const { editJobAlert, addJobAlert } = store.getState().jobAlerts
  return [editJobAlert, addJobAlert].find((alert): alert is JobAlert => alert?.id !== undefined)
}

const criteriaOf = ({ filterMetadata }: Partial<JobAlert>) => {
  try {
    return JSON.parse(filterMetadata ?? '') as JobSearchCriteria
  } catch {
    return undefined
  }
}

type Translate = (key: string) => string

const select = (
  t: Translate,
  name: keyof AlertValues,
  [label, message]: [string, string],
  answers: Record<string, string>[] = [],
): FormFieldDescription => {
  const options = answers.flatMap((answer) => Object.entries(answer)).map(([value, key]) => ({ value, label: t(key) }))
  return {
    name,
    label: t(label),
    isRequired: true,
    isSelect: true,
    selectOptions: options,
    validationType: 'string',
    validations: [
      { type: 'required', params: [t(message)] },
      { type: 'oneOf', params: [options.map(({ value }) => value), t(message)] },
    ],
  }
}

const fieldsOf = (t: Translate, { frequencies, alertTypes }: JobAlertList): FormFieldDescription[] => [
  {
    name: 'jobAlertName',
    label: t('jobName'),
    isRequired: true,
    validationType: 'string',
    validations: [{ type: 'required', params: [t('validations.alertName')] }],
  },
  select(t, 'frequency', ['frequencyLabel', 'validations.alertFrequency'], frequencies),
  select(t, 'alertType', ['alertTypeLabel', 'validations.alertType'], alertTypes),
]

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

/** What can be done with an alert that is there already: look at its search, or delete it. */
function EditedAlert({ alert, criteria }: { alert: JobAlert; criteria: JobSearchCriteria }) {
  const { t } = useTranslation(['job-alert', 'common'])
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const goBack = useGoBack('/job-alerts')
  const isShown = useIsShown()
  const asUser = useAsUser()

  const remove = async () => {
    if (!askUser(t('deleteConfirmMessage'))) return
    await asUser((tenantId, userId) => apiService.deleteJobAlert(tenantId, userId, alert.id))
    dispatch(jobAlerts.actions.setEditJobAlert({}))
    if (isShown.current) await goBack()
  }

  return (
    <div>
      <NavigationListRow
        subTitleVariant="body2"
        subtitle={t('viewFilterTitle')}
        padding="0.5rem 0"
        minHeight="3.5rem"
        onClickHandler={() => void navigate('/search/results/filter', { state: { criteria } })}
      />
      <ActionButton
        variant="text"
        size="medium"
        color="error"
        fullWidth={false}
        className="delete-button"
        endIcon={<DeleteOutlined />}
        onClick={remove}
      >
        {t('common:delete')}
      </ActionButton>
    </div>
  )
}
