import type { Animation } from '#/components/icons/animation/animation.ts'
import { supportDocuments } from '#/components/icons/animation/documents/menuOfSupport.ts'
import { workDocuments } from '#/components/icons/animation/documents/menuOfWork.ts'
import { statusDocuments } from '#/components/icons/animation/documents/status.ts'
import { tabDocuments } from '#/components/icons/animation/documents/tabs.ts'
import { tileDocuments } from '#/components/icons/animation/documents/tiles.ts'

/** What the registry's entries and the screens name. */
export const documents: Partial<Record<string, Animation>> = {
  ...statusDocuments,
  ...tabDocuments,
  ...tileDocuments,
  ...workDocuments,
  ...supportDocuments,
}
