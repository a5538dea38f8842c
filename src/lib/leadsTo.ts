/** Whether the address is the row's, as far as its path goes; a segment with a colon fits any. */
export const leadsTo = ({ path, exact }: { path: string; exact?: boolean }, pathname: string) => {
  const [wanted, given] = [path.split('/'), pathname.split('/')]
  const fits = wanted.every((segment, index) => segment === given[index] || (segment[0] === ':' && given[index]))
  return fits && (!exact || wanted.length === given.length)
}
