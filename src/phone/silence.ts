/** A start goes on without the network when that has said nothing for so long. */
const patience = 15_000

const reason = JSON.stringify({ errorName: 'TimeoutError' })
/** What a request fails with that nobody has answered. */
export const timedOut = () => Object.assign(new Error(reason), { error: reason, headers: {}, status: 0 })

let giveUp: (reason: Error) => void
const silence = new Promise<never>((_, reject) => {
  giveUp = reject
})
silence.catch(() => undefined)

let isStarting = false
let isSilent = false
let hasAnsweredSince = false
let timer: ReturnType<typeof setTimeout> | undefined

const waitForAnswer = () => {
  clearTimeout(timer)
  timer = setTimeout(() => {
    isSilent = true
    giveUp(timedOut())
  }, patience)
}

/** The browser takes a network that is there but silent for a good one, and tells nobody when it answers again. */
const tellOfReturn = () => {
  if (isStarting || !isSilent || !hasAnsweredSince) return
  isSilent = false
  window.dispatchEvent(new Event('online'))
}

/** From here to `endStart` a network is waited for as long as it answers at all, however slowly. */
export const beginStart = () => {
  isStarting = true
  waitForAnswer()
}

export const endStart = () => {
  isStarting = false
  clearTimeout(timer)
  tellOfReturn()
}

export const noteAnswer = () => {
  if (isSilent) hasAnsweredSince = true
  else if (isStarting) waitForAnswer()
  tellOfReturn()
}

/** A start has gone on without the network, which hasn't answered since. */
export const isNetworkSilent = () => isSilent

/** Fails what still waits when a start goes on without the network; at any other time it never ends. */
export const untilSilence = () => (isStarting ? silence : new Promise<never>(() => undefined))
