/** What a text says; nothing where there is none or it isn't JSON, as when an earlier version or a full phone left half of it. */
export const parseJson = <T>(text?: string | null): T | undefined => {
  try {
    return JSON.parse(text ?? '') as T
  } catch {
    return undefined
  }
}
