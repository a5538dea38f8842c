/*
 * Shows a form with the mailing address from the user's data, checks the city and the state, and
 * passes the submitted values on to the flow's next step. Which fields appear is up to
 * useConfiguredFields, while the rules and the starting values are set here.
 */
import { object, string } from 'yup'
import { codeField } from '#/components/forms/masks.ts'
import { validationText } from '#/components/forms/schema.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { heading, rich, runs } from '#/onboarding/kit/blocks.tsx'
import { FormStepPage, useConfiguredFields } from '#/onboarding/kit/FormStepPage.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'

const ns = ['onboardingPayment', 'validation', 'onboardingCommon']

/**
 * The city is trimmed first, so blanks alone count as empty. The state passes in either case, 'ny'
 * like 'NY', but 'N1' fails. The address lines have no rule here.
 */
const rules = object({
  city: string().trim().required(),
  state: string()
    .required()
    .matches(/^[a-z]{2}$/i, validationText('stateShouldHave2letters')),
})

const fieldSettings = { state: codeField() }

/** Where the checks are sent: the address that is known, until it is corrected. */
function PaymentMethodPaperCheckStep(flow: OnboardingProps) {
  const { addressLine1, addressLine2, city, state } = flow.userData
  return (
    <FormStepPage
      ns={ns}
      keys="onboardingPayment:paperCheck"
      flow={flow}
      look="detail"
      onBack={() => flow.goBack('PAYMENT_METHOD')}
      footer="button"
      form={{
        fields: useConfiguredFields(ns, FeatureName.OnboardingPaperCheck, fieldSettings),
        formValidationSchema: rules,
        initialValues: { addressLine1, addressLine2, city, state },
      }}
      onSubmit={flow.changeToNextStep}
    >
      {rich('.text', ...runs(2))}
      {heading('.confirmYourMailingAddress')}
    </FormStepPage>
  )
}

export { PaymentMethodPaperCheckStep as PAYMENT_METHOD_PAPERCHECK }
