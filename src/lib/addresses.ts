/** Where the app's own pictures lie. */
export const imagesBasePath = './images'

export const isAbsoluteUrl = (address: string, pattern = /^https?:\/\//) => pattern.test(address)

/** Restarts the web app at its start route with a fresh store. */
export const reloadApp = () => window.location.assign('./index.html')

/** The route with its parameters, from an address or its fragment. A slash or a lone question mark at its end means nothing. */
export const routeIn = (address: string) =>
  address.slice(address.indexOf('#') + 1).replace(/(?<=[^/])\/+(?=$|[?#])|\?$/g, '')

/** The route without its parameters: they can hold reset, confirmation and authorization codes. */
export const currentRoute = (hash = window.location.hash) => routeIn(hash).split(/[?#]/)[0]!

/** The parameters of a query or a fragment, each with its mark before it, as written there: codes are not decoded. */
export const readParameters = (text: string) =>
  Object.fromEntries(
    text
      .slice(1)
      .split('&')
      .filter(Boolean)
      .map((pair) => {
        const at = pair.indexOf('=')
        return at < 0 ? [pair, ''] : [pair.slice(0, at), pair.slice(at + 1)]
      }),
  ) as Partial<Record<string, string>>

export const isAtStart = () => ['/', ''].includes(currentRoute())
