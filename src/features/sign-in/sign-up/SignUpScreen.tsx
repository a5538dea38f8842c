/*
 * Shows the sign-up form with address, password and consents, and passes its values through the
 * store to the personal details page. The schema checks the fields and asks the backend whether
 * the address is free, so submit runs no check of its own. The form starts from the stored values
 * and mirrors what is typed in local state, which is written back before a link leads to another
 * page of the app. The tenant's configuration decides which consents appear and where their links
 * lead.
 */
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { boolean, object, ref, string } from 'yup'
import { errorNameOf } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import type { FormValues } from '#/components/forms/fieldDescription.ts'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { askOnce } from '#/components/forms/schema.ts'
import { newPasswordShape } from '#/components/password/newPassword.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { consentField } from '#/features/sign-in/sign-up/consents.tsx'
import { accountFields } from '#/features/sign-in/sign-up/signUpForm.ts'
import { SignUpPage } from '#/features/sign-in/sign-up/SignUpPage.tsx'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { setRedirect } from '#/store/redirect.ts'
import { accountCreate } from '#/store/slices/accountCreate.ts'
import { store, useAppDispatch, useAppSelector } from '#/store/store.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

/**
 * The flags decide which consents and links show. The three texts other than marketingLink are
 * addresses, and an empty one leads to a page of the app instead.
 */
interface SignUpConfig {
  hasMarketingConsent: boolean
  showMarketingHyperlink: boolean
  marketingLink: string
  termsOfUse: string
  privacyPolicy: string
  smsPreferencesReceivingText: string
  hasSmsPreferences: boolean
}

const ids = PageLocators.createAccount

/**
 * Shown both when the backend rejects the address and when the lookup fails.
 */
const notValid = 'validation:special:emailNotValid'

/** The address must be free in this tenant. */
const checkEmailAvailable = async (address: string) => {
  const { tenantId } = store.getState().tenant
  // Answers with a translation key for the problem, or with an empty string when the address is
  // free.
  return apiService.userVerifyEmail(tenantId!, address).then(
    (isTaken) => (isTaken ? 'validation:special:emailAlreadyExists' : ''),
    (error: unknown) => {
      // The backend knows such an address for none; any other failure says nothing about it.
      if (errorNameOf(error) === 'DataValidationError') return notValid
      throw error
    },
  )
}

/** The standard sign-up form; the personal details follow. */
export function SignUpScreen() {
  return <SignUpPage>{() => <SignUpForm />}</SignUpPage>
}

function SignUpForm() {
  const { t } = useTranslation(['account-creation', 'common', 'validation'])
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const config = useFeatureConfig<SignUpConfig>(FeatureName.SignUp)
  const security = useAppSelector((state) => state.featureConfiguration.security)
  // A snapshot from the first render: leaving the page and coming back mounts the form anew, which
  // then picks up what was stored.
  const [initialValues] = useState(() => store.getState().accountCreate.signUp)
  // Stays the same function across renders, so the schema that depends on it isn't rebuilt with
  // each keystroke.
  const [checkAddress] = useState(() => askOnce(checkEmailAvailable))
  const [typed, setTyped] = useState<FormValues>(initialValues)

  const schema = useMemo(
    () =>
      object({
        emailAddress: string()
          .required()
          .email()
          .test('available', async (value, { createError, options }) => {
            // An empty or malformed address passes this test, because the rules above already
            // report it and a request for it would be wasted.
            if (!value || !string().email().isValidSync(value)) return true
            // Without an answer the address isn't taken for free: the failure becomes a message,
            // and the form stays invalid.
            const problem = await checkAddress(value, options.context).catch(() => notValid)
            return problem ? createError({ message: t(problem) }) : true
          }),
        emailAddressConfirm: string()
          .required()
          .email()
          .oneOf([ref('emailAddress')], t('validation:special:emailMatch')),
        ...newPasswordShape(security, t),
        terms: boolean().oneOf([true]),
      }),
    [t, security, checkAddress],
  )

  /** The tenant's own page where it has one, else the app's, which needs what was typed to survive the way. */
  const open = (address: string | undefined, path: string) => () => {
    if (address) return openInAppBrowser(address)
    // Typed values lie over the initial ones, so a member that the form hasn't reported keeps its
    // earlier value. This must be stored before the navigation, which takes the form and its local
    // state away.
    dispatch(accountCreate.actions.setSignUp({ ...initialValues, ...typed }))
    return navigate(path, { state: { backPath: '/account/sign-up' } })
  }
  const { showMarketingHyperlink, marketingLink } = config
  // Needs both the flag and an address; otherwise the consent shows no extra link.
  const readOffers = showMarketingHyperlink && marketingLink ? () => openInAppBrowser(marketingLink) : undefined
  const submit = (values: FormValues) => {
    // Stored first, since the personal details page looks for the e-mail address on its first
    // render and returns here without it. The account is later made from the address, password and
    // SMS choice kept there.
    dispatch(accountCreate.actions.setSignUp(values as typeof initialValues))
    void navigate('/account/personal-details')
    setRedirect(dispatch, null, null)
  }

  // Only the terms are always asked. Without an address of its own, the link for SMS messages
  // opens the same page as the terms of use.
  return (
    <FormBuilder
      fields={[
        ...accountFields(
          {
            emailAddress: ids.aEmailId,
            emailAddressConfirm: ids.aConfirmEmailId,
            password: ids.aPassword,
            passwordConfirm: ids.aConfirmPassword,
          },
          t,
        ),
        ...(config.hasMarketingConsent ? [consentField({ name: 'marketing', readMore: readOffers }, t)] : []),
        consentField(
          {
            name: 'terms',
            id: ids.aTerms,
            links: [
              open(config.termsOfUse, '/account/terms-of-use'),
              open(config.privacyPolicy, '/account/privacy-policy'),
            ],
          },
          t,
        ),
        ...(config.hasSmsPreferences
          ? [
              consentField(
                {
                  name: 'smsPreferences',
                  id: ids.aSmsPreferences,
                  links: [open(config.smsPreferencesReceivingText, '/account/terms-of-use')],
                },
                t,
              ),
            ]
          : []),
      ]}
      formValidationSchema={schema}
      initialValues={initialValues}
      onStateUpdate={({ values }) => setTyped(values)}
      onSubmit={submit}
      isDirty={false}
      submitButton={{ id: ids.aContinueButton, buttonText: t('continueToPersonalDetails') }}
    />
  )
}
