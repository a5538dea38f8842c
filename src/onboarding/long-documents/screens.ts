import { screensByName } from '#/onboarding/kit/screens.tsx'
import { EmploymentHandbookStep } from '#/onboarding/long-documents/handbook.tsx'

export default screensByName({
  EMPLOYMENT_HANDBOOK: EmploymentHandbookStep,
  'paperwork-employment/handbook': EmploymentHandbookStep,
})
