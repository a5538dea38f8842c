/*
 * Describes the fields of the absence form and ties them together through their change callbacks.
 * A new assignment empties the type, a new day is stored as text and may recount the amount, and
 * an amount entered by hand sets a flag. The list is built from the current choices, so date
 * limits, options and the unit follow what the form holds.
 */
import Grid from '@mui/material/Grid'
import InputAdornment from '@mui/material/InputAdornment'
import type { ConfigType, Dayjs } from 'dayjs'
import type { ReactNode } from 'react'
import type { FieldState, FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { Loaded } from '#/components/results/Loaded.tsx'
import { countDays, dayText, unitOf } from '#/features/work/absences/absenceRules.ts'
import { calendarDay, formatDate, formatPeriod, getLongDateFormat } from '#/i18n/dates.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import type { AbsenceValues, EnabledAbsenceType } from '#/lib/records/absence.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import type { Translate } from '#/lib/translate.ts'

interface AbsenceChoices {
  t: Translate
  /**
   * A stored request keeps its assignment, so that select is disabled, and the comment field is
   * left out.
   */
  isStored: boolean
  offered: Assignment[]
  assignment?: Assignment
  /**
   * The read behind the types serves here to show a failure with its retry. The options themselves
   * come from enabledTypes.
   */
  types: Read<EnabledAbsenceType[]>
  enabledTypes: EnabledAbsenceType[]
  type?: EnabledAbsenceType
  /** Whether a change of the days can be counted as the chosen type says. */
  isCountKnown: boolean
  /** The first day as it stands in the form. */
  startDate?: string
  /**
   * Handed in ready-made and placed below the amount field.
   */
  attachments: ReactNode
}

/** As the calendar shows it, whatever time and zone the text has. */
const isoDay = (text: unknown) => formatDate(calendarDay(text as string), 'YYYY-MM-DD')

/** The fields of an absence request. */
export const absenceFields = (choices: AbsenceChoices): FormFieldDescription[] => {
  const { t, isStored, offered, assignment, types, enabledTypes, type, isCountKnown, startDate, attachments } = choices
  // Shown behind the amount, and decides whether a change of days recounts it.
  const unit = unitOf(type)

  /** The store takes no date objects, and the backend takes this text. Days are counted anew. */
  const takeDay = (picked: unknown, { field, form }: FieldState) => {
    // A cleared date becomes an empty text.
    const text = picked ? dayText(picked as Dayjs) : ''
    form.setFieldValue(field.name, text)
    // The new text is laid over the form's values, so the count is right even if they still hold
    // the old day. With 3 to 5 March in the form and 7 March picked as the end, the period counted
    // is 3 to 7 March.
    const period = { ...(form.values as unknown as AbsenceValues), [field.name]: text }
    // The amount is kept as text like other input. For units other than days it stays as entered.
    if (type && unit === 'Days') form.setFieldValue('amount', String(countDays(period, type, assignment)))
  }
  // An undefined minDate falls back to the assignment's check-in. That is how the end date gets
  // its lower limit while no start is chosen; afterwards the limit is the start date.
  const day = (name: string, label: string, minDate: ConfigType = assignment?.checkIn): FormFieldDescription => ({
    name,
    textOf: isoDay,
    label,
    isRequired: true,
    isDisabled: !isCountKnown,
    inputType: 'date',
    datePickerOptions: {
      format: getLongDateFormat(),
      minDate,
      maxDate: assignment?.checkOut ?? undefined,
    },
    onChangeCallback: takeDay,
  })

  return [
    {
      name: 'assignmentId',
      id: 'assignmentId',
      label: t('assignment'),
      isRequired: true,
      isDisabled: isStored,
      isSelect: true,
      selectOptions: offered.map(({ id, job, checkIn, checkOut }) => ({
        value: id,
        label: `${job?.title ?? ''}\n(${formatPeriod(checkIn, checkOut)})`,
      })),
      SelectProps: { MenuProps: { sx: { '& .MuiMenuItem-root': { whiteSpace: 'pre-line' } } } },
      // The chosen type belonged to the former assignment, so it has to be chosen again.
      onChangeCallback: (_event, { form }) => form.setFieldValue('eventRequestTypeId', ''),
    },
    {
      name: 'eventRequestTypeId',
      id: 'selectEventTypeId',
      label: t('eventType'),
      isRequired: true,
      isSelect: true,
      selectOptions: enabledTypes.map(({ eventRequestType: { id, name } }) => ({ value: id, label: name })),
      fieldChildren: types.status === RequestStatus.error && (
        <Grid size={12}>
          <Loaded from={types} isPart>
            {() => null}
          </Loaded>
        </Grid>
      ),
    },
    day('startDate', t('common:startDate')),
    day('endDate', t('endDate'), startDate ? calendarDay(startDate) : undefined),
    {
      name: 'amount',
      id: 'amountFieldId',
      label: t('amount'),
      isRequired: true,
      inputType: 'number',
      inputProps: { inputMode: 'decimal', step: 'any', min: 0 },
      InputProps: {
        endAdornment: (
          <InputAdornment position="end" disableTypography>
            {unit}
          </InputAdornment>
        ),
      },
      // Marks the amount as the user's own. The recount in takeDay writes the amount without
      // setting this flag.
      onChangeCallback: (_event, { form }) => form.setFieldValue('amountModified', true),
      fieldChildren: attachments,
    },
    ...(isStored ? [] : [{ name: 'comment', id: 'detailsFieldId', label: t('comment'), isMultiline: true }]),
  ]
}
