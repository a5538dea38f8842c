/** What the user has chosen on a page and not saved yet, by the key of the visit. `session.ts` forgets it. */
export const visitStates = new Map<string, unknown>()

/** What a page's form is sending, by the key of the visit. */
export const visitSaves = new Map<string, Promise<unknown>>()
