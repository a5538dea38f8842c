import { screensByName } from '#/onboarding/kit/screens.tsx'
import { StateTaxAllowancesIlStep, StateTaxDeductionsIlStep } from '#/onboarding/tax/states/illinois.ts'
import {
  StateTaxDependentsMdStep,
  StateTaxExemptionMdStep,
  StateTaxFilingStatusMdStep,
} from '#/onboarding/tax/states/maryland.ts'
import { StateTaxExemptionScStep } from '#/onboarding/tax/states/southCarolina.tsx'

export default screensByName({
  STATE_TAX_FORMS_EXEMPTION_SC: StateTaxExemptionScStep,
  STATE_TAX_FORMS_DEDUCTIONS_IL: StateTaxDeductionsIlStep,
  STATE_TAX_FORMS_ALOWANCES_IL: StateTaxAllowancesIlStep,
  STATE_TAX_FORMS_FILING_STATUS_MD: StateTaxFilingStatusMdStep,
  STATE_TAX_FORMS_EXEMPTION_MD: StateTaxExemptionMdStep,
  STATE_TAX_FORMS_DEPENDENTS_MD: StateTaxDependentsMdStep,
})
