import { path } from '#/api/path.ts'
import { loadScript } from '#/components/loadScript.ts'
import type { ChatPageQuery } from '#/lib/chatPage.ts'
import type { ChatConfig, ChatConfigResponse } from '#/lib/records/chat.ts'

declare global {
  interface Window {
    /** The chat service's client, once its script has run. */
    embedded_svc?: { settings: Record<string, unknown>; init: (...settings: unknown[]) => void }
  }
}

/** The language's own settings, or else those marked as default; of several such the last. */
export const findConfigurationByLanguage = ({ config }: ChatConfigResponse, language: string) => {
  const app = config.apps.find(({ locale }) => locale === language)
  return (app ?? config.apps.findLast(({ defaultLanguage }) => defaultLanguage))?.chatConfig
}

/** Asks the backend of this build, whatever the address says. */
const fetchConfiguration = async ({ tenantId, userId, language, fontStyle }: ChatPageQuery) => {
  const address = path`tenants/${tenantId}/chats/config/users/${userId}`
  const reply = await fetch((import.meta.env.CANDIDATEBACKEND_URL ?? '') + address, {
    headers: { 'Ocp-Apim-Subscription-Key': fontStyle },
  })
  const found = findConfigurationByLanguage((await reply.json()) as ChatConfigResponse, language)
  if (!found) throw new Error(`There is no chat in ${language}`)
  return found
}

/** What the agent's side keeps of the user; a line without a value takes what the user enters under its label. */
const details = (userId: string) => [
  { label: 'First Name', transcriptFields: ['First_Name__c'] },
  { label: 'Last Name', transcriptFields: ['Last_Name__c'] },
  { label: 'Email', transcriptFields: ['Email__c'] },
  { label: 'CandidateID', value: userId, transcriptFields: ['CandidateID__c'] },
  { label: 'Description', transcriptFields: ['Chat_Description__c'] },
]

const initESW = (config: ChatConfig, page: ChatPageQuery, targetElement: HTMLElement, loadBalancer?: string) => {
  const { apiBaseUrl, apiKioskUrl, gslBaseCode, appChatKey } = config
  const { baseLiveAgentContentURL, deploymentId, buttonId, baseLiveAgentURL } = config
  const { eswLiveAgentDevName, isOfflineSupportEnabled } = config
  const service = window.embedded_svc!
  Object.assign(service.settings, {
    displayHelpButton: true,
    language: page.language,
    targetElement,
    defaultMinimizedText: page.defaultMinimizedText,
    disabledMinimizedText: '...',
    loadingText: page.loadingText,
    prepopulatedPrechatFields: { FirstName: page.firstName, LastName: page.lastName, Email: page.email },
    extraPrechatFormDetails: details(page.userId),
    enabledFeatures: ['LiveAgent'],
    entryFeature: 'LiveAgent',
  })
  service.init(apiBaseUrl, apiKioskUrl, loadBalancer, gslBaseCode, appChatKey, {
    baseLiveAgentContentURL,
    deploymentId,
    buttonId,
    baseLiveAgentURL,
    eswLiveAgentDevName,
    isOfflineSupportEnabled,
  })
}

/** Loads the service's client and lets it show itself, unless the page has given up by then. */
export const startChat = async (page: ChatPageQuery) => {
  const clientAddress = new URL(import.meta.env.CHAT_CLIENT_URL || 'about:blank', window.location.href)
  const [config] = await Promise.all([
    fetchConfiguration(page),
    loadScript(clientAddress.href).catch(() => console.warn('The chat service is asked for its client elsewhere')),
  ])
  const isUsual = Boolean(window.embedded_svc)
  if (!isUsual) await loadScript(config.eswLibraryUrl)
  const container = document.getElementById('chat-container')
  if (container) initESW(config, page, container, isUsual ? clientAddress.origin : undefined)
}
