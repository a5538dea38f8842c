/*
 * Gathers the finder's knowledge from the route, the store, the phone and the services, and lets
 * `viewOf` derive from it what is shown. The reads depend on one another: an address can be looked
 * up only after the map script has come, and nearby branches are asked for only once a position is
 * known and neither an address nor a search takes precedence.
 */
import { useState } from 'react'
import { useNavigate, useSearchParams } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { useWaitingForm } from '#/components/documents/waitingForm.ts'
import { useInnerView } from '#/components/hooks/useInnerView.ts'
import { useLeaveOnFailure } from '#/components/hooks/useLeaveOnFailure.ts'
import { useRead } from '#/components/hooks/useOwnRead.ts'
import { useBranchRoute } from '#/features/jobs/branches/branchRoute.ts'
import { viewOf } from '#/features/jobs/branches/finderView.ts'
import { findPlace, loadMaps, type Position } from '#/features/jobs/branches/maps.ts'
import { branchFallbackPosition, useCurrentPosition } from '#/features/jobs/branches/useCurrentPosition.ts'
import type { Branch } from '#/lib/records/branch.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { isGuest } from '#/store/roles.ts'
import { branch as slice } from '#/store/slices/branch.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/**
 * The comparison is by identity. It works because `useCurrentPosition` hands out the very
 * `branchFallbackPosition` object; a copy with the same numbers would keep its distances.
 */
const findNearby = async (tenantId: number, position: Position) => {
  const found = await apiService.fetchBranches(tenantId, { latitude: position.lat, longitude: position.lng })
  // How far they are from there means nothing to the user.
  return position === branchFallbackPosition ? found.map((one) => ({ ...one, distanceText: '' })) : found
}

/** Collects what the finder knows, and what it shows for that. */
export const useFinder = () => {
  const { state, backPath, openSearch } = useBranchRoute()
  const navigate = useNavigate()
  useWaitingForm()
  const dispatch = useAppDispatch()
  const tenantId = useAppSelector((store) => store.tenant.tenantId)
  const { branchesInformation: found, searchString } = useAppSelector((store) => store.branch)
  const own = useAppSelector((store) => (isGuest() ? null : (store.auth.userProfile?.branch as Branch | null)))
  const address = useSearchParams()[0].get('address')
  const { content: destination, ...way } = useInnerView<Position>()
  const [tapped, setTapped] = useState<Branch>()
  const position = useCurrentPosition()

  // `loadMaps` resolves to true, so `maps.data` serves as the sign that `google.maps` can be used,
  // which `findPlace` needs.
  const maps = useRead(tenantId && (() => loadMaps(tenantId)), '')
  const isKeyRefused = useAppSelector((store) => store.apiKeys.isMapKeyRefused)
  // The key can be refused long after the script has loaded, so loaded maps alone don't prove that
  // a map can be shown.
  const hasNoMap = isKeyRefused || maps.status === RequestStatus.error
  const place = useRead(maps.data && address && (() => findPlace(address)), address ?? '')

  const isAround = position && tenantId && !address && !searchString
  const nearby = useRead(isAround && (() => findNearby(tenantId, position)), `${position?.lat} ${position?.lng}`)
  useLeaveOnFailure(nearby, () => navigate(backPath, { replace: true }))

  // The tapped branch has to go too, or `viewOf` would keep its card open and add it to the nearby
  // branches.
  const endSearch = () => {
    setTapped(undefined)
    dispatch(slice.actions.setSearchString(''))
  }
  // Null means that the place will not be known, undefined that it is not known yet. Without a map
  // there is no geocoder to ask, so null ends `isLoading` instead of leaving the page to wait for
  // a center.
  const addressLocation = address && hasNoMap ? null : place.data
  const known = { position, address, addressLocation, searchString }
  const branches = { found, nearby: nearby.data, tapped, chosen: state.branch, own }
  const view = viewOf({ ...known, ...branches, destination })
  return {
    ...known,
    view,
    backPath,
    hasNoMap,
    hasMap: Boolean(maps.data) && !hasNoMap,
    isLoading: addressLocation !== null && !(view.center && (maps.data || hasNoMap)),
    /** The app can't show the way itself. */
    leadsOutside: hasNoMap || position === branchFallbackPosition,
    changeSearch: searchString ? endSearch : openSearch,
    setTapped,
    openWay: way.open,
    closeWay: way.close,
  }
}
