/** The path of an endpoint; every value in it is percent-encoded, and none can lead to another endpoint. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  texts.reduce((built, text, index) => {
    const value = String(values[index - 1])
    const isSegment = !built.includes('?')
    if (isSegment && ['', '.', '..'].includes(value)) throw new Error(`"${value}" is no part of a path`)
    return built + encodeURIComponent(value) + text
  })

/** The query of a record's members; a member without value reads "null". */
export const query = (values: object = {}) =>
  Object.entries(values)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value ?? null))}`)
    .join('&')
