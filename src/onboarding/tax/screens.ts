import { screensByName } from '#/onboarding/kit/screens.tsx'
import { PaymentTermsStep, PaymentWotcStep, PaymentYearEndTaxStep } from '#/onboarding/tax/consents.tsx'
import { PaymentDependentsStep, PaymentOtherAdjustmentsStep } from '#/onboarding/tax/federalForm.tsx'
import { PaymentFilingStatusStep, StateTaxFilingStatusStep } from '#/onboarding/tax/filingStatus.ts'
import { PaymentIntroStep, PaymentMethodNetworkStep, PaymentMethodStep } from '#/onboarding/tax/paymentMethod.tsx'
import { PaymentMethodDepositStep } from '#/onboarding/tax/PaymentMethodDepositStep.tsx'
import { PaymentMethodPaperCheckStep } from '#/onboarding/tax/PaymentMethodPaperCheckStep.tsx'
import { StateTaxArizonaStep } from '#/onboarding/tax/states/arizona.tsx'
import { StateTaxDependentsArStep } from '#/onboarding/tax/states/arkansas.tsx'
import { StateTaxAllowancesCaStep } from '#/onboarding/tax/states/california.ts'
import { StateTaxFilingStatusCtStep, StateTaxOtherAdjustmentsCtStep } from '#/onboarding/tax/states/connecticut.tsx'
import {
  StateTaxAdditionalAllowancesDcStep,
  StateTaxAllowancesDcStep,
  StateTaxExemptionDcStep,
} from '#/onboarding/tax/states/districtOfColumbia.ts'
import { StateTaxAdjustmentsHiStep, StateTaxFilingStatusHiStep } from '#/onboarding/tax/states/hawaii.ts'
import {
  StateTaxAdjustmentsGaStep,
  StateTaxDependentsExtendedStep,
  StateTaxExemptionGaStep,
  StateTaxFilingStatusGaStep,
} from '#/onboarding/tax/states/georgia.ts'
import { StateTaxAllowancesIlStep, StateTaxDeductionsIlStep } from '#/onboarding/tax/states/illinois.ts'
import {
  StateTaxAdditionalWithholdingsInStep,
  StateTaxWithholdingExemptionsInStep,
} from '#/onboarding/tax/states/indiana.ts'
import { StateTaxExemptionIaStep, StateTaxNotExemptIaStep } from '#/onboarding/tax/states/iowa.ts'
import { StateTaxStepKaStep } from '#/onboarding/tax/states/kansas.ts'
import { StateTaxExemption3KyStep, StateTaxFilingStatusKyStep } from '#/onboarding/tax/states/kentuckyExemptions.ts'
import { StateTaxLaStep } from '#/onboarding/tax/states/louisiana.ts'
import { StateTaxSpecificInputsMeStep } from '#/onboarding/tax/states/maine.ts'
import {
  StateTaxExemption1KyStep,
  StateTaxExemption2KyStep,
  StateTaxExemption4KyStep,
  StateTaxExemptionKyStep,
} from '#/onboarding/tax/states/kentucky.ts'
import {
  StateTaxDependentsMdStep,
  StateTaxExemptionMdStep,
  StateTaxFilingStatusMdStep,
} from '#/onboarding/tax/states/maryland.ts'
import { StateTaxExemptionMaStep, StateTaxOtherAdjustmentsMaStep } from '#/onboarding/tax/states/massachusetts.ts'
import { StateTaxMiStep } from '#/onboarding/tax/states/michigan.ts'
import {
  StateTaxAllowancesAndExemptionMnStep,
  StateTaxFilingStatusMnStep,
  StateTaxOtherAdjustmentsMnStep,
} from '#/onboarding/tax/states/minnesota.ts'
import { StateTaxFilingStatusMsStep, StateTaxStep2MsStep } from '#/onboarding/tax/states/mississippi.tsx'
import { StateTaxFilingStatusMoStep, StateTaxStep2MoStep } from '#/onboarding/tax/states/missouri.ts'
import { StateTaxAllowancesNjStep } from '#/onboarding/tax/states/newJersey.ts'
import { StateTaxAdjustmentsNcStep } from '#/onboarding/tax/states/northCarolina.ts'
import {
  StateTaxAdjustmentsNyStep,
  StateTaxDependentsNyStep,
  StateTaxQuestionsNyStep,
} from '#/onboarding/tax/states/newYork.ts'
import { StateTaxDependentsOhStep, StateTaxExemptionOhStep } from '#/onboarding/tax/states/ohio.tsx'
import { StateTaxFilingStatusOrStep, StateTaxWithholdingExemptionOrStep } from '#/onboarding/tax/states/oregon.tsx'
import { StateTaxStartPaStep } from '#/onboarding/tax/states/pennsylvania.ts'
import { StateTaxAllowancesRiStep, StateTaxExemptionStatusRiStep } from '#/onboarding/tax/states/rhodeIsland.ts'
import { StateTaxSpecificInputsWvStep, StateTaxStartWvStep } from '#/onboarding/tax/states/westVirginia.ts'
import { StateTaxAdjustmentsStep, StateTaxDependentsStep } from '#/onboarding/tax/stateForm.tsx'
import { StateTaxStartStep } from '#/onboarding/tax/stateStart.ts'
import { StateTaxExemptionScStep } from '#/onboarding/tax/states/southCarolina.tsx'
import { StateTaxSpecificInputsVtStep } from '#/onboarding/tax/states/vermont.ts'
import { StateTaxAdditionalWithholdingVaStep, StateTaxExemptionVaStep } from '#/onboarding/tax/states/virginia.ts'
import { StateTaxAllowancesWtStep, StateTaxFilingStatusWtStep } from '#/onboarding/tax/states/wisconsin.ts'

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
  STATE_TAX_FORMS_START_PA: StateTaxStartPaStep,
  STATE_TAX_FORMS_START_WV: StateTaxStartWvStep,
  STATE_TAX_FORMS_SPECIFIC_INPUTS_WV: StateTaxSpecificInputsWvStep,
  STATE_TAX_FORMS_ALOWANCES_RI: StateTaxAllowancesRiStep,
  STATE_TAX_FORMS_EXEMPTION_STATUS_RI: StateTaxExemptionStatusRiStep,
  STATE_TAX_FORMS_FILLING_STATUS_OR: StateTaxFilingStatusOrStep,
  STATE_TAX_FORMS_WITHOLDING_EXEMPTION_OR: StateTaxWithholdingExemptionOrStep,
  STATE_TAX_FORMS_EXEMPTION_KY: StateTaxExemptionKyStep,
  STATE_TAX_FORMS_EXEMPTION_1_KY: StateTaxExemption1KyStep,
  STATE_TAX_FORMS_EXEMPTION_2_KY: StateTaxExemption2KyStep,
  STATE_TAX_FORMS_EXEMPTION_4_KY: StateTaxExemption4KyStep,
  STATE_TAX_FORMS_ARIZONA: StateTaxArizonaStep,
  STATE_TAX_FORMS_EXEMPTION_SC: StateTaxExemptionScStep,
  STATE_TAX_FORMS_DEDUCTIONS_IL: StateTaxDeductionsIlStep,
  STATE_TAX_FORMS_ALOWANCES_IL: StateTaxAllowancesIlStep,
  STATE_TAX_FORMS_FILING_STATUS_MD: StateTaxFilingStatusMdStep,
  STATE_TAX_FORMS_EXEMPTION_MD: StateTaxExemptionMdStep,
  STATE_TAX_FORMS_DEPENDENTS_MD: StateTaxDependentsMdStep,
  STATE_TAX_FORMS_ALOWANCES_DC: StateTaxAllowancesDcStep,
  STATE_TAX_FORMS_ADITIONAL_ALOWANCES_DC: StateTaxAdditionalAllowancesDcStep,
  STATE_TAX_FORMS_EXEMPTION_DC: StateTaxExemptionDcStep,
  STATE_TAX_FORMS_EXEMPTION_3_KY: StateTaxExemption3KyStep,
  STATE_TAX_FORMS_FILING_STATUS_KY: StateTaxFilingStatusKyStep,
  STATE_TAX_FORMS_STEP_KA: StateTaxStepKaStep,
  STATE_TAX_FORMS_ALLOWANCES_NJ: StateTaxAllowancesNjStep,
  STATE_TAX_FORMS_LA: StateTaxLaStep,
  STATE_TAX_FORMS_MI: StateTaxMiStep,
  STATE_TAX_FORMS_SPECIFIC_INPUTS_ME: StateTaxSpecificInputsMeStep,
  STATE_TAX_FORMS_SPECIFIC_INPUTS_VT: StateTaxSpecificInputsVtStep,
  STATE_TAX_FORMS_EXEMPTION_VA: StateTaxExemptionVaStep,
  STATE_TAX_FORMS_ADDITIONAL_WITHHOLDING_VA: StateTaxAdditionalWithholdingVaStep,
  STATE_TAX_FORMS_FILLING_STATUS_MS: StateTaxFilingStatusMsStep,
  STATE_TAX_FORMS_STEP_2_MS: StateTaxStep2MsStep,
  STATE_TAX_FORMS_ALOWANCES_CA: StateTaxAllowancesCaStep,
  STATE_TAX_FORMS_FILING_STATUS_HI: StateTaxFilingStatusHiStep,
  STATE_TAX_FORMS_ADJUSTMENTS_HI: StateTaxAdjustmentsHiStep,
  STATE_TAX_FORMS_FILLING_STATUS_WT: StateTaxFilingStatusWtStep,
  STATE_TAX_FORMS_ALLOWANCES_WT: StateTaxAllowancesWtStep,
  STATE_TAX_FORMS_WITHOLDING_EXEMPTIONS_IN: StateTaxWithholdingExemptionsInStep,
  STATE_TAX_FORMS_ADDITIONAL_WITHOLDINGS_IN: StateTaxAdditionalWithholdingsInStep,
  STATE_TAX_FORMS_EXEMPTION_IA: StateTaxExemptionIaStep,
  STATE_TAX_FORMS_NOT_EXEMPT_IA: StateTaxNotExemptIaStep,
  STATE_TAX_FORMS_FILLING_STATUS_MO: StateTaxFilingStatusMoStep,
  STATE_TAX_FORMS_STEP_2_MO: StateTaxStep2MoStep,
  STATE_TAX_FORMS_FILING_STATUS_CT: StateTaxFilingStatusCtStep,
  STATE_TAX_FORMS_OTHER_ADJUSTMENTS_CT: StateTaxOtherAdjustmentsCtStep,
  STATE_TAX_FORMS_FILING_STATUS_MN: StateTaxFilingStatusMnStep,
  STATE_TAX_FORMS_ALLOWANCES_AND_EXEMPTION_MN: StateTaxAllowancesAndExemptionMnStep,
  STATE_TAX_FORMS_OTHER_ADJUSTMENTS_MN: StateTaxOtherAdjustmentsMnStep,
  STATE_TAX_FORMS_EXEMPTION_MA: StateTaxExemptionMaStep,
  STATE_TAX_FORMS_OTHER_ADJUSTMENTS_MA: StateTaxOtherAdjustmentsMaStep,
})
