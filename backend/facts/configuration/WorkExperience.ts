/*
 * Describes the work experience form: its fields, the choices of staffing agency, and the names of
 * the fields that must be filled in. Tenant 101 takes the same description and adds two members
 * that set a maximum of 3.
 */
import type { ConfigurationEntry } from './entry.ts'

/**
 * The name gives the label, and the rules are listed with `required` before `max`: `company` gets
 * both, `description` only the limit of 255.
 */
const text = (name: string, isRequired = false) => ({
  name,
  label: `translate__work-experience:${name}`,
  inputType: 'text',
  isRequired,
  validationType: 'string',
  validations: [...(isRequired ? [{ type: 'required', params: [] }] : []), { type: 'max', params: [255] }],
})

/**
 * `requiredFields` repeats by hand the fields built with `true` above it, so a change to one has
 * to be made in the other.
 */
const common = {
  formFields: [
    text('company', true),
    text('jobTitle', true),
    { ...text('description'), isMultiline: true },
    {
      name: 'staffingAgency',
      label: 'translate__work-experience:staffingAgency',
      inputType: 'switch',
      switchProps: { switchOnLabel: 'translate__common:yes', switchOffLabel: 'translate__common:no' },
    },
    { ...text('staffingAgencyName'), isSelect: true },
    text('otherStaffingAgencyName'),
  ],
  staffSelectOptions: [
    { label: 'staffingAgencies.halvex', value: 'Halvex' },
    { label: 'staffingAgencies.other', value: 'Other' },
  ],
  requiredFields: ['company', 'jobTitle'],
}

export const workExperience: ConfigurationEntry = {
  feature: 'WorkExperience',
  config: { workExperience: common },
  tenants: {
    101: { config: { workExperience: { ...common, enforceMaxWorkExperience: true, addMaxWorkExperience: 3 } } },
  },
}
