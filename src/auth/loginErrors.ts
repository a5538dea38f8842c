/*
 * Turns the name of a failed sign-in into a text for the user: a fixed table leads from error
 * names to translation keys, and one function looks the name up and translates what it finds.
 * Several names share a key, so an unknown user and a wrong password read the same.
 */
import type { Translate } from '#/lib/translate.ts'

/** The text of each error name that a sign-in can end with; the names are the backend's and this folder's own. */
const loginErrorTexts: Record<string, string> = {
  UserNotFoundError: 'login:loginInvalid',
  UserNotFoundLastAttemptError: 'login:loginInvalidLastAttempt',
  BadCredentialsError: 'login:loginInvalid',
  AccountLockedError: 'login:loginLockedError',
  InvalidLoginError: 'login:loginInvalid',
  SystemError: 'login:loginSystemError',
  UnableToVerifyTokenError: 'login:loginSystemError',
  ErrorFetchingUserDataError: 'login:loginErrorFetchingProfile',
  PasswordMinimumLengthError: 'account-creation:passwordRequirements.8char',
  PasswordRequiresUppercaseError: 'account-creation:passwordRequirements.upper',
  PasswordRequiresLowercaseError: 'account-creation:passwordRequirements.lower',
  PasswordRequiresNumberError: 'account-creation:passwordRequirements.digits',
  PasswordRequiresSymbolError: 'account-creation:passwordRequirements.symbols',
  PasswordHistoryMatchError: 'account-creation:passwordRequirements.history',
  EmailHasChanged: 'login:emailHasChanged',
}

/**
 * A name that the table lacks, or none at all, ends in the general system error. `Object.hasOwn`
 * keeps inherited names out: a plain lookup of "toString" would hand a function to `translate`.
 */
export const errorToText = (translate: Translate, errorName = '') =>
  translate(Object.hasOwn(loginErrorTexts, errorName) ? loginErrorTexts[errorName]! : 'login:loginSystemError')
