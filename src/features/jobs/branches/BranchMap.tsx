import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type FinderView, positionOf } from '#/features/jobs/branches/finderView.ts'
import { findRoute, type Position } from '#/features/jobs/branches/maps.ts'
import { findExactPosition } from '#/features/jobs/branches/useCurrentPosition.ts'
import type { Branch } from '#/lib/records/branch.ts'

const usualZoom = 11

interface BranchMapProps {
  view: FinderView
  currentLocation?: Position
  onBranchClick: (branch: Branch) => void
}

/** The map itself, once its service is there. */
export function BranchMap({ view, currentLocation, onBranchClick }: BranchMapProps) {
  const { mode, center, place, branches } = view
  const box = useRef<HTMLDivElement>(null)
  const drawn = useRef<google.maps.Map>(undefined)
  const [map, setMap] = useState<google.maps.Map>()

  useEffect(() => {
    drawn.current ??= new google.maps.Map(box.current!, {
      zoom: usualZoom,
      mapTypeControlOptions: { mapTypeIds: [] },
      streetViewControl: false,
      fullscreenControl: false,
    })
    setMap(drawn.current)
  }, [])

  const { lat, lng } = center ?? {}
  useEffect(() => {
    if (lat !== undefined && lng !== undefined) map?.setCenter({ lat, lng })
  }, [map, lat, lng])

  return (
    <>
      <div id="map" ref={box} style={{ height: '100%' }} />
      {map && mode === 'address' && place && <Marker map={map} position={place} />}
      {map && mode === 'direction' && place && currentLocation && <Route map={map} from={currentLocation} to={place} />}
      {map &&
        branches.map((branch) => {
          const position = positionOf(branch)
          return (
            position && (
              <Marker
                key={branch.id}
                map={map}
                position={position}
                title={branch.label}
                onClick={() => onBranchClick(branch)}
              />
            )
          )
        })}
    </>
  )
}

interface MarkerProps {
  map: google.maps.Map
  position: Position
  title?: string
  onClick?: () => void
}

function Marker({ map, position: { lat, lng }, title, onClick }: MarkerProps) {
  const click = useEffectEvent(() => onClick?.())
  const isButton = Boolean(onClick)
  useEffect(() => {
    // Only a marker with an element of its own can be reached by keyboard.
    const marker = new google.maps.Marker({ map, position: { lat, lng }, title, optimized: false })
    if (isButton) marker.addListener('click', () => click())
    return () => marker.setMap(null)
  }, [map, lat, lng, title, isButton])
  return null
}

interface RouteProps {
  map: google.maps.Map
  /** As far as it is known: the way itself begins at the exact place, unless nobody tells that. */
  from: Position
  to: Position
}

/** The way by car. Until it is there, and where there is none, at least its end is marked. */
function Route({ map, from, to }: RouteProps) {
  const [hasRoute, setHasRoute] = useState(false)
  const [origin, destination] = [`${from.lat},${from.lng}`, `${to.lat},${to.lng}`]
  const ask = useEffectEvent(async () => findRoute(await findExactPosition(from), to))
  useEffect(() => {
    let isCurrent = true
    let route: google.maps.DirectionsRenderer | undefined
    void ask().then((directions) => {
      if (!isCurrent) return
      setHasRoute(Boolean(directions))
      if (directions) route = new google.maps.DirectionsRenderer({ map, directions })
    })
    return () => {
      isCurrent = false
      if (!route) return
      // To show all of it the map had gone further away.
      route.setMap(null)
      map.setZoom(usualZoom)
    }
  }, [map, origin, destination])
  return !hasRoute && <Marker map={map} position={to} />
}
