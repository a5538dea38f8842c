/*
 * Assigns the chat to the area's own path and an earlier conversation, found by its id, to one
 * below it, both under the associates' guard.
 */
import { forAssociates } from '#/components/guards.tsx'
import { areaRoutes } from '#/components/RouteTable.tsx'
import { ChatScreen } from '#/features/account/chat/ChatScreen.tsx'
import { PreviousChatScreen } from '#/features/account/chat/PreviousChatScreen.tsx'

export default areaRoutes([
  { path: 'previous-conversation/:chatId', screen: PreviousChatScreen, ...forAssociates },
  { path: '', screen: ChatScreen, ...forAssociates },
])
