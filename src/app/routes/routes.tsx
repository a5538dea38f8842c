import type { RouteRow } from '#/components/RouteTable.tsx'
import { useAppSelector } from '#/store/store.ts'

function Bare() {
  const { tenantName } = useAppSelector((state) => state.tenant)
  return <p>{tenantName}</p>
}

export const rows: RouteRow[] = [{ path: '', screen: Bare }]
