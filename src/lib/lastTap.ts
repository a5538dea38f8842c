import { currentRoute } from '#/lib/addresses.ts'

let last = {}

/**
 * For a tap that leads on later. What this returns tells whether it still may: not once something else has been tapped, nor
 * when its user has gone elsewhere.
 */
export const noteTap = () => {
  const own = {}
  const route = currentRoute()
  last = own
  return () => last === own && currentRoute() === route
}
