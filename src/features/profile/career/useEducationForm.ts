/*
 * Builds the education form's fields and starting values, and converts its values back for
 * storage. The hook keeps a copy of the form's current values, which the form reports through
 * `onStateUpdate`, so that each render can limit one date by the other. Dates live as Dayjs
 * objects inside the form and pass through `readDay` and `writeDay` at its edges.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { FormFieldDescription, FormRecord } from '#/components/forms/fieldDescription.ts'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { readDay, writeDay } from '#/i18n/dates.ts'
import { getPageVariantClass } from '#/lib/componentsVersion.ts'
import type { EducationRecord } from '#/lib/records/career.ts'

interface EducationForm {
  qualificationName: string
  qualificationType: string
  startDate: Dayjs | null
  endDate: Dayjs | null
}

const ids = PageLocators.addEducationLocators
const required = { type: 'required' }

/** The fields, each date within what the other allows. */
export const useEducationForm = (record?: EducationRecord | null) => {
  const { t } = useTranslation('education')
  const [version] = useComponentsVersion(1)
  const initialValues: EducationForm = {
    qualificationName: record?.qualificationName ?? '',
    qualificationType: record?.qualificationType ?? '',
    startDate: readDay(record?.startDate),
    endDate: readDay(record?.endDate),
  }
  // The state starts out undefined on purpose of the default: until the form reports, the dates
  // come from `initialValues`, which follow a record that loads later. Seeding the state with them
  // would freeze the empty dates of the first render.
  const [{ startDate, endDate } = initialValues, setValues] = useState<EducationForm>()
  const today = dayjs().format('YYYY-MM-DD')

  const common = { isRequired: true, className: 'feature-education__field-input' }
  const text = { ...common, validationType: 'string', validations: [required, { type: 'max', params: [255] }] }
  // The class name comes after the common properties because it extends theirs; the limits join
  // the display format.
  const date = (limits: FormFieldDescription['datePickerOptions']) => ({
    ...common,
    className: `${common.className} ${getPageVariantClass(version)}`.trim(),
    inputType: 'date',
    datePickerOptions: { format: 'MMM DD, YYYY', ...limits },
    validationType: 'mixed',
    validations: [required],
  })
  // With an end of 2020-06-30 the start can be at most that day, and without an end at most today.
  // The end lies between the start, if there is one, and today.
  const fields: FormFieldDescription[] = [
    { name: 'qualificationName', label: t('qualificationName'), id: ids.aQualificationName, ...text },
    { name: 'qualificationType', label: t('qualificationType'), id: ids.aQualificationType, ...text },
    {
      name: 'startDate',
      label: t('startDate'),
      id: ids.aStartDateCalendar,
      ...date({ maxDate: endDate?.format('YYYY-MM-DD') ?? today }),
    },
    {
      name: 'endDate',
      label: t('endDate'),
      id: ids.aEndDateCalendar,
      ...date({ minDate: startDate?.format('YYYY-MM-DD'), maxDate: today }),
    },
  ]
  const onStateUpdate = ({ values }: FormRecord<EducationForm>) => setValues(values)
  return { fields, initialValues, onStateUpdate, isDirty: false, buttonId: ids.aAddButton }
}

/**
 * An empty date stays null and skips `writeDay`. The former record's dates are handed along when a
 * stored one is changed.
 */
export const toEducation = ({ startDate, endDate, ...texts }: EducationForm, former?: EducationRecord | null) => ({
  ...texts,
  startDate: startDate && writeDay(startDate, former?.startDate),
  endDate: endDate && writeDay(endDate, former?.endDate),
})
