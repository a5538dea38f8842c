/*
 * Covers an account's life: signing in and out, passwords, confirming an address, linking
 * accounts, device tokens, deactivation and deletion. The calls differ mostly in the options they
 * hand to the verbs. `quiet` leaves a failure to the screen, and `unless` decides by the error
 * body. The sign-in calls also take an `isAwaited` callback, which goes on to the client as it is.
 */
import { path, query } from '#/api/path.ts'
import type { OnErrorToast } from '#/api/httpClient.ts'
import { asGuest, del, get, type Id, patch, post, put, quiet } from '#/api/verbs.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

interface IdpRegistration {
  existsOnB2C: boolean
  /** Can be missing for an address that nobody knows. */
  brandsWhereUserExists?: { id: number; name: string }[]
  isAccountDeleted: boolean
}

interface OfUser {
  tenantId: Id
  userId: Id
}

interface DeactivationRequest extends OfUser {
  /** ISO 8601; nothing for good. */
  endDate: string | null
  reason: string
  temporary: boolean
}

/** The backend asks for reason and password where the user has a password of the app's own. */
interface DeletionRequest extends OfUser {
  reason?: string
  passwordPlain?: string
}

/**
 * The default of `isAwaited`, for callers without a check of their own.
 */
const always = () => true

/**
 * Makes a sign-in call that authorizes itself with the token it is given. "abc" goes out as
 * "Bearer abc", while a token that has the prefix already stays as it is. A body of null is sent
 * as an empty object.
 */
const idpLogin =
  (url: string) =>
  (idToken: string, body: object | null = null, isAwaited = always) =>
    put<{ userId: string }>(url, body ?? {}, {
      isAwaited,
      headers: { authorization: idToken.startsWith('Bearer ') ? idToken : `Bearer ${idToken}` },
    })

/**
 * The step's name is appended outside `path`, unescaped, so it has to be a fixed text as in the
 * four uses below. "create-otp" leads to tenants/100/users/u1/link-account/create-otp.
 */
const linkAccount = (name: string) => (t: Id, u: Id, body: object) =>
  post<{ data?: Record<string, unknown>; [member: string]: unknown }>(
    path`tenants/${t}/users/${u}/link-account/` + name,
    body,
  )

/** Quiet when the failure is one that the screen explains itself. */
const unless = (isExplained: (data: Parameters<OnErrorToast>[1]['data']) => unknown) => ({
  // The answer says whether the toast is shown, so an explained failure gives false. The negation
  // also makes a boolean of whatever `isExplained` returns.
  onErrorToast: async (_handle: unknown, { data }: Parameters<OnErrorToast>[1]) => !isExplained(data),
})

/**
 * Should both sets have the same option, the value of `asGuest` stands.
 */
const quietAsGuest = { ...quiet, ...asGuest }

