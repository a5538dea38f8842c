import ErrorOutline from '@mui/icons-material/ErrorOutlineOutlined'
import dayjs, { type Dayjs } from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import type { FormFieldDescription, FormRecord } from '#/components/forms/fieldDescription.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { educationFields, isComplete } from '#/features/profile/career/isComplete.ts'
import { orderEducations } from '#/features/profile/career/order.ts'
import { RecordList } from '#/features/profile/career/RecordList.tsx'
import { RecordPage } from '#/features/profile/career/RecordPage.tsx'
import { returnToProfile } from '#/features/profile/openProfileEdit.ts'
import { readDay, writeDay } from '#/i18n/dates.ts'
import { getPageVariantClass } from '#/lib/componentsVersion.ts'
import type { EducationRecord } from '#/lib/records/career.ts'

interface EducationForm {
  qualificationName: string
  qualificationType: string
  startDate: Dayjs | null
  endDate: Dayjs | null
}

const ids = PageLocators.addEducationLocators
const required = { type: 'required' }

const useEducationForm = (record?: EducationRecord | null) => {
  const { t } = useTranslation('education')
  const [version] = useComponentsVersion(1)
  const initialValues: EducationForm = {
    qualificationName: record?.qualificationName ?? '',
    qualificationType: record?.qualificationType ?? '',
    startDate: readDay(record?.startDate),
    endDate: readDay(record?.endDate),
  }
  const [{ startDate, endDate } = initialValues, setValues] = useState<EducationForm>()
  const today = dayjs().format('YYYY-MM-DD')

  const common = { isRequired: true, className: 'feature-education__field-input' }
  const text = { ...common, validationType: 'string', validations: [required, { type: 'max', params: [255] }] }
  const date = (limits: FormFieldDescription['datePickerOptions']) => ({
    ...common,
    className: `${common.className} ${getPageVariantClass(version)}`.trim(),
    inputType: 'date',
    datePickerOptions: { format: 'MMM DD, YYYY', ...limits },
    validationType: 'mixed',
    validations: [required],
  })
  const fields: FormFieldDescription[] = [
    { name: 'qualificationName', label: t('qualificationName'), id: ids.aQualificationName, ...text },
    { name: 'qualificationType', label: t('qualificationType'), id: ids.aQualificationType, ...text },
    {
      name: 'startDate',
      label: t('startDate'),
      id: ids.aStartDateCalendar,
      ...date({ maxDate: endDate?.format('YYYY-MM-DD') ?? today }),
    },
    {
      name: 'endDate',
      label: t('endDate'),
      id: ids.aEndDateCalendar,
      ...date({ minDate: startDate?.format('YYYY-MM-DD'), maxDate: today }),
    },
  ]
  const onStateUpdate = ({ values }: FormRecord<EducationForm>) => setValues(values)
  return { fields, initialValues, onStateUpdate, isDirty: false, buttonId: ids.aAddButton }
}

const toRecord = ({ startDate, endDate, ...texts }: EducationForm, former?: EducationRecord | null) => ({
  ...texts,
  startDate: startDate && writeDay(startDate, former?.startDate),
  endDate: endDate && writeDay(endDate, former?.endDate),
})

export function EducationListScreen() {
  const { t } = useTranslation(['education', 'common', 'validation'])
  const navigate = useNavigate()
  const educations = useOwnRead(async (tenantId, userId) =>
    orderEducations(await apiService.fetchEducations(tenantId, userId)),
  )
  return (
    <RecordList
      name="education"
      records={educations}
      addText={t('addEducation')}
      describe={(education) => ({
        subtitle: education.qualificationName,
        ...(isComplete(education, educationFields)
          ? { text: education.qualificationType }
          : {
              text: <span className="mandatory-info-error">{t('validation:special.missingMandatoryInformation')}</span>,
              textIcon: <ErrorOutline fontSize="small" />,
              textColor: 'error.dark',
            }),
      })}
      leave={(backPath) => returnToProfile(backPath, navigate)}
    />
  )
}

export function AddEducationScreen() {
  const { t } = useTranslation('documents')
  const asUser = useAsUser()
  return (
    <RecordPage
      {...useEducationForm()}
      name="education"
      screenName="addEducation"
      save={(form) => asUser((tenantId, userId) => apiService.createEducation({ tenantId, userId, ...toRecord(form) }))}
      texts={{ title: t('uploading'), successText: t('documentUploaded') }}
    />
  )
}

export function EditEducationScreen() {
  const { id = '' } = useParams()
  const asUser = useAsUser()
  const education = useOwnRead((tenantId, userId) => apiService.fetchEducation(tenantId, userId, id), id)
  return (
    <RecordPage
      {...useEducationForm(education.data)}
      name="education"
      screenName="editEducation"
      record={education}
      save={(form) =>
        asUser((tenantId, userId) =>
          apiService.updateEducation({ id, tenantId, userId, ...toRecord(form, education.data) }),
        )
      }
      remove={() => asUser((tenantId, userId) => apiService.deleteEducation({ id, tenantId, userId }))}
    />
  )
}
