/** Where the app's own pictures lie. */
export const imagesBasePath = './images'

export const isAbsoluteUrl = (address: string, pattern = /^https?:\/\//) => pattern.test(address)

/** Restarts the web app at its start route with a fresh store. */
export const reloadApp = () => window.location.assign('./index.html')

/** The route without its parameters: they can hold reset, confirmation and authorization codes. */
export const currentRoute = (hash = window.location.hash) => hash.replace(/^#/, '').split(/[?#]/)[0]!

export const isAtStart = () => ['/', ''].includes(currentRoute())
