import { vi } from 'vitest'

/** Gives a test that runs without a browser its storage; what lies there can be read and set. */
export const stubStorage = (name: 'localStorage' | 'sessionStorage' = 'localStorage') => {
  const stored = new Map<string, string>()
  vi.stubGlobal(name, {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => void stored.set(key, value),
    removeItem: (key: string) => void stored.delete(key),
    clear: () => stored.clear(),
  })
  return stored
}
