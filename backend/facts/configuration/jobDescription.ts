/*
 * Sets which details of a job are shown, the same for every tenant and role, as it has no
 * differences.
 */
import type { ConfigurationEntry } from './entry.ts'

export const jobDescription: ConfigurationEntry = {
  feature: 'jobDescription',
  config: {
    showWorkingHours: true,
    showReferenceID: true,
    showPostedDate: true,
    showCategory: true,
    showSubcategory: false,
    showStartDate: true,
    showShare: true,
    path: '/job',
    showSalaryFor: 'NAM',
  },
}
