let latest = {}

/**
 * Whoever holds the phone decides who is in: by a sign-in, a sign-out, a finger, or going on as a guest. Only the latest
 * decision counts, whatever is answered late: what this returns tells whether it still is. Waiting elsewhere is none.
 */
export const decide = () => {
  const own = {}
  latest = own
  return () => latest === own
}
