/*
 * Describes the fields of the personal details form by merging the tenant's configuration with
 * overrides, keyed by field name, that need hooks: translations, localized masks, navigation and
 * the form's state. Country, branch and industries are chosen on other screens, which get the
 * current path as their way back and the waiting form in the navigation state. What is chosen
 * there comes back through usePersonalDetails, not through this hook.
 */
import LocationOn from '@mui/icons-material/LocationOnOutlined'
import Grid from '@mui/material/Grid'
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { BranchTip } from '#/components/branches/BranchTip.tsx'
import { waitingForm } from '#/components/documents/waitingForm.ts'
import { branchText, industriesField, pickerField } from '#/components/forms/choiceFields.tsx'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { mergeFieldOverrides, translateFieldDescriptions } from '#/components/forms/fields.ts'
import { nameField, phoneField, postCodeField } from '#/components/forms/masks.ts'
import { useFormState, useVisitForm } from '#/components/forms/visitForm.ts'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { getPageVariantClass } from '#/lib/componentsVersion.ts'
import type { Branch } from '#/lib/records/branch.ts'
import { FeatureName, type LocalizationConfig } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

interface FieldsOptions {
  /**
   * The caller has already enabled all of these where an identity provider's profile is still to
   * be completed.
   */
  configured: FormFieldDescription[]
  /** Branch and industries are chosen once, to complete a profile. */
  canChooseBranch: boolean
}

const { componentPersonalDetails: ofComponent, personalDetailsProfile: ofProfile } = PageLocators

/**
 * Turns null and undefined into an empty text. The cast converts nothing, so another type of value
 * would pass through as it is.
 */
const asText = (value: unknown) => (value as string | undefined) ?? ''

const additional = (id: string) => ({ id, className: 'additional_personal_details_switch' })

/** The tenant's fields, with what only the screen knows about them. */
export const useFields = ({ configured, canChooseBranch }: FieldsOptions) => {
  const { t } = useTranslation(['my-profile', 'common', 'validation', 'account-creation'])
  const navigate = useNavigate()
  const [version] = useComponentsVersion(1)
  const localization = useFeatureConfig<LocalizationConfig>(FeatureName.Localization)

  const { engine } = useVisitForm()
  // The phone's mask depends on the calling code, so this follows the form's present value rather
  // than the stored profile.
  const callingCode = useFormState(({ values }) => values.callingCodeCountryId)
  const { pathname, key } = useLocation()

  // The key belongs to this visit's history entry, and the form is put aside under it before the
  // screen is left. The path and the form come after the spread, so a caller's state can't replace
  // them.
  const leaveFor = (path: string, state: object) =>
    navigate(path, { state: { ...state, backPath: pathname, form: waitingForm(key) } })

  // Order matters within an entry: for branch and industries, isDisabled follows the picker's own
  // properties and so overrides them. The calling code gets no action of its own, because choosing
  // a country sets both values. Dates of birth end with today.
  const overrides: Record<string, Partial<FormFieldDescription>> = {
    firstName: { id: ofComponent.aFirstName, ...nameField() },
    lastName: { id: ofComponent.aLastName, ...nameField() },
    idealJob: { id: ofProfile.aIdealJob },
    street: { id: ofProfile.aStreet },
    location: { id: ofProfile.aLocation },
    postCode: { id: ofProfile.aPostCode, ...postCodeField(localization.postalCodeFormat) },
    phone: { id: ofComponent.aPhone, ...phoneField(localization.phoneFormat, callingCode) },
    countryId: pickerField(asText, () => leaveFor('/account/personal-details/country-picker', {})),
    callingCodeCountryId: { ...pickerField(asText), isRequired: false },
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
        (branch) => branchText(branch as Partial<Branch>),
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
      ...industriesField(undefined, {
        // Takes the present selection along in the navigation state.
        open: (industries) => leaveFor('/signup/industries', { industries }),
        // Writes to the form directly, without leaving the screen.
        keep: (industries) => engine.setFieldValue('industries', industries),
      }),
      ...(!canChooseBranch && { isDisabled: true }),
    },
    isVeteran: additional(ofComponent.aIsVeteran),
    isMilitarySpouse: additional(ofComponent.aIsMilitarySpouse),
    isNationalGuard: additional(ofComponent.aIsNationalGuard),
  }
  // The merge comes first, so the translation works on the tenant's descriptions and the overrides
  // together.
  return translateFieldDescriptions(mergeFieldOverrides(configured, overrides), t)
}
