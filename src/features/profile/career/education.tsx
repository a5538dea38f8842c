/*
 * Provides the list, add and edit screens for education by filling in the shared list and form
 * pages. The list orders the records and marks the incomplete ones with an error text and icon.
 * Adding and editing use the same form hook, and `toEducation` turns the form's values into the
 * record's fields before they are sent with the tenant and user ids.
 */
import ErrorOutline from '@mui/icons-material/ErrorOutlineOutlined'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { educations } from '#/data/career.ts'
import { educationFields, isComplete } from '#/features/profile/career/isComplete.ts'
import { orderEducations } from '#/features/profile/career/order.ts'
import { RecordList } from '#/features/profile/career/RecordList.tsx'
import { RecordPage } from '#/features/profile/career/RecordPage.tsx'
import { toEducation, useEducationForm } from '#/features/profile/career/useEducationForm.ts'
import { returnToProfile } from '#/features/profile/openProfileEdit.ts'

export function EducationListScreen() {
  const { t } = useTranslation(['education', 'common', 'validation'])
  const navigate = useNavigate()
  // The data is split off so that the rest of the read's state passes through unchanged. While
  // there is no data, it stays undefined and isn't sorted.
  const { data, ...read } = educations.useAll()
  return (
    <RecordList
      name="education"
      records={{ ...read, data: data && orderEducations(data) }}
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

/**
 * Its title and success text replace those of the form page, whose error text stays in force
 * because it is set after them.
 */
export function AddEducationScreen() {
  const { t } = useTranslation('documents')
  const asUser = useAsUser()
  return (
    <RecordPage
      {...useEducationForm()}
      name="education"
      screenName="addEducation"
      save={(form) => asUser((tenantId, userId) => educations.create({ tenantId, userId, ...toEducation(form) }))}
      texts={{ title: t('uploading'), successText: t('documentUploaded') }}
    />
  )
}

export function EditEducationScreen() {
  const { id = '' } = useParams()
  const asUser = useAsUser()
  // Serves three purposes: its data fills the form, the whole read drives the page's loading and
  // leaving, and the former dates go back into `toEducation` on saving.
  const education = educations.useOne(id)
  return (
    <RecordPage
      {...useEducationForm(education.data)}
      name="education"
      screenName="editEducation"
      record={education}
      save={(form) =>
        asUser((tenantId, userId) => educations.update({ id, tenantId, userId, ...toEducation(form, education.data) }))
      }
      remove={() => asUser((tenantId, userId) => educations.remove({ id, tenantId, userId }))}
    />
  )
}
