/*
 * Sets which parts of a job application are shown. Tenant 117 differs in two of them: it shows the
 * red arrow and drops the cover letter menu.
 */
import type { ConfigurationEntry } from './entry.ts'

export const applyForJob: ConfigurationEntry = {
  feature: 'applyForJob',
  config: {
    showMenuCoverLetter: true,
    showWorkExperience: true,
    showWorkingHours: true,
    showReferenceID: false,
    showPostedDate: false,
    showCategory: false,
    showSubcategory: false,
    showStartDate: true,
    showRedArrow: false,
    showValidations: true,
  },
  tenants: { 117: { config: { showRedArrow: true, showMenuCoverLetter: false } } },
}
