/*
 * Holds two ended sample chats of user u2, and turns spoken lines into the markup that is stored
 * with a chat.
 */
import type { ChatConversation } from '#/lib/records/chat.ts'
import { inDaysAt } from './dates.ts'
import type { Owned } from './owned.ts'

/** A talk that has ended, with all that was said, as markup. */
export interface StoredChat extends Owned<ChatConversation> {
  /**
   * Built by "transcript", so names and texts in it are already escaped.
   */
  details: string
}

export type Line = [who: string, text: string]

/**
 * Replaces in a single pass, so "<" becomes "&#60;" and the new ampersand isn't escaped again.
 */
const plain = (text: string) => text.replace(/[<>&]/g, (sign) => `&#${sign.charCodeAt(0)};`)

/**
 * One paragraph per line in the given order, oldest first; no lines give an empty string.
 */
export const transcript = (lines: Line[]) =>
  lines.map(([who, text]) => `<p><b>${plain(who)}:</b> ${plain(text)}</p>`).join('')

export const chats: StoredChat[] = [
  {
    id: 'c1',
    userId: 'u2',
    description: 'First day at a new site',
    createdAt: inDaysAt(-9, '12:05'),
    details: transcript([
      ['Alex', 'Hello, where do I report on my first day?'],
      ['Jordan', 'Hello Alex! Please go to gate 3 at 7:45 and ask for the shift lead.'],
      ['Alex', 'Do I need safety shoes?'],
      ['Jordan', 'Yes. If you have none, your branch lends you a pair.'],
    ]),
  },
  {
    id: 'c2',
    userId: 'u2',
    description: 'Payslip of last month',
    createdAt: inDaysAt(-37, '17:30'),
    details: transcript([
      ['Alex', 'I can’t find my payslip of last month.'],
      ['Jordan', 'It is under Documents, on the tab Employment. Can you see it?'],
      ['Alex', 'Yes, thank you!'],
    ]),
  },
]
