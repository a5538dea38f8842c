import { isAbsoluteUrl } from '#/lib/addresses.ts'
import { Environment } from '#/lib/environment.ts'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'

/** The addresses of local builds are relative. */
const absolute = (address: string) => new URL(address, window.location.href).href

const parse = (address: string) => {
  try {
    return new URL(address)
  } catch {
    return undefined
  }
}

interface NewHire {
  tenantId: number | null
  userId: string | null
  phone?: string | null
  userData: UserData
}

/**
 * The address of the new hire's form at the verification service, with all that the service needs to know: where its
 * result goes, and whom it may turn to. Nothing without a link that the web can open.
 */
export const handOffAddress = ({ tenantId, userId, phone, userData }: NewHire) => {
  const { linkToForm, authorizedRepEmail } = userData
  const address = linkToForm && isAbsoluteUrl(linkToForm) && parse(linkToForm)
  if (!address) return undefined
  const result = `${Environment.getCandidateBackendUrl()}tenants/${tenantId}/users/${userId}/onboarding-flow/usverify`
  address.searchParams.append('mobile_app', 'yes')
  address.searchParams.append('forward_to', absolute(result))
  address.searchParams.append('employee_phone', phone ?? '')
  address.searchParams.append('authorized_rep_email_address', authorizedRepEmail ?? '')
  return address.href
}

const minute = 60_000

/**
 * Tells of each page that the service loads whether it leads back, and to which route: it is the one that the service ends
 * at, or it comes so late that the service has closed the session.
 */
export const watchService = () => {
  const end = absolute(`${Environment.getCandidateFrontendUrl()}onboarding`)
  const longestPause = (Environment.verificationTimeout - 1) * minute
  let last = Date.now()
  return (address: string) => {
    const pause = Date.now() - last
    if (pause >= longestPause) return '/onboarding'
    last += pause
    if (!address.startsWith(end)) return undefined
    const { pathname, hash } = new URL(address)
    return pathname + hash
  }
}
