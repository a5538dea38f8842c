const verifierKey = 'codeVerifier'
const verifierLength = 43

const base64Url = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replace(/=+$/, '')

export const challengeOf = async (verifier: string) =>
  base64Url(new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(verifier))))

export const makeVerifier = () =>
  base64Url(crypto.getRandomValues(new Uint8Array(verifierLength))).slice(0, verifierLength)

/** Makes the proof of one sign-in: keeps its verifier for the code exchange and answers its challenge. */
export const startProof = async () => {
  const verifier = makeVerifier()
  const challenge = await challengeOf(verifier)
  sessionStorage.setItem(verifierKey, verifier)
  return challenge
}

export const hasCodeVerifier = () => Boolean(sessionStorage.getItem(verifierKey))

/** Hands the verifier out once: a code can be exchanged a single time. */
export const takeCodeVerifier = () => {
  const verifier = sessionStorage.getItem(verifierKey)
  sessionStorage.removeItem(verifierKey)
  return verifier ?? ''
}
