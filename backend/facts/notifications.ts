/*
 * Builds the notifications of guests and users from short entries that share the same defaults.
 * Each entry names its receiver and a message, whose action comes from one of two small helpers.
 * The list mixes all receivers, so a reader has to filter by userId.
 */
import type { Notification } from '#/lib/records/notification.ts'

/**
 * The message is optional or nullable in the record; here each notification must have one.
 */
type Message = NonNullable<Notification['message']>

/**
 * The entries pass a translation key as actionText, while title and body are finished English
 * text.
 */
const link = (actionText: string, url: string): Message['action'] => ({ actionType: 'link', actionText, url })
const button = (actionText: string, url: string): Message['action'] => ({ actionType: 'button', actionText, url })

/**
 * The message is spread after isCloseable, so an entry could set it to false. Ids must be unique:
 * the generated pay stubs take "n20" to "n31", for pay periods 12 down to 1, clear of the
 * handwritten "n1" to "n6".
 */
const notification = (id: string, userId: string, message: Message) => ({
  id,
  userId,
  isRead: false,
  disabled: false,
  notificationType: { title: 'notifications:general.title', description: 'notifications:general.description' },
  message: { isCloseable: true, ...message },
})

/** Addressed to a user, or to "guest". */
export const notifications: (Notification & { userId: string })[] = [
  notification('n1', 'guest', {
    iconName: 'heart',
    title: 'Find work that suits you',
    body: 'Create an account to keep your favourite jobs and to apply in a minute.',
    action: button('notifications:action.createAccount', '/account/sign-up'),
  }),
  notification('n2', 'u1', {
    iconName: 'heart',
    title: 'Three new jobs near Toronto',
    body: 'They match your last search. The first one starts on Monday.',
    action: link('notifications:action.open', '/search'),
  }),
  notification('n3', 'u1', {
    iconName: 'profile',
    title: 'Complete your profile',
    body: 'Recruiters answer sooner when they can see your experience.',
    action: button('notifications:action.openProfile', '/profile'),
  }),
  notification('n4', 'u2', {
    iconName: 'assignment',
    title: 'Your timesheet is due',
    body: 'Submit this week’s hours at Northgate Logistics by Sunday evening.',
    action: button('notifications:action.openTimesheets', '/timesheets'),
  }),
  notification('n5', 'u2', {
    iconName: 'workOutlined',
    title: 'A new assignment is waiting',
    body: 'Machine operator at Maple Foods. Read the instructions before your first day.',
    action: link('notifications:action.open', '/job/my-assignments'),
  }),
  ...Array.from({ length: 12 }, (_, index) =>
    notification(`n${index + 20}`, 'u2', {
      iconName: 'assignment',
      title: 'Your pay stub is ready',
      body: `Pay period ${12 - index} can now be viewed and downloaded.`,
      action: link('notifications:action.open', '/mega-menu'),
    }),
  ),
  notification('n6', 'u3', {
    iconName: 'assignment',
    title: 'Your accounts are linked',
    body: 'Assignments, timesheets and payroll information are now in one place.',
    action: link('notifications:action.open', '/home'),
  }),
]
