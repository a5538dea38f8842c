/*
 * Shows a sign-up form with questions on work eligibility and decides where the user goes next.
 * With an identity provider the form has no password rules and leaves the address lookup to the
 * hand-off; without one, the address is looked up on blur and again on submit. A submit then leads
 * an ineligible user out of the sign-up, an eligible one to the personal details where these are
 * configured, and else to the provider. What is typed is mirrored in local state and written to
 * the store before the user leaves for the sign-in or the SMS terms.
 */
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { boolean, mixed, object, string } from 'yup'
import { apiService } from '#/api/apiService.ts'
import { findB2cSettings } from '#/auth/providerSignIn.ts'
import type { FormValues } from '#/components/forms/fieldDescription.ts'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { askOnce } from '#/components/forms/schema.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useMobileOnlyGuard } from '#/components/hooks/useMobileOnlyGuard.ts'
import { useSteady } from '#/components/hooks/useSteady.ts'
import { newPasswordShape } from '#/components/password/newPassword.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { consentField } from '#/features/sign-in/sign-up/consents.tsx'
import { handOffToProvider } from '#/features/sign-in/sign-up/handOffToProvider.ts'
import { accountFields } from '#/features/sign-in/sign-up/signUpForm.ts'
import { SignUpPage } from '#/features/sign-in/sign-up/SignUpPage.tsx'
import {
  type EligibilityConfig,
  eligibilityFields,
  isEligible,
  isYes,
} from '#/features/sign-in/sign-up/workEligibility.tsx'
import { FeatureName, type LoginConfig } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { setRedirect } from '#/store/redirect.ts'
import { accountCreate } from '#/store/slices/accountCreate.ts'
import { store, useAppDispatch, useAppSelector } from '#/store/store.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

/**
 * Keyed by the language code that i18n uses; a language may have no address.
 */
type ByLanguage = Partial<Record<string, string>>

const ids = PageLocators.createAccount

/** The sign-up form that asks whether the user may work, and where an identity provider may keep the account. */
export function SignUpCaScreen() {
  useMobileOnlyGuard()
  // The form must not mount before the frame has prepared the store, since it reads its initial
  // values from there only once.
  return <SignUpPage className="feature-account-creation-ca">{() => <SignUpCaForm />}</SignUpPage>
}

