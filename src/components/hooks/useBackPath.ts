import { useLocation } from 'react-router'

/** Where the way back from a screen leads: what the link to it has named (`backPath` of its state), else the usual place. */
export function useBackPath(usual: string): string
export function useBackPath(): string | undefined
export function useBackPath(usual?: string) {
  const { backPath } = (useLocation().state ?? {}) as { backPath?: string }
  return backPath ?? usual
}
