/*
 * Maps the names that the routes carry to the screens of the long documents. The table is the
 * default export because the route table loads this module lazily as the bundle of its folder.
 */
import { screensByName } from '#/onboarding/kit/screens.tsx'
import { PaperworkCaAddendumStep } from '#/onboarding/long-documents/california.tsx'
import { EmploymentHandbookStep } from '#/onboarding/long-documents/handbook.tsx'
import { ClientFormCvsManualStep } from '#/onboarding/long-documents/manual.tsx'
import { PaperworkNyAddendumStep } from '#/onboarding/long-documents/newYork.tsx'
import { PaperworkContractStep } from '#/onboarding/long-documents/privacy.tsx'

/**
 * The handbook and the contract each stand under two names, a step key and a path-like one, and
 * both names must lead to the same screen.
 */
export default screensByName({
  EMPLOYMENT_HANDBOOK: EmploymentHandbookStep,
  'paperwork-employment/handbook': EmploymentHandbookStep,
  PAPERWORK_CONTRACT: PaperworkContractStep,
  'paperwork-employment/contractor': PaperworkContractStep,
  PAPERWORK_NY_ADDENDUM: PaperworkNyAddendumStep,
  PAPERWORK_CA_ADDENDUM: PaperworkCaAddendumStep,
  CLIENT_FORMS_CVS_MANUAL: ClientFormCvsManualStep,
})
