export const documents: Partial<Record<string, object>> = {}
