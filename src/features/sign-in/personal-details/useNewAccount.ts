/*
 * Gathers what the personal details form needs: its fields, its initial values and whether it can
 * be shown yet. The tenant's configuration says which fields there are, and the overrides add
 * names, masks and pickers to them. Choices come back from the pickers through the navigation
 * state and take precedence over the stored values. The handlers given to the fields store
 * industries or navigate to a picker that returns here.
 */
import { useLocation, useNavigate } from 'react-router'
import { branchText, callingCodeText, industriesField, pickerField } from '#/components/forms/choiceFields.tsx'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { mergeFieldOverrides } from '#/components/forms/fields.ts'
import { newNameField, phoneField, postCodeField } from '#/components/forms/masks.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { useCities, useCountries } from '#/data/countries.ts'
import type { Branch } from '#/lib/records/branch.ts'
import { FeatureName, type LocalizationConfig } from '#/lib/records/featureConfig.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { accountCreate } from '#/store/slices/accountCreate.ts'
import { branch as branchSlice } from '#/store/slices/branch.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/** What the pickers hand back. */
interface Picked {
  country?: string
  city?: string
  branch?: Branch
  industries?: { id: string | number; name: string }[]
}

interface CreationConfig {
  personalDetails?: { buttonLabel?: string; formFields?: FormFieldDescription[] }
}

const ownPath = '/account/personal-details'

/** The values live in the store, so that they survive the ways to the pickers; each picker hands its choice back. */
export const useNewAccount = () => {
  const picked = (useLocation().state ?? {}) as Picked
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const stored = useAppSelector((state) => state.accountCreate)
  const { personalDetails = {} } = useFeatureConfig<CreationConfig>(FeatureName.AccountCreation)
  const { phoneFormat, postalCodeFormat } = useFeatureConfig<LocalizationConfig>(FeatureName.Localization)
  const countries = useCountries()

  // Freshly picked industries come first, as the store doesn't hold them yet in the render in
  // which they arrive.
  const industries = picked.industries ?? stored.industries
  useOnce(
    () => picked.industries && dispatch(accountCreate.actions.setIndustries(picked.industries)),
    picked.industries,
  )
  // The picker hands back a name only, so the record is looked up in the list. While the list is
  // loading or has no such name, country is undefined and the stored country values stay as they
  // are.
  const countryName = picked.country ?? (stored.personalDetails.country as string | undefined)
  const country = countries.data?.find(({ name }) => name === countryName)
  // The page on which one is picked has them at once.
  useCities(countryName)

  // The order matters: later spreads win, so a choice just made replaces the stored one. A country
  // sets its id, name and calling code together, which keeps them in step. Industries with the ids
  // 3 and 7 become "3,7", which createAccount splits into a list again.
  const initialValues: Record<string, unknown> = {
    ...stored.personalDetails,
    ...(picked.branch && { branch: picked.branch }),
    ...(picked.city && { city: picked.city }),
    ...(country && {
      countryId: country.id,
      callingCodeCountryId: country.id,
      country: country.name,
      callingCode: callingCodeText(country),
    }),
    industries: industries.map(({ id }) => id).join(','),
  }

  // The location picker reads the country from this state to know whose cities to list.
  const openPicker = (path: string) => () =>
    navigate(`${ownPath}/${path}`, { state: { country: countryName, backPath: ownPath } })

  // The calling code gets no way to open a picker, because it follows from the country.
  const overrides = {
    firstName: newNameField(),
    lastName: newNameField(),
    countryId: pickerField(initialValues.country as string, openPicker('country-picker')),
    city: pickerField(initialValues.city as string, openPicker('location-picker')),
    callingCodeCountryId: pickerField(initialValues.callingCode as string),
    branch: pickerField(branchText(initialValues.branch as Branch | undefined), () => {
      dispatch(branchSlice.actions.setBranchNavigation(true))
      return navigate('/signup/branches', {
        state: { backPath: ownPath, returnMyBranch: true, personalBranchEnabled: true },
      })
    }),
    phone: phoneField(phoneFormat, initialValues.callingCode),
    postCode: postCodeField(postalCodeFormat),
    industries: industriesField(industries, {
      open: (tags) => {
        dispatch(accountCreate.actions.setIndustries(tags))
        return navigate('/signup/industries', { state: { backPath: ownPath, industries: tags } })
      },
      // Takes industries out of the navigation state, where they would otherwise outrank the tags
      // just stored. The other picks stay in the state, and replacing the entry adds no step to
      // the history.
      keep: (tags) => {
        dispatch(accountCreate.actions.setIndustries(tags))
        return navigate(ownPath, { replace: true, state: { ...picked, industries: undefined } })
      },
    }),
  } satisfies Record<string, Partial<FormFieldDescription>>

  const fields = mergeFieldOverrides(personalDetails.formFields ?? [], overrides, 'PersonalDetails')
  return {
    // Without the list the form can be used all the same.
    isReady: Boolean(countries.data) || countries.status === RequestStatus.error,
    fields,
    initialValues,
    buttonLabel: personalDetails.buttonLabel ?? 'createAccount',
    hasBranch: fields.some(({ name }) => name === 'branch'),
  }
}
