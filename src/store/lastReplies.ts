/** What the user's screens showed last, by name: their next visit starts from it. `session.ts` forgets it. */
export const lastReplies = new Map<string, unknown>()
