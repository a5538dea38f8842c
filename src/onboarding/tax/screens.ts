import { screensByName } from '#/onboarding/kit/screens.tsx'
import { PaymentTermsStep, PaymentWotcStep, PaymentYearEndTaxStep } from '#/onboarding/tax/consents.tsx'
import { PaymentDependentsStep, PaymentOtherAdjustmentsStep } from '#/onboarding/tax/federalForm.tsx'
import { PaymentFilingStatusStep, StateTaxFilingStatusStep } from '#/onboarding/tax/filingStatus.ts'
import { PaymentIntroStep, PaymentMethodNetworkStep, PaymentMethodStep } from '#/onboarding/tax/paymentMethod.tsx'
import { PaymentMethodDepositStep } from '#/onboarding/tax/PaymentMethodDepositStep.tsx'
import { PaymentMethodPaperCheckStep } from '#/onboarding/tax/PaymentMethodPaperCheckStep.tsx'
import { StateTaxDependentsArStep } from '#/onboarding/tax/states/arkansas.tsx'
import {
  StateTaxAdjustmentsGaStep,
  StateTaxDependentsExtendedStep,
  StateTaxExemptionGaStep,
  StateTaxFilingStatusGaStep,
} from '#/onboarding/tax/states/georgia.ts'
import { StateTaxAllowancesIlStep, StateTaxDeductionsIlStep } from '#/onboarding/tax/states/illinois.ts'
import {
  StateTaxDependentsMdStep,
  StateTaxExemptionMdStep,
  StateTaxFilingStatusMdStep,
} from '#/onboarding/tax/states/maryland.ts'
import { StateTaxAdjustmentsNcStep } from '#/onboarding/tax/states/northCarolina.ts'
import {
  StateTaxAdjustmentsNyStep,
  StateTaxDependentsNyStep,
  StateTaxQuestionsNyStep,
} from '#/onboarding/tax/states/newYork.ts'
import { StateTaxDependentsOhStep, StateTaxExemptionOhStep } from '#/onboarding/tax/states/ohio.tsx'
import { StateTaxAdjustmentsStep, StateTaxDependentsStep } from '#/onboarding/tax/stateForm.tsx'
import { StateTaxStartStep } from '#/onboarding/tax/stateStart.ts'
import { StateTaxExemptionScStep } from '#/onboarding/tax/states/southCarolina.tsx'

export default screensByName({
  PAYMENT_INTRO: PaymentIntroStep,
  PAYMENT_METHOD: PaymentMethodStep,
  PAYMENT_METHOD_DEPOSIT: PaymentMethodDepositStep,
  PAYMENT_METHOD_NETWORK: PaymentMethodNetworkStep,
  PAYMENT_METHOD_PAPERCHECK: PaymentMethodPaperCheckStep,
  PAYMENT_YEAR_END_TAX: PaymentYearEndTaxStep,
  PAYMENT_TERMS: PaymentTermsStep,
  PAYMENT_WOTC: PaymentWotcStep,
  PAYMENT_FILING_STATUS: PaymentFilingStatusStep,
  PAYMENT_DEPENDENTS: PaymentDependentsStep,
  dependents: PaymentDependentsStep,
  PAYMENT_OTHER_ADJUSTMENTS: PaymentOtherAdjustmentsStep,

  STATE_TAX_FORMS_START: StateTaxStartStep,
  STATE_TAX_FORMS_START_W4: StateTaxStartStep,
  STATE_TAX_FORMS_FILING_STATUS: StateTaxFilingStatusStep,
  STATE_TAX_FORMS_FILING_STATUSW4: StateTaxFilingStatusStep,
  STATE_TAX_FORMS_DEPENDENTS: StateTaxDependentsStep,
  STATE_TAX_FORMS_DEPENDENTSW4: StateTaxDependentsStep,
  STATE_TAX_FORMS_ADJUSTMENTS: StateTaxAdjustmentsStep,
  STATE_TAX_FORMS_OTHER_ADJUSTMENTSW4: StateTaxAdjustmentsStep,

  STATE_TAX_FORMS_DEPENDENTS_AR: StateTaxDependentsArStep,

  STATE_TAX_FORMS_FILING_STATUS_GA: StateTaxFilingStatusGaStep,
  STATE_TAX_FORMS_DEPENDENTS_EXTENDED: StateTaxDependentsExtendedStep,
  STATE_TAX_FORMS_ADJUSTMENTS_GA: StateTaxAdjustmentsGaStep,
  STATE_TAX_FORMS_EXEMPTION_GA: StateTaxExemptionGaStep,
  STATE_TAX_FORMS_ADJUSTMENTS_NC: StateTaxAdjustmentsNcStep,
  STATE_TAX_FORMS_QUESTIONS_NY: StateTaxQuestionsNyStep,
  STATE_TAX_FORMS_DEPENDENTS_NY: StateTaxDependentsNyStep,
  STATE_TAX_FORMS_ADJUSTMENTS_NY: StateTaxAdjustmentsNyStep,
  STATE_TAX_FORMS_DEPENDENTS_OH: StateTaxDependentsOhStep,
  STATE_TAX_FORMS_EXEMPTION_OH: StateTaxExemptionOhStep,
  STATE_TAX_FORMS_EXEMPTION_SC: StateTaxExemptionScStep,
  STATE_TAX_FORMS_DEDUCTIONS_IL: StateTaxDeductionsIlStep,
  STATE_TAX_FORMS_ALOWANCES_IL: StateTaxAllowancesIlStep,
  STATE_TAX_FORMS_FILING_STATUS_MD: StateTaxFilingStatusMdStep,
  STATE_TAX_FORMS_EXEMPTION_MD: StateTaxExemptionMdStep,
  STATE_TAX_FORMS_DEPENDENTS_MD: StateTaxDependentsMdStep,
})
