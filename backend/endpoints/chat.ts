/*
 * Serves the configuration for the chat, the script that plays its client, and the talks that have
 * ended. The script posts a finished talk to `/chat-service/talks`, which puts it into the facts;
 * from then on the user's list and the details endpoint can show it.
 */
import type { ChatConfigResponse } from '#/lib/records/chat.ts'
import { type Endpoints, find, matches } from '../api.ts'
import { type Line, transcript } from '../facts/chats.ts'
import { readFile } from '../files.ts'
import { newId } from '../records.ts'

/**
 * The addresses in the configuration lead back to this backend, so this must agree with the base
 * path in `app.ts` and with the routes below.
 */
const service = '/rwmBackend/chat-service'

const chatConfig = {
  apiBaseUrl: service,
  apiKioskUrl: `${service}/site`,
  gslBaseCode: '00000000000000A',
  appChatKey: 'Candidates',
  baseLiveAgentContentURL: `${service}/content`,
  deploymentId: '00000000000000B',
  buttonId: '00000000000000C',
  baseLiveAgentURL: `${service}/chat`,
  eswLiveAgentDevName: 'Candidates',
  isOfflineSupportEnabled: false,
  eswLibraryUrl: `${service}/client.js`,
}

/**
 * What the client script sends at the end of a talk; each line is a pair of speaker and text.
 */
interface Talk {
  userId: string
  description: string
  lines: Line[]
}

/** The talks with agents, and a small service that plays the agents. */
export const chatEndpoints: Endpoints = (api, facts) => {
  api.get('/users/:userId/chats', (c) => {
    const own = facts.chats.filter((chat) => matches(chat, { userId: c.req.param('userId') }))
    // The list leaves out the details, which are fetched for one talk at a time.
    return c.json(own.map(({ id, description, createdAt }) => ({ id, description, createdAt })))
  })
  api.get('/chats/:id/details', (c) => c.json({ details: find(facts.chats, { id: c.req.param('id') }).details }))
  // Both languages share one configuration except for the button's id. `satisfies` lets the
  // compiler check the reply against the type that the app reads.
  api.get('/tenants/:tenantId/chats/config/users/:userId', (c) =>
    c.json({
      config: {
        apps: [
          { locale: 'en-US', defaultLanguage: true, chatConfig },
          { locale: 'fr-CA', chatConfig: { ...chatConfig, buttonId: '00000000000000D' } },
        ],
      },
    } satisfies ChatConfigResponse),
  )

  api.get('/chat-service/client.js', (c) =>
    c.body(new Uint8Array(readFile('chat-service/client.js')!), 200, { 'Content-Type': 'text/javascript' }),
  )
  api.post('/chat-service/talks', async (c) => {
    const { userId, description, lines } = await c.req.json<Talk>()
    const createdAt = new Date().toISOString()
    // The lines are turned into a transcript once, on arrival, and the newest talk goes to the
    // front. The user comes from the body, as the path names none.
    facts.chats.unshift({ id: newId(), userId, description, createdAt, details: transcript(lines) })
    return c.json(true)
  })
}
