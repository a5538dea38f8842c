import { useEffect, useState } from 'react'
import { apiService } from '#/api/apiService.ts'
import { useRead } from '#/components/hooks/useOwnRead.ts'
import { branch } from '#/store/slices/branch.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/**
 * Searches the branches near an address; without one it forgets the last search. What that finds is kept for the finder,
 * unless another search has begun or the page is left.
 */
export const useBranchSearch = () => {
  const dispatch = useAppDispatch()
  const tenantId = useAppSelector((store) => store.tenant.tenantId)
  const [{ address, number }, setSearch] = useState({ address: '', number: 0 })
  const { data: branches, status } = useRead(
    address && (() => apiService.fetchBranches(tenantId!, { address })),
    number,
  )
  useEffect(() => {
    if (!branches) return
    dispatch(branch.actions.setBranchesInformation(branches))
    dispatch(branch.actions.setSearchString(address))
  }, [dispatch, branches, address])

  const search = (text: string) => setSearch((last) => ({ address: text, number: last.number + 1 }))
  return { branches, status, search }
}
