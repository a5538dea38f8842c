/** A handler that calls a number or writes to an address; none without one. */
const leadTo = (scheme: string) => (target?: string | null) =>
  target ? () => window.location.assign(`${scheme}:${target}`) : undefined

export const callNumber = leadTo('tel')
export const writeTo = leadTo('mailto')
