import { useMemo, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import type { FormFieldDescription, FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { enableAllFields } from '#/components/forms/fields.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { joinReads, useRead } from '#/components/hooks/useOwnRead.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { openProfileEdit } from '#/features/profile/openProfileEdit.ts'
import { type Picked, readDraft } from '#/features/profile/personal-details/draft.ts'
import {
  buildPersonalDetailsSchema,
  countryValues,
  toFormValues,
  toRequest,
} from '#/features/profile/personal-details/personalDetails.ts'
import { savePersonalDetails } from '#/features/profile/personal-details/savePersonalDetails.ts'
import { useFields } from '#/features/profile/personal-details/useFields.tsx'
import { useKeptBackPath } from '#/features/profile/personal-details/useKeptBackPath.ts'
import { useStoredProfile } from '#/features/profile/useStoredProfile.ts'
import { hasRequiredProfileFields } from '#/lib/people.ts'
import { FeatureName, type LocalizationConfig, type LoginConfig } from '#/lib/records/featureConfig.ts'
import type { UserProfile } from '#/lib/records/user.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { auth } from '#/store/slices/auth.ts'
import { store } from '#/store/store.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

interface MyProfileConfig {
  personalDetails?: {
    formFields?: FormFieldDescription[]
    /** A saved profile leads back at once, unconfirmed. */
    goBackOnSubmit?: boolean
    /** What the user has emptied is emptied in the profile too. */
    submitEmptyFields?: boolean
    showSubmitButton?: boolean
  }
}

const noFields: FormFieldDescription[] = []
const nobody = {} as UserProfile

/** The personal part of the profile, as far as the tenant shows it. */
export function PersonalDetailsForm() {
  const { t, i18n } = useTranslation(['my-profile', 'common', 'validation', 'account-creation'])
  const navigate = useNavigate()
  const picked = (useLocation().state ?? {}) as Picked
  const [backPath, forgetBackPath] = useKeptBackPath()
  const asUser = useAsUser()
  const isShown = useIsShown()
  const { start, show } = useResultScreen()
  const form = useRef<FormRecord>(null)
  const [isSaving, setSaving] = useState(false)
  const [left, forgetLeft] = useState(() => readDraft(picked))

  const { isIdpEnabled } = useFeatureConfig<LoginConfig>(FeatureName.Login)
  const { phoneFormat } = useFeatureConfig<LocalizationConfig>(FeatureName.Localization)
  const { personalDetails: settings = {} } = useFeatureConfig<MyProfileConfig>('myProfile')
  const { formFields = noFields } = settings

  const stored = useStoredProfile()
  const read = useRead(apiService.fetchCountries, '')
  const profile = stored.data ?? nobody
  const countries = read.data ?? []
  const isComplete = hasRequiredProfileFields(profile)
  // A form that an identity provider's account hasn't filled is open in every field, and can be sent as it is.
  const isFirstVisit = isIdpEnabled && !isComplete

  const initialValues = toFormValues(profile, countries, phoneFormat)
  const draft = left && { ...left, ...countryValues(countries.find(({ name }) => name === left.countryId)) }
  const fields = useFields({
    configured: isFirstVisit ? enableAllFields(formFields) : formFields,
    values: { ...initialValues, ...draft },
    countries,
    form,
    canChooseBranch: !isComplete,
  })
  const schema = useMemo(() => buildPersonalDetailsSchema(formFields), [formFields])

  const leave = () => {
    forgetBackPath()
    void openProfileEdit(backPath, navigate)
  }
  const confirm = () => {
    const update = storeUpdate(auth.actions, 'fetchUserStatus', 'updateUser')
    const reading = asUser((tenantId, userId) => apiService.fetchUser(tenantId, userId, update)).catch(() => undefined)
    start(reading, {
      title: t('common:updating'),
      successText: t('profileHasBeenUpdated'),
      successTimeout: 3500,
      next: 'page',
    })
  }
  const save = async (values: FormValues) => {
    setSaving(true)
    try {
      await asUser((tenantId, userId) => {
        const current = store.getState().auth.userProfile ?? profile
        const details = toRequest(values, current, countries, settings.submitEmptyFields)
        return savePersonalDetails(tenantId, userId, { preferredLanguage: i18n.language, ...details })
      })
    } finally {
      setSaving(false)
    }
    forgetLeft(undefined)
    if (!isShown.current) return
    if (settings.goBackOnSubmit) {
      forgetBackPath()
      return navigate(backPath, { replace: true })
    }
    confirm()
  }

  return show(
    <FormPage
      className="feature feature-my-profile"
      header={{
        headerId: 'personal-details',
        screenName: 'personal-details',
        headerBackground: 'primary',
        backBtn: true,
        backClickHandler: leave,
      }}
      from={joinReads({ ...stored, data: stored.data ?? undefined }, read)}
      isMarked
      above={isSaving && <LoadingIndicator />}
      formGridProps={{ sx: { opacity: isSaving ? 0.3 : 1 } }}
      fields={fields}
      initialValues={initialValues}
      draft={draft}
      formValidationSchema={isIdpEnabled ? null : schema}
      innerRef={form}
      isDirty={!isFirstVisit}
      showSubmitButton={
        isIdpEnabled ? isFirstVisit || fields.some(({ isDisabled }) => !isDisabled) : settings.showSubmitButton
      }
      submitButton={{ id: 'PersonalDetails_Form', buttonText: t('common:done') }}
      save={save}
    />,
  )
}
