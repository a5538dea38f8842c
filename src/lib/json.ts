/** What a JSON text says; nothing where there is none, or only part of one. */
export const parseJson = <T>(text?: string | null): T | undefined => {
  try {
    return JSON.parse(text ?? '') as T
  } catch {
    return undefined
  }
}
