/** A talk with an agent that has ended. */
export interface ChatConversation {
  id: string
  /** What the conversation was about. */
  description: string
  createdAt: string
}

/** What the chat service needs to know for one language. */
export interface ChatConfig {
  apiBaseUrl: string
  apiKioskUrl: string
  gslBaseCode: string
  appChatKey: string
  baseLiveAgentContentURL: string
  deploymentId: string
  buttonId: string
  baseLiveAgentURL: string
  eswLiveAgentDevName: string
  isOfflineSupportEnabled: boolean
  /** Where the service's client lies, should the usual place not answer. */
  eswLibraryUrl: string
}

export interface ChatConfigResponse {
  config: { apps: { locale: string; defaultLanguage?: boolean; chatConfig: ChatConfig }[] }
}
