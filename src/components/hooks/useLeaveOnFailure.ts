import { useOnce } from '#/components/hooks/useOnce.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'

/** For pages that are nothing without what they read. */
export const useLeaveOnFailure = ({ data, status }: Read<unknown>, leave: () => unknown) => {
  const hasFailed = !data && status === RequestStatus.error
  useOnce(() => hasFailed && void leave(), hasFailed)
}
