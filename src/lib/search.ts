/** Keyboards add a blank behind what they suggest, and few people type accents. */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').trim().toLowerCase()

/** Whether the text has in it what somebody looks for in a list. */
export const isFoundIn = (text: string, searched: string) => plain(text).includes(plain(searched))
