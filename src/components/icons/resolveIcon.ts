import { type AnimationEntry, AnimationRegistry } from '#/components/icons/animations.ts'
import { type Drawing, IconRegistry } from '#/components/icons/drawings.tsx'
import type { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIconMap } from '#/components/icons/tenantIcons.ts'
import { getStoredTenantId } from '#/store/storage.ts'

interface ResolvedIcon {
  drawing?: Drawing
  animation?: AnimationEntry
}

/** The tenant's picture for a key: a drawing, an animation, or neither. */
export const resolveIcon = (
  key?: IconKey,
  tenantId: string | number | undefined = getStoredTenantId(),
): ResolvedIcon => {
  const entry = key && tenantId ? TenantIconMap.icons[tenantId]?.[key] : undefined
  if (!entry) return {}
  if (entry.type === 'SVG') return { drawing: IconRegistry[entry.name] }
  const animation = AnimationRegistry[entry.name]
  if (!animation) console.warn(`Couldn't find icon Lottie Icon Props for icon ${key}`)
  return { animation }
}
