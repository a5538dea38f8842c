import TextField from '@mui/material/TextField'
import { useId, useRef, useState } from 'react'
import { apiService } from '#/api/apiService.ts'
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
  const latest = useRef(number)
  const unanswered = useRef('')

  const find = async (districtNumber: string) => {
    unanswered.current = ''
    const { tenantId } = store.getState().tenant
    const district = await apiService.onboardingValidateDistrictNumber(tenantId!, districtNumber).catch(() => null)
    if (latest.current !== districtNumber) return
    if (!district) {
      unanswered.current = districtNumber
      return
    }
    onChange({ districtOfResidence: district.name ?? '' })
    setError(district.name ? '' : '.validCode')
  }
  const change = (districtNumber: string) => {
    latest.current = districtNumber
    onChange({ districtNumber, districtOfResidence: '' })
    if (districtNumber.length < 3) setError('.errorMessage')
    else void find(districtNumber)
  }
  return (
    <Question id={id} text={text('.districtNumber')}>
      <TextField
        required
        value={number}
        onChange={({ target }) => change(target.value)}
        onBlur={() => unanswered.current && void find(unanswered.current)}
        error={Boolean(error)}
        helperText={error && text(error)}
        slotProps={{ htmlInput: { 'aria-labelledby': id, inputMode: 'numeric', maxLength: 4 } }}
      />
    </Question>
  )
}
