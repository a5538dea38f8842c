import { screensByName } from '#/onboarding/kit/screens.tsx'
import { StateTaxExemptionScStep } from '#/onboarding/tax/southCarolina.tsx'

export default screensByName({
  STATE_TAX_FORMS_EXEMPTION_SC: StateTaxExemptionScStep,
})
