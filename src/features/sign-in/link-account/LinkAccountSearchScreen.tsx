/*
 * Leads the user through linking an account to an employee record, one step at a time. The screen
 * holds the current step, and the steps report back through callbacks: the search form stores the
 * found record and opens the two-factor step, whose proof opens the confirmation. Any step can end
 * the flow with a result, which takes the place of the step. All steps share one run, and its busy
 * flag hides them behind a loading sign. Data passes between the steps through the linkAccount
 * slice, not through props.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate, useNavigate } from 'react-router'
import { AnalyticsAction } from '#/api/reports/analytics.ts'
import { apiService } from '#/api/apiService.ts'
import type { FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'
import { mergeFieldOverrides, translateFieldDescriptions } from '#/components/forms/fields.ts'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { digitsField, nameField, postCodeField, withoutSeparators } from '#/components/forms/masks.ts'
import { useAction } from '#/components/hooks/useAction.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { LinkAccountConfirmStep } from '#/features/sign-in/link-account/LinkAccountConfirmStep.tsx'
import {
  LinkAccountResultPanel,
  type LinkResult,
  linkResults,
  trackLink,
} from '#/features/sign-in/link-account/LinkAccountResultPanel.tsx'
import { StepError } from '#/features/sign-in/link-account/StepError.tsx'
import type { StepProps } from '#/features/sign-in/link-account/stepProps.ts'
import { TwoFactorStep } from '#/features/sign-in/link-account/TwoFactorStep.tsx'
import { FeatureName, type LocalizationConfig, type LoginConfig } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { linkAccount } from '#/store/slices/linkAccount.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/**
 * The outcomes are steps too, so a single state tells both where the user is and how it ended.
 */
type Step = 'search' | 'twoFactor' | 'confirm' | LinkResult

interface FormConfig {
  formFields: FormFieldDescription[]
  buttonLabel: string
}

/**
 * Fixed ids that let the two buttons be found on the page.
 */
const { aSubmitButton, aCancelButton } = PageLocators.linkAccountPageLocators

/** Links the user's account to their record as an employee: search, proof, confirmation. */
export function LinkAccountSearchScreen() {
  // Used by the header, the cancel button and the detour to the password page, so that each knows
  // the same way back.
  const backPath = useBackPath('/home')
  const { isIdpEnabled } = useFeatureConfig<LoginConfig>(FeatureName.Login)
  // Needed only where sign-in does not go through an identity provider; without it the search step
  // redirects to the page that asks for it.
  const password = useAppSelector((state) => state.linkAccount.password)
  const [step, setStep] = useState<Step>('search')
  // A failure leaves the step as it was.
  const [run, isBusy] = useAction()

  // The last panel empties the record, the password included, before it leaves.
  if (step === 'search' && !isIdpEnabled && !password)
    return <Navigate to="/link-account/confirm-password" state={{ backPath }} replace />

  const showResult = (result: LinkResult) => {
    // The cast is needed because not every row has an event: 'linked' reports on its button and
    // 'notLinked' reports nothing.
    trackLink((linkResults[result] as { event?: string }).event)
    setStep(result)
  }
  // While an action runs the column is hidden, not removed. The step stays mounted and keeps its
  // local state, such as the search form's error flag, which would be lost if it were taken out of
  // the tree.
  return (
    <PageLayout className="feature feature-link-account" header={plainHeader('link-account', { backPath })}>
      {isBusy && <LoadingIndicator />}
      <Column sx={{ display: isBusy ? 'none' : 'block', paddingTop: 0 }}>
        {step === 'search' && (
          <SearchForm run={run} onResult={showResult} onFound={() => setStep('twoFactor')} backPath={backPath} />
        )}
        {step === 'twoFactor' && <TwoFactorStep run={run} onResult={showResult} onProved={() => setStep('confirm')} />}
        {step === 'confirm' && <LinkAccountConfirmStep run={run} onResult={showResult} />}
        {step in linkResults && <LinkAccountResultPanel result={step as LinkResult} />}
      </Column>
    </PageLayout>
  )
}

/**
 * The part of the search reply that is read here. Each member can be missing.
 */
interface FoundRecord {
  isExpired?: boolean
  UserID?: string | null
  OTPEmail?: string | null
}

