/*
 * Provides the list, add and edit screens for work experience on top of the shared list and form
 * pages. The tenant's configuration decides how many records are shown, when no more can be added
 * and which fields make one complete. Both forms save through `tracked`, which reports the outcome
 * to analytics and passes a failure on to the page.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, ProfileAnalyticsAction, trackEvent } from '#/api/reports/analytics.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { workExperiences } from '#/data/career.ts'
import { isComplete } from '#/features/profile/career/isComplete.ts'
import { keepNewest, orderWorkExperiences } from '#/features/profile/career/order.ts'
import { RecordList } from '#/features/profile/career/RecordList.tsx'
import { RecordPage } from '#/features/profile/career/RecordPage.tsx'
import { useWorkExperienceConfig, useWorkExperienceForm } from '#/features/profile/career/useWorkExperienceForm.ts'
import { openProfileEdit } from '#/features/profile/openProfileEdit.ts'

const ids = PageLocators.workExperienceLocators

/** Reports how saving a form has ended. */
const tracked = async (saving: Promise<unknown>, label: string) => {
  // The success event waits for the save to finish, so it is never sent for a save that was
  // rejected.
  try {
    await saving
    trackEvent(AnalyticsCategory.forms, AnalyticsAction.validationOk, label)
  } catch (error) {
    trackEvent(AnalyticsCategory.forms, AnalyticsAction.validationKo, label)
    // Thrown again so that the form page sees the failure; swallowing it here would make a failed
    // save look successful.
    throw error
  }
}

export function WorkExperienceListScreen() {
  const { t } = useTranslation(['work-experience', 'common', 'validation'])
  const navigate = useNavigate()
  const config = useWorkExperienceConfig()
  // Without a configured number the limit is Infinity: nothing is cut off and no list length ever
  // equals it, so adding stays possible.
  const { requiredFields = [], addMaxWorkExperience: most = Infinity } = config
  const records = workExperiences.useAll()
  // Enforcing the limit changes the order as well as the number. With a limit of 3 and five
  // records, the newest three appear, the oldest of them first, and the add button is disabled
  // since 3 equals 3. Without enforcement all appear, the latest change first.
  const shown =
    records.data &&
    (config.enforceMaxWorkExperience ? keepNewest(records.data, most) : orderWorkExperiences(records.data))
  return (
    <RecordList
      name="work-experience"
      records={{ ...records, data: shown }}
      addText={t('addWorkExperience')}
      isFull={config.enforceMaxWorkExperience && shown?.length === most}
      describe={(record) => ({
        id: ids.aAddedWorkExperience,
        text: record.jobTitle,
        ...(isComplete(record, requiredFields)
          ? { subtitle: record.company }
          : { subtitle: t('validation:special.missingMandatoryInformation'), textColor: 'error.dark' }),
      })}
      leave={(backPath) => openProfileEdit(backPath, navigate)}
      ids={{ add: ids.aAddWorkExperienceButton, done: ids.aDoneButton }}
    />
  )
}

export function AddWorkExperienceScreen() {
  // Spread after the form's values on creation, so it wins over a field of the same name. Changing
  // a record doesn't send it.
  const { to } = useWorkExperienceConfig()
  const asUser = useAsUser()
  return (
    <RecordPage
      {...useWorkExperienceForm(null, true)}
      name="work-experience"
      screenName="addWorkExperience"
      hasBackButton
      save={(form) =>
        tracked(
          asUser((tenantId, userId) => workExperiences.create({ tenantId, userId, ...form, to })),
          ProfileAnalyticsAction.addWorkExperience,
        )
      }
    />
  )
}

export function EditWorkExperienceScreen() {
  const { id = '' } = useParams()
  const asUser = useAsUser()
  const record = workExperiences.useOne(id)
  // Shared by the events for saving and for deleting.
  const label = ProfileAnalyticsAction.editWorkExperience
  return (
    <RecordPage
      {...useWorkExperienceForm(record.data)}
      name="work-experience"
      screenName="editWorkExperience"
      record={record}
      save={(form) =>
        tracked(
          asUser((tenantId, userId) => workExperiences.update({ id, tenantId, userId, ...form })),
          label,
        )
      }
      remove={() => {
        // Sent before the removal is attempted, so it counts confirmed requests, whatever their
        // outcome.
        trackEvent(AnalyticsCategory.operation, AnalyticsAction.delete, label)
        return asUser((tenantId, userId) => workExperiences.remove({ id, tenantId, userId }))
      }}
      deleteIds={{ button: ids.aDeleteButton, message: ids.aDeleteMessage, yes: ids.aYesButton, no: ids.aNoButton }}
    />
  )
}
