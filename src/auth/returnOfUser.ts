/**
 * The start page has checked the user's fingerprint or face and sends them to the provider's landing, to be signed in
 * with the stored refresh token. The mark lives in memory and is used up: a link to that route signs nobody in.
 */
let isVerified = false

export const markVerifiedReturn = () => {
  isVerified = true
}

export const takeVerifiedReturn = () => {
  const was = isVerified
  isVerified = false
  return was
}
