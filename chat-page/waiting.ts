import type { ChatPageQuery } from '#/lib/chatPage.ts'

const CHAT_INIT_TIMEOUT = 10_000

const place = (id: string) => document.getElementById(id)

const say = (text: string) => {
  const line = document.createElement('p')
  line.textContent = text
  place('error-container')?.append(line)
  return line
}

/** The service's help button has a message that changes once the chat can be opened. */
const isHelpButton = ({ target }: MutationRecord) => (target as Element).className === 'message'

/** Waits until the chat service has shown itself. A long wait is explained, and in the end the user can try again. */
export const observeChatInit = ({ pleaseWaitMore, wentWrong, tryAgain }: ChatPageQuery) => {
  let explanation: HTMLElement | undefined
  const end = () => {
    observer.disconnect()
    clearTimeout(impatience)
    clearTimeout(surrender)
    explanation?.remove()
    place('circular-progress')?.remove()
  }
  const observer = new MutationObserver((changes) => {
    if (changes.some(isHelpButton)) end()
  })
  observer.observe(place('chat-container')!, { attributes: true, childList: true, subtree: true })

  const impatience = setTimeout(() => {
    explanation = say(pleaseWaitMore)
    explanation.id = 'el-loading-message'
  }, CHAT_INIT_TIMEOUT / 3)
  const surrender = setTimeout(() => {
    end()
    place('chat-container')?.remove()
    place('description')?.remove()
    say(wentWrong)
    const button = document.createElement('button')
    button.id = 'refresh-button'
    button.textContent = tryAgain
    button.onclick = () => window.location.reload()
    place('error-container')?.append(button)
  }, CHAT_INIT_TIMEOUT)
}
