/** What the identity provider has handed out and will take back once: authorization codes and refresh tokens. */
interface Grant {
  token: string
  userId: string
  /** Of a code: the text that its verifier must hash to. */
  challenge?: string
}

export const grants: Grant[] = []
