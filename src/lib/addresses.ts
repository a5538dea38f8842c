/** Where the app's own pictures lie. */
export const imagesBasePath = './images'

export const isAbsoluteUrl = (address: string, pattern = /^https?:\/\//) => pattern.test(address)

/** Everything but letters and digits; taken out of phone numbers and post codes before saving. */
export const specialCharactersPattern = /\s|_|\W/g

/** Turns a control's name into the element id of its page. */
export const makeIdPrefixer = (prefix: string) => (name: string) => `${prefix}_${name}`

/** Restarts the web app at its start route with a fresh store. */
export const reloadApp = () => window.location.assign('./index.html')
