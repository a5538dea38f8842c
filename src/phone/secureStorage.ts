export const readSecure = async (key: string) => localStorage.getItem(key)

export const writeSecure = async (key: string, value: string) => localStorage.setItem(key, value)

export const removeSecure = async (key: string) => localStorage.removeItem(key)
