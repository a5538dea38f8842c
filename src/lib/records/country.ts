/**
 * A country; the calling code may be missing, so check first.
 */
export interface Country {
  id: string | number
  name: string
  code: string
  callingCode?: string
}