function SignUpCaForm() {
  const { t, i18n } = useTranslation(['account-creation', 'common', 'validation'])
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const isShown = useIsShown()
  const creation = useFeatureConfig<EligibilityConfig & { personalDetails: object }>(FeatureName.AccountCreation)
  const login = useFeatureConfig<LoginConfig>(FeatureName.Login)
  const links = useFeatureConfig<Record<'termsOfUse' | 'privacyPolicy' | 'workEligibility', ByLanguage>>(
    FeatureName.ExternalLinks,
  )
  const { hasMarketingConsent, hasSmsPreferences } = useFeatureConfig<Record<string, boolean>>(FeatureName.SignUp)
  const { security, localization } = useAppSelector((state) => state.featureConfiguration)
  // Read without a subscription, so later writes to the store don't change the initial values
  // under the user's hands.
  const [initialValues] = useState(() => store.getState().accountCreate.signUp)
  // Kept in state so that blur and submit go through the same wrapper in each render.
  const [isRegistered] = useState(() => askOnce(apiService.verifyNamEmailRegistered))
  const [typed, setTyped] = useState<FormValues>(initialValues)
  /** It survives the way to another page. */
  const keepTyped = useSteady(() => dispatch(accountCreate.actions.setSignUp({ ...initialValues, ...typed })))
  // Compares with what the field holds when the answer arrives, not with what it held when the
  // question was asked.
  const isStillTyped = useSteady((address: unknown) => address === typed.emailAddress)
  const hasProvider = Boolean(login.isIdpEnabled)

  const schema = useMemo(() => {
    const { password, passwordConfirm } = newPasswordShape(security, t)
    // Without configured symbols the rule passes. With "!#" the password "abc1!" meets it and
    // "abc1" doesn't; one matching character is enough.
    const symbols = security.requiredPasswordSymbols
    const own = {
      emailAddressConfirm: string().test(
        'match',
        t('validation:special:emailMatch'),
        (value, { parent }) =>
          (value ?? '').toLowerCase() === ((parent as FormValues).emailAddress as string | undefined)?.toLowerCase(),
      ),
      password: string()
        .required()
        .test(
          'symbols',
          t('validation:special:passwordRequirementsMatch', { symbols }),
          (value: string | undefined) =>
            !symbols || Array.from(value ?? '').some((character) => symbols.includes(character)),
        )
        .concat(password),
      passwordConfirm,
    }
    const yes = mixed().test('yes', isYes)
    const { hasWorkEligibility, isWorkEligibilityToggle, skipAgeVerification } = creation
    // Without hasWorkEligibility neither question is checked; skipAgeVerification drops only the
    // one about age. The terms must be switched on in either case.
    return object({
      emailAddress: string().required().email(),
      ...(!hasProvider && own),
      terms: boolean().oneOf([true]),
      ...(hasWorkEligibility && {
        // An unanswered question is answered by what follows.
        authorizeToWork: isWorkEligibilityToggle ? yes : mixed().test('yes', (answer) => !answer || isYes(answer)),
      }),
      ...(hasWorkEligibility && !skipAgeVerification && { ageConfirmation: yes }),
    })
  }, [t, security, creation, hasProvider])

  const openFor = (addresses: ByLanguage = {}) => {
    // The code must match exactly: an entry for "fr-CA" isn't used for "fr". Without an entry the
    // link does nothing.
    const address = addresses[i18n.language]
    return address && openInAppBrowser(address)
  }

  /** Leads whoever has an account already to the sign-in. True says that the form can go on with this address. */
  const checkAddress = async (address: unknown) => {
    // A failed lookup counts as an unknown address, so that a fault in the network doesn't keep
    // anyone from signing up. An empty address isn't looked up.
    const isKnown = Boolean(address) && (await isRegistered(address as string).catch(() => false))
    if (!isShown.current || !isStillTyped(address)) return false
    if (!isKnown) return true
    // Has to come before the navigation, so that the form is still filled when the user returns
    // from the sign-in.
    keepTyped()
    await navigate('/login', { state: { prefillEmail: address, redirectedFromSignUp: true } })
    return false
  }

  const submit = async (values: FormValues) => {
    // Asked again here because the check on blur may still be running or may have been dropped.
    if (!hasProvider && !(await checkAddress(values.emailAddress))) return
    setRedirect(dispatch, null, null)
    if (!isEligible(values, creation)) {
      // A language outside the tenant's list gets the "en-CA" page. A listed language without an
      // address opens nothing, and the user just goes to the start page.
      const isKnown = localization?.languages?.some(({ code }) => code === i18n.language)
      const address = links.workEligibility?.[isKnown ? i18n.language : 'en-CA']
      if (address) await openInAppBrowser(address)
      return void navigate('/')
    }
    if (creation.personalDetails) {
      // The next page reads the e-mail address from the store on its first render and sends the
      // user back here if there is none, so this comes before the navigation.
      dispatch(accountCreate.actions.setSignUp(values as typeof initialValues))
      return void navigate('/account/personal-details')
    }
    // isShown goes along because the hand-off waits for a lookup of its own and stops if the page
    // has been left by then.
    if (hasProvider && findB2cSettings(login)) await handOffToProvider(values, login, navigate, isShown)
  }

  const readSmsTerms = () => {
    keepTyped()
    return navigate('/account/sms-preferences', { state: { backPath: '/account/sign-up' } })
  }

  // The address field comes first in the list and is split off, as it alone gets a blur handler.
  const [emailField, ...ownFields] = accountFields(
    {
      emailAddress: ids.aCaEmailId,
      emailAddressConfirm: ids.aCaConfirmEmailId,
      password: ids.aCaPassword,
      passwordConfirm: ids.aCaConfirmPassword,
    },
    t,
    !hasProvider,
  )

  // The marketing consent is asked only with a provider, the SMS one wherever it is configured.
  return (
    <FormBuilder
      fields={[
        {
          ...emailField!,
          // The result isn't needed here: for a known address checkAddress navigates by itself.
          onBlurCallback: (_event, { field }) => void (!hasProvider && checkAddress(field.value)),
        },
        ...ownFields,
        consentField(
          {
            name: 'terms',
            id: ids.aCaTerms,
            links: [() => openFor(links.termsOfUse), () => openFor(links.privacyPolicy)],
          },
          t,
        ),
        ...(hasProvider && hasMarketingConsent ? [consentField({ name: 'marketing' }, t)] : []),
        ...(hasSmsPreferences
          ? [consentField({ name: 'smsPreferences', id: ids.aSmsPreferences, links: [readSmsTerms] }, t)]
          : []),
        ...eligibilityFields(creation, t),
      ]}
      formValidationSchema={schema}
      initialValues={initialValues}
      onStateUpdate={({ values }) => setTyped(values)}
      onSubmit={submit}
      isDirty={false}
      submitButton={{
        id: ids.aCaContinueButton,
        buttonText: t(hasProvider ? 'continue' : 'continueToPersonalDetails'),
      }}
    />
  )
}
