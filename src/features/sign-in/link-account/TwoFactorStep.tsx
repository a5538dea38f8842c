/*
 * Renders an identity check with two ways to pass and reports the outcome through onProved or
 * onResult. The requests come from useEmployeeRecord and go through attempt, which hands them to
 * run. The employee id needs one request; the e-mail way needs two, one that has a code sent and
 * one that checks it, with isCodeSent switching the lower part of the screen between them. A
 * refused proof goes to onResult, while a request that throws, or a code that couldn't be sent,
 * shows an error within the step.
 */
import Button from '@mui/material/Button'
import FormControlLabel from '@mui/material/FormControlLabel'
import RadioGroup from '@mui/material/RadioGroup'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { trackErrorTrace } from '#/api/reports/errorReporting.ts'
import { RoundRadio } from '#/components/controls/RoundRadio.tsx'
import { withoutSeparators } from '#/components/forms/masks.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { StepError } from '#/features/sign-in/link-account/StepError.tsx'
import type { StepProps } from '#/features/sign-in/link-account/stepProps.ts'
import { joinDigits } from '#/lib/fields.ts'
import { useEmployeeRecord } from '#/features/sign-in/link-account/useEmployeeRecord.ts'

/** Proves that the record is the user's own: by the employee id, or by a code sent to the record's address. */
export function TwoFactorStep({ run, onResult, onProved }: StepProps & { onProved: () => void }) {
  const { t } = useTranslation(['link-account', 'common'])
  const navigate = useNavigate()
  const record = useEmployeeRecord()
  const [method, setMethod] = useState('employeeId')
  const [employeeId, setEmployeeId] = useState('')
  // Stays true once set, so someone who switches to the employee id and back finds the code field
  // again without another code being sent.
  const [isCodeSent, setCodeSent] = useState(false)
  const [code, setCode] = useState('')
  const [errorKey, setErrorKey] = useState<string>()
  // The record may lack otpEmail; the fallback keeps the translations from being given undefined.
  const email = record.otpEmail ?? ''

  // The state holds the key and not the text, so the message is translated anew on each render and
  // follows a change of language. The trace gets the text as it reads now.
  const fail = (key: string) => {
    setErrorKey(key)
    trackErrorTrace(t(key))
  }
  // Wraps each request of this step. The catch sits inside the work given to run, so that promise
  // resolves even when a request is rejected.
  const attempt = (work: () => Promise<unknown>) =>
    run(async () => {
      // Clears the message of the former try first, so that it doesn't stand above a request that
      // is still running.
      setErrorKey(undefined)
      await work().catch(() => fail('2fa.errors.unknown'))
    })

  // Serves both ways: with the employee id it can finish the step, with the e-mail it only has the
  // code sent. The render after setCodeSent then swaps this button for the one that calls
  // submitCode.
  const submit = () =>
    attempt(async () => {
      if (method === 'employeeId') {
        if (await record.provesEmployeeId(joinDigits(employeeId.trim()))) onProved()
        else onResult('wrongEmployeeId')
      } else if (await record.sendCode()) setCodeSent(true)
      else fail('2fa.errors.unableToCreateOtp')
    })
  const submitCode = () =>
    attempt(async () => {
      // Returning here keeps a wrong code from reaching ensureLogin, which may create an account.
      if (!(await record.provesCode(withoutSeparators(code)))) return onResult('wrongCode')
      // Must succeed before onProved: if it is rejected, attempt shows the general error and the
      // step isn't reported as proved.
      await record.ensureLogin()
      onProved()
    })

  return (
    <>
      <AppTypography component="h2" variant="h2" sx={{ paddingTop: '1rem' }}>
        {t('2fa.verifyHeader')}
      </AppTypography>
      {errorKey && <StepError text={t(errorKey)} />}
      <AppTypography variant="body2">{t('2fa.verifyText', { email })}</AppTypography>
      <RadioGroup value={method} onChange={(event) => setMethod(event.target.value)} sx={{ padding: '1rem 0' }}>
        <FormControlLabel value="employeeId" control={<RoundRadio />} label={t('2fa.employeeIdOption')} />
        <TextField
          name="employeeId"
          label={t('2fa.employeeIdOption')}
          helperText={t('2fa.employeeIdOptionHelp')}
          value={employeeId}
          disabled={method !== 'employeeId'}
          onChange={(event) => setEmployeeId(event.target.value)}
        />
        <FormControlLabel
          value="otpEmail"
          control={<RoundRadio />}
          label={t('2fa.emailOption', { email })}
          sx={{ paddingTop: '1rem' }}
        />
        <AppTypography variant="caption">{t('2fa.emailOptionHelp')}</AppTypography>
      </RadioGroup>
      {isCodeSent && method === 'otpEmail' ? (
        <>
          <AppTypography variant="subtitle2">{t('2fa.otpSent')}</AppTypography>
          <AppTypography variant="body2">{t('2fa.otpSentNotice')}</AppTypography>
          <TextField
            label={t('2fa.otpCode')}
            value={code}
            onChange={(event) => setCode(event.target.value)}
            slotProps={{ htmlInput: { inputMode: 'numeric', autoComplete: 'one-time-code' } }}
            sx={{ margin: '1rem 0' }}
          />
          <Button variant="contained" size="large" disabled={!code.trim()} onClick={submitCode}>
            {t('2fa.submitPin')}
          </Button>
        </>
      ) : (
        <Button
          variant="contained"
          size="large"
          disabled={method === 'employeeId' && !employeeId.trim()}
          onClick={submit}
        >
          {t('common:submit')}
        </Button>
      )}
      <Button variant="outlined" size="large" onClick={() => void navigate(-1)} sx={{ marginTop: '1rem' }}>
        {t('common:cancel')}
      </Button>
    </>
  )
}
