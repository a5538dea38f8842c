import { decodeBase64, encodeBase64 } from '#/lib/encoding.ts'

/** What the app hands to the chat page in the query of its address, in this order. */
const queryKeys = [
  'firstName',
  'lastName',
  'email',
  'userId',
  'description',
  'title',
  'language',
  'defaultMinimizedText',
  'loadingText',
  'tenantId',
  'backendURL',
  'headerColor',
  'fontName',
  'fontFile',
  'pleaseWaitMore',
  'wentWrong',
  'tryAgain',
] as const

/** The backend's subscription key. It stands in the fragment, which no server and no referrer ever gets. */
const fragmentKey = 'fontStyle'

type Key = (typeof queryKeys)[number] | typeof fragmentKey
export type ChatPageQuery = Record<Key, string>

/** Values are read one byte a character; this mark tells that the bytes are UTF-8. */
const mark = String.fromCharCode(0xef, 0xbb, 0xbf)

const isLatin = (text: string) => Array.from(text).every((character) => character.charCodeAt(0) < 256)

const encodeValue = (text: string) =>
  encodeBase64(isLatin(text) ? text : mark + String.fromCharCode(...new TextEncoder().encode(text)))

const decodeValue = (value: string) => {
  const text = decodeBase64(value)
  if (!text.startsWith(mark)) return text
  return new TextDecoder().decode(Uint8Array.from(text, (character) => character.charCodeAt(0)))
}

type Values = Partial<Record<Key, string | number>>

const pair = (key: Key, values: Values) => `${key}=${encodeURIComponent(encodeValue(String(values[key] ?? '')))}`

/** Query and fragment of the chat page's address; a missing value reads as the empty text. */
export const writeChatPage = (values: Values) =>
  `?${queryKeys.map((key) => pair(key, values)).join('&')}#${pair(fragmentKey, values)}`

export const readChatPage = ({ search, hash }: Pick<Location, 'search' | 'hash'>) => {
  const given = new URLSearchParams(`${search.slice(1)}&${hash.slice(1)}`)
  return Object.fromEntries(
    [...queryKeys, fragmentKey].map((key) => [key, decodeValue(given.get(key) ?? '')]),
  ) as ChatPageQuery
}
