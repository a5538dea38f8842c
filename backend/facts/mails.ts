export interface Mail {
  to: string
  subject: string
  /** Where the mail's link leads on the app's site. */
  link: string
}

/** The mails that the backend has sent, the newest last. */
export const mails: Mail[] = []
