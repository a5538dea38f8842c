import { type AnimationEntry, AnimationRegistry } from '#/components/icons/animations.ts'
import { type Drawing, IconRegistry } from '#/components/icons/drawings.tsx'
import type { IconKey } from '#/components/icons/iconKey.ts'
import { iconsOf } from '#/components/icons/tenantIcons.ts'
import { getStoredTenantId } from '#/store/storage.ts'

interface ResolvedIcon {
  drawing?: Drawing
  /** Without a document where the tenant names an animation that doesn't exist. */
  animation?: AnimationEntry
}

/** The tenant's picture for a key: a drawing, an animation, or neither. */
export const resolveIcon = (
  key?: IconKey,
  tenantId: string | number | undefined = getStoredTenantId(),
): ResolvedIcon => {
  const entry = key && tenantId ? iconsOf(tenantId)[key] : undefined
  if (!entry) return {}
  return entry.type === 'SVG'
    ? { drawing: IconRegistry[entry.name] }
    : { animation: AnimationRegistry[entry.name] ?? {} }
}

/** Whether the tenant shows a picture for a key; where it doesn't, a name takes its place or its room. */
export const hasIcon = (key?: IconKey) => {
  const { drawing, animation } = resolveIcon(key)
  return Boolean(drawing ?? animation?.document)
}
