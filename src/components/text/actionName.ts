/** What a control is called for those who don't see what it belongs to: "Delete cv.pdf". */
export const actionName = (action: string, what?: string) => (what ? `${action} ${what}` : action)
