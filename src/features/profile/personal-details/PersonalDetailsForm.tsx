import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useKeptBackPath } from '#/components/hooks/useKeptBackPath.ts'
import { plainHeader } from '#/components/page/headers.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { refreshUser } from '#/data/user.ts'
import { openProfileEdit } from '#/features/profile/openProfileEdit.ts'
import { changesSince } from '#/features/profile/personal-details/draft.ts'
import { savePersonalDetails } from '#/features/profile/personal-details/savePersonalDetails.ts'
import { usePersonalDetails } from '#/features/profile/personal-details/usePersonalDetails.ts'
import type { UserProfile } from '#/lib/records/user.ts'

/** The personal part of the profile, as far as the tenant shows it. */
export function PersonalDetailsForm() {
  const { t, i18n } = useTranslation(['my-profile', 'common', 'validation', 'account-creation'])
  const navigate = useNavigate()
  const asUser = useAsUser()
  const isShown = useIsShown()
  const { start, show } = useResultScreen()
  const form = useRef<FormRecord>(null)
  const [isSaving, setSaving] = useState(false)
  const [backPath, forgetBackPath] = useKeptBackPath('profileDetailsBackButton', '/profile')
  const { formProps, goBackOnSubmit, toRequest, forgetSaved } = usePersonalDetails(form)

  const save = async (_values: FormValues, record: FormRecord) => {
    const changes = record.changes()
    setSaving(true)
    try {
      const details = (newest: UserProfile) => ({ preferredLanguage: i18n.language, ...toRequest(changes, newest) })
      await asUser((tenantId, userId) => savePersonalDetails(tenantId, userId, details))
    } finally {
      setSaving(false)
    }
    forgetSaved(changes)
    // The profile is saved, whatever becomes of this.
    const refreshing = asUser(refreshUser).catch(() => undefined)
    if (!isShown.current) return
    const hasTypedSince = Object.keys(changesSince(changes, record.changes())).length > 0
    if (goBackOnSubmit && !hasTypedSince) {
      forgetBackPath()
      return navigate(backPath, { replace: true })
    }
    start(refreshing, {
      title: t('common:updating'),
      successText: t('profileHasBeenUpdated'),
      successTimeout: 3500,
      next: 'page',
    })
  }

  return show(
    <FormPage
      {...formProps}
      className="feature feature-my-profile"
      header={plainHeader('personal-details', {
        backClickHandler: () => {
          forgetBackPath()
          void openProfileEdit(backPath, navigate)
        },
      })}
      isMarked
      above={isSaving && <LoadingIndicator />}
      formGridProps={{ sx: { opacity: isSaving ? 0.3 : 1 } }}
      innerRef={form}
      submitButton={{ id: 'PersonalDetails_Form', buttonText: t('common:done') }}
      save={save}
    />,
  )
}