export const authEndpoints = {
  logout: (tenantId: Id, userId: Id) => post('auth/logout', { tenantId, userId }),
  idpLogin: idpLogin('auth/idp-login'),
  idpLoginComplete: idpLogin('auth/idp-login-complete'),
  adLogin: (token: string) => post('auth/ad-login', { token }),
  login: (email: string, password: string, isAwaited = always) =>
    post<string>('auth/login', { email, password }, { ...quietAsGuest, isAwaited }),
  /** An account whose address isn't confirmed gets a reply without a token. */
  loginNam: async (email: string, password: string, isAwaited = always) => {
    const data = await post<string | { isEmailConfirmed?: boolean }>(
      'auth/login-nam',
      { email, password },
      { ...quietAsGuest, isAwaited },
    )
    // A text is the token itself. An object without a confirmed address goes on to the throw
    // below.
    if (typeof data === 'string' || data.isEmailConfirmed === true) return data as string
    // The request itself has succeeded, so the error is made here. It has `response.data` like an
    // ApiError, which lets the caller read the reply, such as its `email`. Having no status, it
    // doesn't count as an outage, and orOnceMore wouldn't ask again.
    throw Object.assign(new Error('EMAIL_NOT_CONFIRMED'), { response: { data } })
  },
  generateConfirmationEmail: (email: string, language: string) =>
    post('auth/generate-confirmation-mail', { email, language }, quietAsGuest),
  // Not quiet, unlike its neighbours: a failure here is left to the client's own toast.
  authForgotPassword: (email: string, language: string) => post('auth/forgot-password', { email, language }, asGuest),
  authResetPassword: (resetCode: string, password: string) =>
    post('auth/reset-password', { resetCode, password }, quietAsGuest),
  authUpdatePassword: (email: string, oldPassword: string, newPassword: string) =>
    post<string>('auth/update-password', { email, oldPassword, newPassword }, quiet),
  authVerifyNewPassword: (resetCode: string) => post('auth/verify-new-password', { resetCode }, quiet),
  authVerifyNewEmail: (emailValidationCode: string) => post('auth/verify-new-email', { emailValidationCode }, quiet),
  // The verdict is `passwordValid` in the reply, so a resolved promise alone doesn't mean that the
  // password is right.
  authConfirmPassword: (id: Id, password: string) =>
    post<{ passwordValid?: boolean }>('auth/confirm-password', { id, password }, quiet),
  authChangePassword: (email: string, oldPassword: string, newPassword: string) =>
    post('auth/change-password', { email, oldPassword, newPassword }, quiet),
  authChangeEmail: (email: string, newEmail: string, password: string) =>
    post('auth/change-email', { email, newEmail, password }, quiet),
  /** The code goes out as its link has it: encoded already. Only what would end the query is escaped. */
  confirmCreatedAccount: (t: Id, code: string) =>
    post(
      path`tenant/${t}/user/confirm-email` + `?code=${code.replace(/[#&\s]/g, encodeURIComponent)}`,
      undefined,
      asGuest,
    ),
  verifyNamEmailRegistered: (email: string) => post<boolean>('auth/verify-nam-email-registered', { email }, quiet),
  // The address is escaped by `path`, and an empty one rejects before any request, as an empty id
  // does. A DataValidationError shows no toast.
  userVerifyEmail: (t: Id, email: string, storeUpdate?: StoreUpdate) =>
    get<boolean>(path`tenant/${t}/user/verify-email?email=${email}`, {
      storeUpdate,
      ...unless(({ errorName }) => errorName === 'DataValidationError'),
    }),
  getIdpRegisteredBrandsByEmail: (email: string) =>
    get<IdpRegistration>(`auth/idp-registered-brands-by-email?${query({ email })}`, asGuest),
  checkIsEmailChanged: () => get<{ status?: boolean }>('site-core/account/status'),
  linkAccountSearchAssociate: async (t: Id, u: Id, criteria: object) => {
    const reply = await post<{ data?: unknown } | undefined>(
      path`tenants/${t}/users/${u}/link-account/search-associate`,
      criteria,
      quiet,
    )
    // An empty reply gives undefined here instead of throwing.
    return reply?.data
  },
  linkAccountAuthEmployeeId: linkAccount('auth-employee-id'),
  linkAccountCreateOtp: linkAccount('create-otp'),
  linkAccountValidateOtp: linkAccount('validate-otp'),
  linkAccountCreateAccount: linkAccount('create-account'),
  // Both addresses are plain texts, and the linked one comes first. The compiler wouldn't notice
  // if a caller swapped them.
  linkAccount: (
    t: Id,
    u: Id,
    linkAccountEmail: string,
    userEmail: string,
    password: string | null,
    createdAccount: boolean,
  ) => post(path`tenants/${t}/users/${u}/link-account`, { userEmail, password, createdAccount, linkAccountEmail }),
  getUserToken: (t: Id, u: Id, device: string, s?: StoreUpdate) =>
    get<string>(path`/tenant/${t}/user/${u}/${device}/token`, s),
  // The device goes into the body here, whereas getUserToken has it in the path.
  updateUserToken: (t: Id, u: Id, deviceId: string, token: string, s?: StoreUpdate) =>
    patch(path`/tenant/${t}/user/${u}/token`, { deviceId, token }, s),
  deactivateUser: (record: DeactivationRequest, s?: StoreUpdate) =>
    post(path`tenant/${record.tenantId}/user/${record.userId}/deactivation`, record, s),
  // Uses `del` because reason and password have to travel in a body, which `remove` doesn't send.
  // BadCredentialsError is quiet only if the error body has a `passwordPlain`; without one the
  // toast appears.
  deleteUser: (record: DeletionRequest, storeUpdate?: StoreUpdate) =>
    del(path`tenant/${record.tenantId}/user/${record.userId}`, record, {
      storeUpdate,
      ...unless(({ errorName, passwordPlain }) => errorName === 'BadCredentialsError' && passwordPlain),
    }),
}
