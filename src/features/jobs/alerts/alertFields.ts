/*
 * Describes the fields of the alert form as data: a free text for the name and two required
 * selects built from the answers that come with the alerts.
 */
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import type { JobAlertList, JobSearchCriteria } from '#/lib/records/job.ts'

export interface AlertValues {
  jobAlertName: string
  frequency: string
  alertType: string
  /** What it looks for, as its user has just set it. */
  criteria?: JobSearchCriteria
}

type Translate = (key: string) => string

/**
 * The message serves both rules, so a missing answer and one that isn't offered read the same to
 * the user.
 */
const select = (
  t: Translate,
  name: keyof AlertValues,
  [label, message]: [string, string],
  answers: Record<string, string>[] = [],
): FormFieldDescription => {
  // Each record maps a value to a translation key, and all of them are flattened into one list.
  // For example, [{ a: 'x' }, { b: 'y' }] gives the values a and b, labelled t('x') and t('y').
  // Without answers the list is empty.
  const options = answers.flatMap((answer) => Object.entries(answer)).map(([value, key]) => ({ value, label: t(key) }))
  return {
    name,
    label: t(label),
    isRequired: true,
    isSelect: true,
    selectOptions: options,
    validationType: 'string',
    validations: [
      { type: 'required', params: [t(message)] },
      { type: 'oneOf', params: [options.map(({ value }) => value), t(message)] },
    ],
  }
}

export const fieldsOf = (t: Translate, { frequencies, alertTypes }: JobAlertList): FormFieldDescription[] => [
  {
    name: 'jobAlertName',
    label: t('jobName'),
    isRequired: true,
    validationType: 'string',
    validations: [{ type: 'required', params: [t('validations.alertName')] }],
  },
  select(t, 'frequency', ['frequencyLabel', 'validations.alertFrequency'], frequencies),
  select(t, 'alertType', ['alertTypeLabel', 'validations.alertType'], alertTypes),
]
