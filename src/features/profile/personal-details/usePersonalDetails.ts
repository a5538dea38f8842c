import { useMemo } from 'react'
import { useLocation } from 'react-router'
import type { FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'
import { enableAllFields } from '#/components/forms/fields.ts'
import { joinReads } from '#/components/hooks/useOwnRead.ts'
import { useCountries } from '#/data/countries.ts'
import { useStoredProfile } from '#/data/profile.ts'
import {
  buildPersonalDetailsSchema,
  countryValues,
  toFormValues,
  toRequest,
} from '#/features/profile/personal-details/personalDetails.ts'
import { useFields } from '#/features/profile/personal-details/useFields.tsx'
import { hasRequiredProfileFields } from '#/lib/people.ts'
import { FeatureName, type LocalizationConfig, type LoginConfig } from '#/lib/records/featureConfig.ts'
import type { Branch } from '#/lib/records/branch.ts'
import type { Industry, UserProfile } from '#/lib/records/user.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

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

/** What the pickers hand back. */
interface Picked {
  country?: string
  branch?: Partial<Branch>
  industries?: Industry[]
}

const noFields: FormFieldDescription[] = []
const nobody = {} as UserProfile

/** What the form shows and starts from: the profile, and what the pickers have handed back. */
export const usePersonalDetails = () => {
  const { country, branch, industries } = (useLocation().state ?? {}) as Picked
  const { isIdpEnabled } = useFeatureConfig<LoginConfig>(FeatureName.Login)
  const { phoneFormat } = useFeatureConfig<LocalizationConfig>(FeatureName.Localization)
  const { personalDetails: settings = {} } = useFeatureConfig<MyProfileConfig>('myProfile')
  const { formFields = noFields, submitEmptyFields, goBackOnSubmit } = settings

  const stored = useStoredProfile()
  const read = useCountries()
  const profile = stored.data ?? nobody
  const countries = read.data ?? []
  const isComplete = hasRequiredProfileFields(profile)
  // A profile that the identity provider hasn't filled is open in every field, and can be sent as it is.
  const isToComplete = isIdpEnabled && !isComplete

  const fields = useFields({
    configured: isToComplete ? enableAllFields(formFields) : formFields,
    canChooseBranch: !isComplete,
  })
  const schema = useMemo(() => buildPersonalDetailsSchema(formFields), [formFields])
  const canChange = isToComplete || fields.some(({ isDisabled }) => !isDisabled)

  return {
    /** For the form itself. */
    formProps: {
      from: joinReads({ ...stored, data: stored.data ?? undefined }, read),
      fields,
      initialValues: toFormValues(profile, countries, phoneFormat),
      picked: {
        ...countryValues(countries.find(({ name }) => name === country)),
        ...(branch && { branch }),
        ...(industries?.length && { industries }),
      },
      formValidationSchema: isIdpEnabled ? null : schema,
      sparesStored: true,
      isDirty: !isToComplete,
      showSubmitButton: isIdpEnabled ? canChange : settings.showSubmitButton,
    },
    goBackOnSubmit,
    /** The newest profile with these changes. */
    toRequest: (changes: FormValues, newest: UserProfile) =>
      toRequest({ ...toFormValues(newest, countries, phoneFormat), ...changes }, newest, countries, submitEmptyFields),
  }
}
