import { readChatPage } from '#/lib/chatPage.ts'
import { loadBrand } from './brand.ts'
import { startChat } from './service.ts'
import { observeChatInit } from './waiting.ts'

/*
 * The page on which an associate talks to an agent. The app opens it above itself and says in its address who talks, in
 * which language and brand. Anybody can write such an address: nothing in it chooses whom the page asks or what it runs.
 */
const page = readChatPage(window.location)

document.documentElement.lang = page.language
for (const name of ['title', 'description'] as const) document.getElementById(name)!.textContent = page[name]
loadBrand(page)
observeChatInit(page)
// Whatever goes wrong, the page says so when its time is over.
startChat(page).catch((error: unknown) => console.error('The chat did not start', error))
