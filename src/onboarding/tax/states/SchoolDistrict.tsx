/*
 * Takes the number of a school district and looks up its name while the person types. Each change
 * empties the name in the parent, and from three digits on the backend is asked. `latest` holds a
 * new object for each change, which lets find drop late answers, and lets leaving the field repeat
 * a lookup that an outage stopped.
 */
import TextField from '@mui/material/TextField'
import { useId, useRef, useState } from 'react'
import { isOutage } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { joinDigits } from '#/lib/fields.ts'
import { Question } from '#/onboarding/kit/controls.tsx'
import { useStepTexts } from '#/onboarding/kit/texts.tsx'
import { store } from '#/store/store.ts'

export interface District {
  districtNumber: string
  districtOfResidence: string
}

interface SchoolDistrictProps {
  number: string
  onChange: (district: Partial<District>) => void
}

/** A field for the number of a school district. The backend knows the name that belongs to it. */
export function SchoolDistrict({ number, onChange }: SchoolDistrictProps) {
  const id = useId()
  const { text } = useStepTexts()
  const [error, setError] = useState('')
  const latest = useRef({ number, hasFailed: false })

  const find = async () => {
    const asked = latest.current
    // Cleared before the call, so that leaving the field during this lookup doesn't start another.
    asked.hasFailed = false
    const { tenantId } = store.getState().tenant
    // Three outcomes are told apart below: a district, null for a failure that is no outage, and
    // undefined for an outage.
    const district = await apiService
      .onboardingValidateDistrictNumber(tenantId!, asked.number)
      // An outage says nothing about the number.
      .catch((error: unknown) => (isOutage(error) ? undefined : null))
    // If '123' has become '1234' in the meantime, `latest` holds another object and the answer for
    // '123' is dropped.
    if (asked !== latest.current) return
    asked.hasFailed = district === undefined
    if (district === undefined) return
    const name = district?.name ?? ''
    onChange({ districtOfResidence: name })
    setError(name ? '' : '.validCode')
  }
  const change = (typed: string) => {
    latest.current = { number: typed, hasFailed: false }
    // Number and name change together, so that an old name doesn't stand beside a new number.
    onChange({ districtNumber: typed, districtOfResidence: '' })
    if (typed.length < 3) setError('.errorMessage')
    else void find()
  }
  return (
    <Question id={id} text={text('.districtNumber')}>
      <TextField
        required
        value={number}
        onChange={({ target }) => change(joinDigits(target.value))}
        onBlur={() => latest.current.hasFailed && void find()}
        error={Boolean(error)}
        helperText={error && text(error)}
        slotProps={{ htmlInput: { 'aria-labelledby': id, inputMode: 'numeric', maxLength: 4 } }}
      />
    </Question>
  )
}
