/*
 * Edits the personal details and saves only what the user has changed. `usePersonalDetails`
 * supplies the fields and the conversion into a request, while this component decides what happens
 * after saving: stay on the page or return to where it was opened from.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { contentOf } from '#/components/forms/formState.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useKeptBackPath } from '#/components/hooks/useKeptBackPath.ts'
import { plainHeader } from '#/components/page/headers.ts'
import { refreshUser } from '#/data/user.ts'
import { openProfileEdit } from '#/features/profile/openProfileEdit.ts'
import { savePersonalDetails } from '#/features/profile/personal-details/savePersonalDetails.ts'
import { usePersonalDetails } from '#/features/profile/personal-details/usePersonalDetails.ts'
import type { UserProfile } from '#/lib/records/user.ts'

/** The personal part of the profile, as far as the tenant shows it. */
export function PersonalDetailsForm() {
  const { t, i18n } = useTranslation(['my-profile', 'common', 'validation', 'account-creation'])
  const navigate = useNavigate()
  const asUser = useAsUser()
  const [backPath, forgetBackPath] = useKeptBackPath('profileDetailsBackButton', '/profile')
  const { formProps, goBackOnSubmit, toRequest } = usePersonalDetails()

  // Returning nothing keeps the user on the page; returning a path leaves it.
  const save = async (_values: FormValues, record: FormRecord) => {
    // Taken before the request as a snapshot, to be sent now and compared with the state of the
    // form afterwards.
    const changes = record.changes()
    // A function rather than a finished request, because the changes are to be combined with the
    // newest profile. The language comes first, so a `preferredLanguage` from `toRequest` would
    // replace it.
    const details = (newest: UserProfile) => ({ preferredLanguage: i18n.language, ...toRequest(changes, newest) })
    await asUser((tenantId, userId) => savePersonalDetails(tenantId, userId, details))
    // The profile is saved, whatever becomes of this.
    asUser(refreshUser).catch(() => undefined)
    // The user can go on typing while the request runs. If the city was changed before and the
    // phone number during the save, the contents differ and the page stays open with the later
    // change.
    const hasTypedSince = contentOf(record.changes()) !== contentOf(changes)
    if (!goBackOnSubmit || hasTypedSince) return
    forgetBackPath()
    return { path: backPath, replace: true }
  }

  return (
    <FormPage
      {...formProps}
      className="feature feature-my-profile"
      header={plainHeader('personal-details', {
        // The kept path is forgotten on this way out too, or the next visit could inherit it.
        backClickHandler: () => {
          forgetBackPath()
          void openProfileEdit(backPath, navigate)
        },
      })}
      recordKey="profile"
      isMarked
      submitButton={{ id: 'PersonalDetails_Form', buttonText: t('common:done') }}
      save={save}
      confirmation={{
        title: t('common:updating'),
        successText: t('profileHasBeenUpdated'),
        successTimeout: 3500,
        next: 'page',
      }}
    />
  )
}
