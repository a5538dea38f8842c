/** What the user has typed or chosen on a page and not saved yet, by the key of the visit. `session.ts` forgets it. */
export const visitStates = new Map<string, unknown>()
