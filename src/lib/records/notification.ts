import type { ButtonKind } from '#/lib/enumerations.ts'
import type { Page } from '#/lib/records/page.ts'

export interface Notification {
  id: string
  isRead: boolean
  disabled: boolean
  /** Text keys, used when the message has no text of its own. */
  notificationType?: { title: string; description: string }
  message?: {
    iconName?: string
    title?: string
    body?: string
    isCloseable?: boolean
    action?: { actionType: ButtonKind; actionText: string; url: string }
  }
}

export type NotificationPage = Page<Notification>

export interface NotificationPreference {
  assignmentsNotification: boolean
  profileNotification: boolean
  paystubNotification: boolean
  taxStatementNotification: boolean
  workAuthorizationNotification: boolean
  suggestedJobsNotification: boolean
}
