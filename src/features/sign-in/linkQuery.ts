/** The parameters of a link that the backend has e-mailed, as written there: its codes are not decoded. */
export const readLinkQuery = (search: string) =>
  Object.fromEntries(
    search
      .slice(1)
      .split('&')
      .filter(Boolean)
      .map((pair) => {
        const at = pair.indexOf('=')
        return at < 0 ? [pair, ''] : [pair.slice(0, at), pair.slice(at + 1)]
      }),
  ) as Partial<Record<string, string>>
