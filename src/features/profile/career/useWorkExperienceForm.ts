/*
 * Builds the work experience form from the fields the tenant has configured, adding ids, options
 * and rules to those it knows by name. The form's current values are read back on each render, so
 * the agency switch opens the agency select, and the choice of 'Other' opens the free name. The
 * configuration hook is shared with the screens, which take the record limit and the required
 * fields from it.
 */
import { useTranslation } from 'react-i18next'
import type { FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'
import { mergeFieldOverrides, translateFieldDescriptions } from '#/components/forms/fields.ts'
import { useFormValues } from '#/components/forms/visitForm.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import type { WorkExperienceRecord } from '#/lib/records/career.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

interface WorkExperienceConfig {
  workExperience?: {
    formFields?: FormFieldDescription[]
    staffSelectOptions?: { label: string; value: string }[]
    /** Sent with each new record. */
    to?: unknown
    /**
     * Has an effect on the list only together with `enforceMaxWorkExperience`.
     */
    addMaxWorkExperience?: number
    enforceMaxWorkExperience?: boolean
    /** What a complete record holds. */
    requiredFields?: string[]
  }
}

/**
 * Falls back to an empty object, so callers can destructure it and set their own defaults.
 */
export const useWorkExperienceConfig = () =>
  useFeatureConfig<WorkExperienceConfig>(FeatureName.WorkExperience).workExperience ?? {}

const ids = PageLocators.workExperienceLocators

/** The agency of which the user tells the name. */
const anotherAgency = 'Other'

const newRecord = {
  company: '',
  jobTitle: '',
  jobDescription: '',
  staffingAgency: false,
  staffingAgencyName: '',
  otherStaffingAgency: '',
  otherStaffingAgencyName: '',
}

const valuesOf = (record: WorkExperienceRecord, isNew: boolean): FormValues => {
  // A new form starts from these constants, whatever record was passed.
  if (isNew) return newRecord
  // Only the listed fields become starting values. For the switch, a stored false is kept even
  // beside an agency name; just a missing value is derived from the name.
  const { company, jobTitle, description, staffingAgency, staffingAgencyName, otherStaffingAgencyName } = record
  return {
    company,
    jobTitle,
    description,
    // Older records only name the agency.
    staffingAgency: staffingAgency ?? Boolean(staffingAgencyName),
    staffingAgencyName,
    otherStaffingAgencyName,
  }
}

/** A field that must be filled in while it is open. */
const openWhile = (isOpen: boolean): Partial<FormFieldDescription> => ({
  isDisabled: !isOpen,
  isRequired: isOpen,
  validationType: 'string',
  validations: isOpen ? [{ type: 'required' }] : [],
})

/** The tenant's fields; those about the agency follow one another. A new record loses what no longer applies. */
export const useWorkExperienceForm = (record?: WorkExperienceRecord | null, isNew = false) => {
  const { t } = useTranslation(['work-experience', 'common', 'my-profile'])
  const { formFields = [], staffSelectOptions = [] } = useWorkExperienceConfig()
  const initialValues = valuesOf(record ?? {}, isNew)
  // Current values lie over the initial ones, so before the form has reported any, the stored
  // record decides which fields are open.
  const values = { ...initialValues, ...useFormValues<FormValues>() }
  const isAgencyOn = Boolean(values.staffingAgency)
  // Not enough by itself to open the free name: a stored record can have the switch off and still
  // hold 'Other', and then both agency fields stay closed and optional.
  const isOther = values.staffingAgencyName === anotherAgency

  const overrides: Record<string, Partial<FormFieldDescription>> = {
    company: { id: ids.aWorkCompany },
    jobTitle: { id: ids.aJobTitle },
    description: { id: ids.aJobDescription },
    staffingAgency: {
      id: ids.aStaffingAgencySlider,
      // Clearing is limited to new records. A stored one keeps its agency name when the switch
      // goes off, so switching it on again brings the name back.
      onChangeCallback: (_event, { field, form }) => {
        if (isNew && !field.value) form.setFieldValue('staffingAgencyName', '')
      },
    },
    staffingAgencyName: {
      id: ids.aSelectStaffingAgencyDropDown,
      selectOptions: staffSelectOptions.map(({ label, value }) => ({ value, label: t(label) })),
      ...openWhile(isAgencyOn),
      // Any choice but 'Other' empties the free name of a new record, which would otherwise be
      // saved from a closed field.
      onChangeCallback: (_event, { field, form }) => {
        if (isNew && field.value !== anotherAgency) form.setFieldValue('otherStaffingAgencyName', '')
      },
    },
    otherStaffingAgencyName: { id: ids.aOtherAgencyName, ...openWhile(isAgencyOn && isOther) },
  }
  return {
    fields: translateFieldDescriptions(mergeFieldOverrides(formFields, overrides), t),
    initialValues,
    buttonId: ids.aAddButton,
  }
}
