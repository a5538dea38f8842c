let last = {}

/** Of several things that were tapped in a row, only the last one leads on: what this returns tells whether it still is. */
export const noteTap = () => {
  const own = {}
  last = own
  return () => last === own
}
