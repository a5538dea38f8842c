/*
 * Holds one set of notification switches, all on except the one for tax statements.
 */
import type { NotificationPreference } from '#/lib/records/notification.ts'

export const notificationPreference: NotificationPreference = {
  assignmentsNotification: true,
  profileNotification: true,
  paystubNotification: true,
  taxStatementNotification: false,
  workAuthorizationNotification: true,
  suggestedJobsNotification: true,
}
