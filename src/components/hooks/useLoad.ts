import { useOnce } from '#/components/hooks/useOnce.ts'

/** Starts a screen's request on its visit, and again when `cause` changes. The client reports a failure. */
export const useLoad = (load: () => Promise<unknown>, cause?: unknown) =>
  useOnce(() => void load().catch(() => undefined), cause)
