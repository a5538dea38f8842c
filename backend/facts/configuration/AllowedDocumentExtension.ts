/*
 * Accepts pdf, jpg and png files for event request documents, and turns the feature off for tenant
 * 196.
 */
import type { AllowedDocumentExtensionConfig } from '#/lib/records/workConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

export const allowedDocumentExtension: ConfigurationEntry = {
  feature: 'AllowedDocumentExtension',
  config: {
    documentFileTypes: { eventRequestDocuments: ['pdf', 'jpg', 'png'] },
  } satisfies AllowedDocumentExtensionConfig,
  tenants: { 196: { isEnabled: false } },
}
