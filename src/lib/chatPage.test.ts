/*
 * Writes chat page addresses and reads them back, to show that both directions agree on the
 * encoding and on which value goes into the fragment.
 */
import { expect, test } from 'vitest'
import { readChatPage, writeChatPage } from '#/lib/chatPage.ts'

// `Zoë` fits one byte a character, while `Łucja Žižek` needs the UTF-8 mark. `>>>???` becomes
// `Pj4+Pz8/`, whose plus would be read as a blank if it weren't escaped.
test.each(['', 'Alex', 'Zoë', 'Łucja Žižek', 'أحمد 😀', '>>>???'])(
  'the chat page reads "%s" as the app wrote it',
  (text) => {
    const address = new URL(`https://app.example.com/chat.html${writeChatPage({ firstName: text, fontStyle: text })}`)
    expect(readChatPage(address)).toMatchObject({ firstName: text, fontStyle: text, tenantId: '' })
  },
)

test('values are base64 of one byte a character, and the subscription key stays out of the query', () => {
  const [query, fragment] = writeChatPage({ lastName: 'Zoë', tenantId: 100, fontStyle: 'key' }).split('#')
  // `Zoë` is `Wm/r` in base64, with its slash escaped as `%2F`; the number 100 is written as the
  // text `100`.
  expect(query).toMatch(/^\?firstName=&lastName=Wm%2Fr&.*&tenantId=MTAw&/)
  expect(fragment).toBe('fontStyle=a2V5')
})
