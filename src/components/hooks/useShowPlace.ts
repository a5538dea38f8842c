import { useLocation, useNavigate } from 'react-router'
import { Environment } from '#/lib/environment.ts'
import { useAppSelector } from '#/store/store.ts'

interface Place {
  directions?: string
  latitude?: string
  longitude?: string
}

/**
 * What leads to a place: to the map service where the tenant uses that, else to the branch finder, which knows addresses
 * only. Nothing for a place that can't be shown.
 */
export const useShowPlace = ({ directions, latitude, longitude }: Place, { staysInApp = false } = {}) => {
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const usesMaps = useAppSelector((store) => store.featureConfiguration.branches?.useNativeNavigation) && !staysInApp
  const position = latitude && longitude ? `${latitude},${longitude}` : undefined

  if (usesMaps && (directions || position)) {
    const query = new URLSearchParams({ q: directions || position! })
    return () => window.location.replace(`${Environment.mapsAddress}/maps/?${query}`)
  }
  if (!directions) return undefined
  return () => navigate(`/branches?${new URLSearchParams({ address: directions })}`, { state: { backPath: pathname } })
}
