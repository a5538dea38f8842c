/** Asks a question in the phone's own dialog. */
export const askUser = (question: string) => window.confirm(question)
