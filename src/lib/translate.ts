/** What turns a text's key into the text; screens hand theirs to helpers. */
export type Translate = (key: string, values?: Record<string, unknown>) => string
