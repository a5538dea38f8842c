/*
 * Builds a form of switches, one for each configured kind of message, plus a master switch that
 * moves them together. The stored preference fills the form, and kinds it lacks start as off.
 * Control runs in a circle: the master's callback writes into the switches, each change of the
 * form recomputes whether all are on, and that state draws the master. Saving sends the form's
 * values as the user.
 */
import Divider from '@mui/material/Divider'
import { useState } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import type { FieldState, FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'
import { mergeFieldOverrides, translateFieldDescriptions } from '#/components/forms/fields.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useLeaveOnFailure } from '#/components/hooks/useLeaveOnFailure.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { saveNotificationPreference, useNotificationPreference } from '#/data/notifications.ts'
import { useSavedTexts } from '#/features/account/preferences/useSavedTexts.ts'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { getSwitchLabels } from '#/lib/fields.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

/**
 * The field's name in the tenant's configuration. It is kept out of each count, or the master
 * would help decide its own position.
 */
const master = 'allNotifications'

/** What the backend adds to the kinds of messages, such as an id, is no switch. */
const switchesOf = (values: FormValues) =>
  Object.entries(values).filter(([name, value]) => name !== master && typeof value === 'boolean')

/** The master switch has no value of its own: it shows whether all are on, and moves them. */
const moveAll = (_event: unknown, { field, form }: FieldState) => {
  // With { id: 'x', jobs: true, news: false } and the master moved to on, jobs and news become
  // true; id is no boolean and stays as it is.
  for (const [name] of switchesOf(form.values)) form.setFieldValue(name, field.value)
  // Clears what the change itself wrote under the master's name, so the form keeps no second
  // answer that could contradict the switches.
  form.setFieldValue(master, undefined)
}

/** Which kinds of messages the user gets. */
export function NotificationSettingsScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  const { notificationPreferenceForm: { formFields = [] } = {} } = useFeatureConfig<{
    notificationPreferenceForm: { formFields?: FormFieldDescription[] }
  }>(FeatureName.NotificationPreference)
  // The master is left out here so that it gets no initial value of false, as the real kinds do.
  const kinds = formFields.filter(({ name }) => name !== master)
  const preference = useNotificationPreference()
  // Spreading undefined gives an empty object, so this also holds before the preference has
  // arrived.
  const known: FormValues = { ...preference.data }
  const asUser = useAsUser()
  const goBack = useGoBack('/account')
  const texts = useSavedTexts()
  // A copy of what the form's values say, refreshed by onStateUpdate. It lives here because the
  // master's field description needs it, outside the form.
  const [isAllOn, setAllOn] = useState(false)

  // When the preference can't be loaded, the user is taken back instead of facing switches that
  // all look off.
  useLeaveOnFailure(preference, goBack)

  // The explicit checked makes the master follow isAllOn and not its own form value, which moveAll
  // clears.
  const overrides = {
    [master]: { switchProps: { ...getSwitchLabels(t), checked: isAllOn }, onChangeCallback: moveAll },
  }
  // Filling missing kinds with false does more than draw them: switchesOf counts only booleans, so
  // an undefined kind would be skipped by the master. With jobs true and news missing, news starts
  // as false and the master shows off; unfilled, it would show on. With no switches at all, every
  // is true of the empty list and the master shows on.
  return (
    <FormPage
      className="feature feature-notifications"
      header={settingsHeader('notifications')}
      recordKey="notifications"
      from={preference}
      above={
        <>
          <AppTypography variant="h2">{t('notificationSettings.notificationPreferences')}</AppTypography>
          <AppTypography variant="body2">
            <Trans t={t} i18nKey="notificationSettings.notificationPreferencesText" components={{ 1: <br /> }} />
          </AppTypography>
          <Divider />
        </>
      }
      fields={translateFieldDescriptions(mergeFieldOverrides(formFields, overrides), t)}
      // A kind that the record lacks is off.
      initialValues={{ ...known, ...Object.fromEntries(kinds.map(({ name }) => [name, known[name] ?? false])) }}
      onStateUpdate={({ values }) => setAllOn(switchesOf(values).every(([, isOn]) => isOn))}
      save={async (values) => {
        // The values still carry the record's other fields, such as an id, because the initial
        // values began with the whole record. Awaiting lets a failed request reach the form.
        await asUser((tenantId, userId) => saveNotificationPreference(tenantId, userId, values))
      }}
      result={texts}
      submitButton={{ id: 'Notifications_continue', buttonText: t('notificationSettings.continue') }}
    />
  )
}
