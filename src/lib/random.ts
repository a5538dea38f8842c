const letters = 'abcdefghijklmnopqrstuvwxyz'
const defaultAlphabet = `0123456789${letters}${letters.toUpperCase()}`

/** A whole number from 0 up to `limit`, exclusive, each with the same chance. */
const randomBelow = (limit: number) => {
  const highest = Math.floor(2 ** 32 / limit) * limit
  for (;;) {
    const [drawn = 0] = crypto.getRandomValues(new Uint32Array(1))
    if (drawn < highest) return drawn % limit
  }
}

export const randomString = (length = 10, alphabet = defaultAlphabet) =>
  Array.from({ length }, () => alphabet.charAt(randomBelow(alphabet.length))).join('')

export const generateRequestTrace = () => `RT-${randomString(8)}`

export const generateClientTrace = () => `CT-X-${randomString(6)}`
