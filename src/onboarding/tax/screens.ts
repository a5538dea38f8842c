import { screensByName } from '#/onboarding/kit/screens.tsx'
import { PaymentIntroStep, PaymentMethodNetworkStep, PaymentMethodStep } from '#/onboarding/tax/paymentMethod.tsx'
import { PaymentMethodDepositStep } from '#/onboarding/tax/PaymentMethodDepositStep.tsx'
import { PaymentMethodPaperCheckStep } from '#/onboarding/tax/PaymentMethodPaperCheckStep.tsx'
import { StateTaxAllowancesIlStep, StateTaxDeductionsIlStep } from '#/onboarding/tax/states/illinois.ts'
import {
  StateTaxDependentsMdStep,
  StateTaxExemptionMdStep,
  StateTaxFilingStatusMdStep,
} from '#/onboarding/tax/states/maryland.ts'
import { StateTaxStartStep } from '#/onboarding/tax/stateStart.ts'
import { StateTaxExemptionScStep } from '#/onboarding/tax/states/southCarolina.tsx'

export default screensByName({
  PAYMENT_INTRO: PaymentIntroStep,
  PAYMENT_METHOD: PaymentMethodStep,
  PAYMENT_METHOD_DEPOSIT: PaymentMethodDepositStep,
  PAYMENT_METHOD_NETWORK: PaymentMethodNetworkStep,
  PAYMENT_METHOD_PAPERCHECK: PaymentMethodPaperCheckStep,

  STATE_TAX_FORMS_START: StateTaxStartStep,
  STATE_TAX_FORMS_START_W4: StateTaxStartStep,

  STATE_TAX_FORMS_EXEMPTION_SC: StateTaxExemptionScStep,
  STATE_TAX_FORMS_DEDUCTIONS_IL: StateTaxDeductionsIlStep,
  STATE_TAX_FORMS_ALOWANCES_IL: StateTaxAllowancesIlStep,
  STATE_TAX_FORMS_FILING_STATUS_MD: StateTaxFilingStatusMdStep,
  STATE_TAX_FORMS_EXEMPTION_MD: StateTaxExemptionMdStep,
  STATE_TAX_FORMS_DEPENDENTS_MD: StateTaxDependentsMdStep,
})
