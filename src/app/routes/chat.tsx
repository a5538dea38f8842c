import { RouteTable } from '#/components/RouteTable.tsx'
import { ChatScreen } from '#/features/account/chat/ChatScreen.tsx'
import { PreviousChatScreen } from '#/features/account/chat/PreviousChatScreen.tsx'
import { isAssociate } from '#/store/roles.ts'

const forAssociates = { guard: isAssociate, fallbackPath: '/' }

const rows = [
  { path: 'previous-conversation/:chatId', screen: PreviousChatScreen, ...forAssociates },
  { path: '', screen: ChatScreen, ...forAssociates },
]

export default function ChatRoutes() {
  return <RouteTable rows={rows} />
}