function SearchForm({ run, onResult, onFound, backPath }: StepProps & { onFound: () => void; backPath: string }) {
  const { t } = useTranslation(['link-account', 'common'])
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const asUser = useAsUser()
  const [hasFailed, setFailed] = useState(false)
  // Until a configuration supplies them, the form has no fields and its button is labelled
  // 'search'.
  const { formFields = [], buttonLabel = 'search' } = useFeatureConfig<FormConfig>('LinkAccountForm')
  const { postalCodeFormat } = useFeatureConfig<LocalizationConfig>(FeatureName.Localization)
  const { firstName, lastName, ssnSin, postalCode } = useAppSelector((state) => state.linkAccount.empDetails)
  // What an earlier search stored fills the form again. The slice says postalCode where the form's
  // field is named postCode, so the name is changed here and back again in find. These values also
  // settle isDirty below: it is true only when all four are empty.
  const initialValues = { firstName, lastName, ssnSin, postCode: postalCode }

  // Asks for the record and either reports a result or stores what the next steps need. It does
  // not catch errors; search does.
  const find = async (values: FormValues) => {
    const typed = values as typeof initialValues
    // Names lose the spaces around them, so ' Ann ' is sent and stored as 'Ann'. The postal code
    // goes on as it was typed.
    const details = {
      firstName: typed.firstName.trim(),
      lastName: typed.lastName.trim(),
      ssnSin: withoutSeparators(typed.ssnSin),
      postalCode: typed.postCode,
    }
    // The ids that asUser supplies come first, then the details under the names that the API
    // expects: ssnSin is sent as ssnContractorId.
    const record = (await asUser((...ids) =>
      apiService.linkAccountSearchAssociate(...ids, {
        firstName: details.firstName,
        lastName: details.lastName,
        postalCode: details.postalCode,
        ssnContractorId: details.ssnSin,
      }),
    )) as FoundRecord | undefined
    // Both early ends come before the dispatch, so a missing or expired record leaves the stored
    // details as they were.
    if (!record) return onResult('notFound')
    if (record.isExpired) return onResult('expired')
    // Has to come before onFound, since the following steps work from the stored record. Absent
    // ids and addresses are stored as null, never as undefined.
    dispatch(
      linkAccount.actions.setEmployeeDetails({
        ...details,
        userId: record.UserID ?? null,
        otpEmail: record.OTPEmail ?? null,
      }),
    )
    trackLink(AnalyticsAction.accountAuthentication)
    onFound()
  }
  // The form's submit handler; run marks the screen as busy for as long as the promise is pending.
  const search = (values: FormValues) =>
    run(async () => {
      // Takes away the message of an earlier try before the new one starts.
      setFailed(false)
      // A rejected request is caught here, so run sees a normal end and the form shows its own
      // message. The step stays at the search, and the user can submit again. A record that was
      // not found is no error and goes through onResult instead.
      await find(values).catch(() => setFailed(true))
    })

  return (
    <>
      <AppTypography variant="body2" sx={{ paddingTop: '1.5rem' }}>
        {t('verify.linkAccountText')}
      </AppTypography>
      <AppTypography variant="caption" component="p" sx={{ color: 'error.dark', padding: '0.5rem 0 1rem' }}>
        {t('verify.requiredFields')}
      </AppTypography>
      {hasFailed && <StepError text={t('2fa.errors.unknown')} />}
      <FormBuilder
        fields={translateFieldDescriptions(
          mergeFieldOverrides(formFields, {
            firstName: nameField(),
            lastName: nameField(),
            ssnSin: digitsField(),
            postCode: postCodeField(postalCodeFormat),
          }),
          t,
        )}
        initialValues={initialValues}
        onSubmit={search}
        isDirty={!Object.values(initialValues).some(Boolean)}
        submitButton={{ id: aSubmitButton, buttonText: t(`common:${buttonLabel}`) }}
      />
      <Button
        id={aCancelButton}
        variant="outlined"
        size="large"
        onClick={() => void navigate(backPath, { replace: true })}
        sx={{ marginTop: '1rem' }}
      >
        {t('common:cancel')}
      </Button>
    </>
  )
}
