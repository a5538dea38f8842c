/** Base64 of a text whose characters each fit one byte; any other character throws. */
export const encodeBase64 = (text: string) => btoa(text)

export const decodeBase64 = (text: string) => atob(text)
