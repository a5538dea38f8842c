/*
 * Lets the user choose between a deactivation for good and one with an end date, and keeps the
 * result for the next step. The choice in the form steers the date field while the user is still
 * deciding. On saving, the end date goes to the store and the kind of deactivation travels in the
 * router state; the reason step needs both. Coming back from there, the same two places supply the
 * initial values.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { useFormValues } from '#/components/forms/visitForm.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { type ContactInfo, forGood, forTime } from '#/features/account/leaving/contactInfo.ts'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { SettingsStep } from '#/features/account/SettingsStep.tsx'
import { getLongDateFormat } from '#/i18n/dates.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { userDeactivation } from '#/store/slices/userDeactivation.ts'
import { store, useAppDispatch } from '#/store/store.ts'

interface DeactivationSettings {
  /** The last day that can be chosen lies so many days ahead. */
  numberOfDays?: number
  /** Without the choice a deactivation always ends. */
  showContactOptions?: boolean
}

/**
 * Sent by the back link of the reason step: the earlier choice, and the sign that the stored date
 * should be shown again. On a fresh visit both are missing.
 */
interface Handed {
  contactInfo?: ContactInfo
  useStoredDate?: boolean
}

/** The first step of a deactivation: for how long. */
export function DeactivateAccountScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  const handed = (useLocation().state ?? {}) as Handed
  // Without a configured object the defaults apply: no last day, and no choice between the two
  // kinds.
  const { deactivationDate = {} } = useFeatureConfig<{ deactivationDate: DeactivationSettings }>(
    FeatureName.AccountSettings,
  )
  const { numberOfDays, showContactOptions } = deactivationDate
  const dispatch = useAppDispatch()
  // Worked out once, so that the form keeps the same initial values through later renders. The
  // store is read without subscribing, since the date dispatched on saving must not change them.
  const [initialValues] = useState(() => {
    const stored = handed.useStoredDate && store.getState().userDeactivation.deactivationEndDate
    const contactInfo: ContactInfo = handed.contactInfo ?? forTime
    // A stored date is null after a choice for good, and unread on a fresh visit. Both cases fall
    // back to tomorrow.
    return { contactInfo, endDate: dayjs(stored || dayjs().add(1, 'day')) }
  })
  // As long as the form has no value for the choice, the initial one decides.
  const { contactInfo = initialValues.contactInfo } = useFormValues<typeof initialValues>()
  const hasEnd = contactInfo === forTime

  // The rules follow the choice: for good, the date is disabled and loses its validation, so that
  // it cannot hold up the form. The range runs from the start of today to the end of the last day;
  // with numberOfDays 30, the whole thirtieth day from today can still be chosen. With 0 only
  // today is left, whereas undefined sets no limit.
  const endDate: FormFieldDescription = {
    name: 'endDate',
    inputType: 'date',
    label: t('deactivateAccountSettings.endDate'),
    isRequired: true,
    isDisabled: !hasEnd,
    validationType: 'mixed',
    validations: hasEnd ? [{ type: 'required' }] : [],
    datePickerOptions: {
      format: getLongDateFormat(),
      minDate: dayjs().startOf('day'),
      maxDate: numberOfDays === undefined ? undefined : dayjs().add(numberOfDays, 'day').endOf('day'),
    },
  }
  // Keyed by the two kinds, so that the radio buttons and the heading of the lone date field draw
  // on the same wording.
  const text = {
    [forGood]: t('deactivateAccountSettings.dontContactMeAtAll'),
    [forTime]: t('deactivateAccountSettings.dontContactMeForAPeriodOfTime'),
  }
  const choice: FormFieldDescription = {
    name: 'contactInfo',
    inputType: 'radio',
    inputProps: { 'aria-label': t('deactivateAccountSettings.lengthOfDeactivation') },
    selectOptions: ([forGood, forTime] as const).map((value) => ({ value, label: text[value] })),
  }
  return (
    <SettingsStep
      className="feature feature-deactivation"
      header={settingsHeader('deactivate-account')}
      title={t('deactivateAccountSettings.lengthOfDeactivation')}
      text={t('deactivateAccountSettings.pleaseSelect')}
      fields={
        showContactOptions
          ? [choice, endDate]
          : [
              {
                ...endDate,
                // Without the radio buttons nothing would say what the date means, so the label of
                // the timed option is put above it.
                subtitle: () => <AppTypography sx={{ paddingBottom: '1rem' }}>{text[forTime]}</AppTypography>,
              },
            ]
      }
      initialValues={initialValues}
      isDirty={false}
      save={(values) => {
        // The chosen day counts in full: its last millisecond in local time, written in UTC. At
        // one hour ahead of UTC, 10 March becomes 22:59:59.999Z on that day. Null stands for a
        // deactivation without end.
        const end = hasEnd ? values.endDate.endOf('day').toISOString() : null
        // Has to happen before the next screen opens, because that one turns back when a timed
        // deactivation has no date in the store.
        dispatch(userDeactivation.actions.updateDeactivationEndDate(end))
        return { path: '/account-settings/deactivation-reason', state: { contactInfo } }
      }}
      submitButton={{ buttonText: t('common:continue') }}
    />
  )
}
