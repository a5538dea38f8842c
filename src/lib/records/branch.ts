/** An office of the staffing company. */
export interface Branch {
  id: string
  /** Its name. */
  label?: string
  fullAddress?: string
  address?: string | null
  city?: string | null
  zipCode?: string | null
  phone?: string
  latitude?: number
  longitude?: number
  /** The opening hours, by the name of the weekday. */
  schedule?: Record<string, { start: string; end: string }>
  /** How far away it is, in words. */
  distanceText?: string
}
