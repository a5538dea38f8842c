const loading = new Map<string, Promise<void>>()

/** Runs an outside service's script, once for the life of the page. One that failed can be asked for again. */
export const loadScript = (address: string, attributes: Record<string, string> = {}) => {
  const known = loading.get(address)
  if (known) return known
  const script = document.createElement('script')
  for (const [name, value] of Object.entries(attributes)) script.setAttribute(name, value)
  const loaded = new Promise<void>((resolve, reject) => {
    script.onload = () => resolve()
    script.onerror = () => {
      loading.delete(address)
      script.remove()
      reject(new Error(`${address} can't be loaded`))
    }
  })
  script.src = address
  document.head.append(script)
  loading.set(address, loaded)
  return loaded
}
