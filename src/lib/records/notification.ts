/*
 * Describes the notifications of a user, the pages in which they arrive and the switches for their
 * kinds.
 */
import type { ButtonKind } from '#/lib/enumerations.ts'
import type { Page } from '#/lib/records/page.ts'

export interface Notification {
  id: string
  isRead: boolean
  disabled: boolean
  /** Text keys, used when the message has no text of its own. */
  notificationType?: { title?: string | null; description?: string | null } | null
  message?: {
    iconName?: string | null
    title?: string | null
    body?: string | null
    isCloseable?: boolean | null
    /**
     * An action always has its kind, but its text and url may be null or missing.
     */
    action?: { actionType: ButtonKind; actionText?: string | null; url?: string | null } | null
  } | null
}

export type NotificationPage = Page<Notification>

/**
 * Each switch is required, so a complete record must be supplied even when one changes.
 */
export interface NotificationPreference {
  assignmentsNotification: boolean
  profileNotification: boolean
  paystubNotification: boolean
  taxStatementNotification: boolean
  workAuthorizationNotification: boolean
  suggestedJobsNotification: boolean
}
