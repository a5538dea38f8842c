/*
 * Second step of declaring days: it takes the dates and the offered reasons from the store, lets
 * the user pick one and sends the declaration. The calendar screen has to fill both beforehand;
 * without dates this screen redirects there. The picked reason goes into the store as well,
 * whereas the one shown and sent is worked out anew on each render.
 */
import Box from '@mui/material/Box'
import { type ChangeEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { RadioField } from '#/components/controls/RadioField.tsx'
import { FormField } from '#/components/forms/FormField.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { declareUnavailability } from '#/data/availability.ts'
import { formatSelectedDaysLabel } from '#/features/profile/availability/application.ts'
import { ReasonsUnAvailability } from '#/lib/enumerations.ts'
import { getSwitchLabels } from '#/lib/fields.ts'
import { availability } from '#/store/slices/availability.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/**
 * Serves both as the way back and as the target when there are no dates.
 */
const calendarPath = '/profile/availability'

/** Reasons that don't return every week. */
const single: string[] = [ReasonsUnAvailability.Sick, ReasonsUnAvailability.Halvex]

/** Asks why the user can't work on the chosen days, and sends them. */
export function UnavailabilityReasonScreen() {
  const { t } = useTranslation(['common', 'availability'])
  // Carried along from the calendar and handed back in the redirect, so the calendar still knows
  // where its own back button leads.
  const backPath = useBackPath('/home')
  const goBack = useGoBack(calendarPath)
  const dispatch = useAppDispatch()
  const asUser = useAsUser()
  // Subscribed, so the screen reacts as soon as the dates in the store are emptied.
  const application = useAppSelector((state) => state.availability.application)
  const [isRepeated, setRepeated] = useState(false)

  const { dates } = application
  // Worked out by the calendar screen from the first and last chosen day, so they can differ from
  // one declaration to the next.
  const { reasons, defaultValue, hasRepeatEveryWeek, hasRepeatName } = application.unavailabilityReasons
  // Days that have been sent are gone from here: the calendar shows them now.
  if (!dates.length) return <Navigate to={calendarPath} state={{ backPath }} replace />

  // An earlier choice may not be offered for these days.
  const reason = reasons.find((offered) => offered === application.reason) ?? defaultValue
  // The field's event is taken as unknown and narrowed here to read the value of the tapped radio
  // button.
  const choose = (event: unknown) => {
    const { value } = (event as ChangeEvent<HTMLInputElement>).target
    // Kept in the store and not in the component, so the choice is still there when the user goes
    // back to change the days. The cast holds because the buttons are built from the offered
    // reasons.
    dispatch(availability.actions.setApplicationReason({ reason: value as ReasonsUnAvailability }))
  }
  // The reason worked out above overrides the stored one. If the store still holds Sick but the
  // offered list lacks it, the default is both shown and sent; spreading application alone would
  // send the old choice.
  const save = () => asUser((tenantId, userId) => declareUnavailability(tenantId, userId, { ...application, reason }))

  return (
    <PageLayout
      className="feature feature-unavailability"
      header={closableHeader('', {
        customScreenName: formatSelectedDaysLabel(dates, t),
        // Closing leaves the dates in the store, so the calendar can start from them again.
        closeClickHandler: () => void goBack(),
      })}
    >
      <Column>
        <Box
          className="reason-selector-selection"
          sx={{ '& label:has(:checked) .MuiFormControlLabel-label': { fontWeight: 'bold' } }}
        >
          <RadioField
            name="selector-group-1"
            label={t('availability:reasonTitle')}
            selectOptions={reasons.map((value) => ({ value, label: t(`availability:${value}`) }))}
            value={reason}
            onChange={choose}
          />
        </Box>
        {hasRepeatEveryWeek && !single.includes(reason) && (
          <FormField
            inputType="switch"
            label={t(`availability:${hasRepeatName}`)}
            switchProps={getSwitchLabels(t)}
            value={isRepeated}
            onChange={() => setRepeated(!isRepeated)}
          />
        )}
        <ActionButton size="small" fullWidth={false} onClick={save} sx={{ justifySelf: 'start' }}>
          {t('save')}
        </ActionButton>
      </Column>
    </PageLayout>
  )
}
