import { Environment } from '#/lib/environment.ts'

/**
 * A slide's picture in its two sizes. A picture on the content-delivery domain needs the storage's access token, which
 * goes to no other address.
 */
export const pictureAddresses = (text: string) => {
  const { domain } = Environment.getCdnUrl()
  const token = Environment.getSasToken()
  const address = text.replace('{CDN_URL}', domain)
  if (!domain || !token || !address.startsWith(domain.replace(/\/?$/, '/'))) return { small: text, medium: text }
  return { small: address.replaceAll('.2x', '') + token, medium: address + token }
}
