/*
 * Turns a set of element ids into the field descriptions for the account part of a sign-up form.
 * The address fields come from a local helper that derives label and class from the field's name,
 * and the password pair from newPasswordFields is spread in after them, so callers get one flat
 * list in display order.
 */
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { newPasswordFields } from '#/components/password/newPassword.tsx'
import type { Translate } from '#/lib/translate.ts'

export interface SignUpIds {
  emailAddress: string
  emailAddressConfirm: string
  password: string
  passwordConfirm: string
}

/** The fields that both sign-up forms begin with. A tenant with an identity provider asks for the address alone. */
export const accountFields = (ids: SignUpIds, t: Translate, hasPassword = true): FormFieldDescription[] => {
  const email = (name: 'emailAddress' | 'emailAddressConfirm'): FormFieldDescription => ({
    name,
    id: ids[name],
    label: t(`account-creation:${name}`),
    inputType: 'email',
    autoComplete: 'email',
    className: `feature-account-creation__${name === 'emailAddress' ? 'email-address' : 'email-address-confirm'}`,
  })
  // Without a password the address isn't asked for twice either: the list has one entry, and the
  // other three ids go unread.
  if (!hasPassword) return [email('emailAddress')]
  return [
    email('emailAddress'),
    email('emailAddressConfirm'),
    ...newPasswordFields(
      { id: ids.password, label: t('account-creation:password'), className: 'feature-account-creation__password' },
      {
        id: ids.passwordConfirm,
        label: t('account-creation:passwordConfirm'),
        className: 'feature-account-creation__password-confirm',
      },
    ),
  ]
}
