interface Claims {
  sub?: string
  exp?: number
  iss?: string
  email?: string
  emails?: string[]
}

/** The claims of a token, unverified: only for one that came straight from its issuer. */
export const decodeJwt = (token: string): Claims => {
  const payload = token.split('.')[1]?.replaceAll('-', '+').replaceAll('_', '/') ?? ''
  const bytes = Uint8Array.from(atob(payload), (character) => character.charCodeAt(0))
  return JSON.parse(new TextDecoder().decode(bytes)) as Claims
}
