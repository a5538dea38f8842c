import LocationOn from '@mui/icons-material/LocationOnOutlined'
import Grid from '@mui/material/Grid'
import dayjs from 'dayjs'
import type { RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { BranchTip } from '#/components/branches/BranchTip.tsx'
import { branchText, industriesField, pickerField } from '#/components/forms/choiceFields.tsx'
import type { FormFieldDescription, FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { mergeFieldOverrides, translateFieldDescriptions } from '#/components/forms/fields.ts'
import { phoneField, postCodeField } from '#/components/forms/masks.ts'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { keepDraft } from '#/features/profile/personal-details/draft.ts'
import { getPageVariantClass } from '#/lib/componentsVersion.ts'
import type { Branch } from '#/lib/records/branch.ts'
import { FeatureName, type LocalizationConfig } from '#/lib/records/featureConfig.ts'
import type { Industry } from '#/lib/records/user.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

interface FieldsOptions {
  configured: FormFieldDescription[]
  /** From which the form starts, with the draft. */
  values: FormValues
  form: RefObject<FormRecord | null>
  /** Branch and industries are chosen once, to complete a profile. */
  canChooseBranch: boolean
}

const ownPath = '/profile/personal-details'

const { componentPersonalDetails: ofComponent, personalDetailsProfile: ofProfile } = PageLocators

const additional = (id: string) => ({ id, className: 'additional_personal_details_switch' })

/** The tenant's fields, with what only the screen knows about them. */
export const useFields = ({ configured, values, form, canChooseBranch }: FieldsOptions) => {
  const { t } = useTranslation(['my-profile', 'common', 'validation', 'account-creation'])
  const navigate = useNavigate()
  const [version] = useComponentsVersion(1)
  const localization = useFeatureConfig<LocalizationConfig>(FeatureName.Localization)

  const leaveFor = (path: string, state: object) => {
    if (form.current) keepDraft(form.current.changes())
    void navigate(path, { state: { ...state, backPath: ownPath } })
  }

  const overrides: Record<string, Partial<FormFieldDescription>> = {
    firstName: { id: ofComponent.aFirstName },
    lastName: { id: ofComponent.aLastName },
    idealJob: { id: ofProfile.aIdealJob },
    street: { id: ofProfile.aStreet },
    location: { id: ofProfile.aLocation },
    postCode: { id: ofProfile.aPostCode, ...postCodeField(localization.postalCodeFormat) },
    phone: { id: ofComponent.aPhone, ...phoneField(localization.phoneFormat) },
    countryId: pickerField(values.countryId as string, () => leaveFor('/account/personal-details/country-picker', {})),
    callingCodeCountryId: { ...pickerField(values.callingCodeCountryId as string), isRequired: false },
    gender: {
      id: ofProfile.aGender,
      selectOptions: [
        { value: 'male', label: t('genders.male') },
        { value: 'female', label: t('genders.female') },
        { value: 'non-binary', label: t('genders.nonBinary') },
      ],
    },
    dateOfBirth: {
      id: ofProfile.aDateOfBirth,
      className: getPageVariantClass(version),
      inputType: 'date',
      datePickerOptions: { format: localization.dateFormat ?? 'MMM DD, YYYY', maxDate: dayjs().format('YYYY-MM-DD') },
    },
    branch: {
      id: ofComponent.aBranch,
      ...pickerField(
        branchText(values.branch as Partial<Branch>),
        canChooseBranch
          ? () => leaveFor('/branches', { returnMyBranch: true, personalBranchEnabled: true })
          : undefined,
        <LocationOn />,
      ),
      ...(!canChooseBranch && { isDisabled: true }),
      fieldChildren: (
        <Grid size={12}>
          <BranchTip />
        </Grid>
      ),
    },
    industries: {
      ...industriesField((values.industries ?? []) as Industry[], {
        open: (industries) => leaveFor('/signup/industries', { industries }),
        keep: (industries) => form.current?.setFieldValue('industries', industries),
      }),
      ...(!canChooseBranch && { isDisabled: true }),
    },
    isVeteran: additional(ofComponent.aIsVeteran),
    isMilitarySpouse: additional(ofComponent.aIsMilitarySpouse),
    isNationalGuard: additional(ofComponent.aIsNationalGuard),
  }
  return translateFieldDescriptions(mergeFieldOverrides(configured, overrides), t)
}
