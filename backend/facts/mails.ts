export interface Mail {
  to: string
  subject: string
  /** The route of the app that the mail's link opens. */
  link: string
}

/** The mails that the backend has sent, the newest last. */
export const mails: Mail[] = []
