/*
 * Asks for a last confirmation, links the employee record to the signed-in account and renews the
 * session to match. The link request's reply decides the outcome: only the role of a linked
 * associate leads to the takeover, and the parent learns the result through onResult. The work
 * goes through the parent's run, which also tells the parent when to show its loading sign.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { forgetNews } from '#/data/news.ts'
import { refreshFaqUrl } from '#/data/userLinks.ts'
import type { StepProps } from '#/features/sign-in/link-account/stepProps.ts'
import { useEmployeeRecord } from '#/features/sign-in/link-account/useEmployeeRecord.ts'
import { RoleId, RoleName } from '#/lib/records/role.ts'
import type { User } from '#/lib/records/user.ts'
import { renewSession, useSession } from '#/store/session.ts'
import { useAppSelector } from '#/store/store.ts'

/** Links the accounts; the user then has an associate's features. */
export function LinkAccountConfirmStep({ run, onResult }: StepProps) {
  const { t } = useTranslation(['link-account', 'common'])
  const navigate = useNavigate()
  const [tenantId, userId] = useSession()
  const present = useAppSelector((state) => state.auth.user)
  const record = useEmployeeRecord()

  /** The reply need only name the role, and can bear the ids of the linked login. */
  const takeOver = async (linked: Partial<User>) => {
    // The configurations, the profile and the FAQ address are awaited before the session changes,
    // so a rejection in one of them leaves the present user in place.
    await loadFeatureConfigurations(tenantId!, userId)
    const userProfile = await apiService.fetchUserProfile(tenantId!, userId!)
    await refreshFaqUrl({ clear: true })
    // Spread last, so these win over the reply: if the session has user 5 and the reply bears id
    // 9, the user stays 5. The role id is set here too, as the reply may only name the role.
    const ids = { id: userId!, tenantId: tenantId!, roleId: RoleId.LinkedAssociate }
    renewSession({ user: { ...present!, ...linked, ...ids }, userProfile })
    forgetNews()
  }

  const link = () =>
    run(async () => {
      // The login has to be there before the link is requested, hence the await.
      await record.ensureLogin()
      const linked = (await record.link()) as Partial<User>
      // A reply without a role ends here as well, with the session unchanged.
      if (linked.role?.name !== RoleName.LinkedAssociate) return onResult('notLinked')
      await takeOver(linked)
      onResult('linked')
    })

  return (
    <>
      <AppTypography component="h2" variant="h2" sx={{ paddingTop: '1rem' }}>
        {t('found.header')}
      </AppTypography>
      <AppTypography variant="body2">{t('found.p1', { email: record.otpEmail ?? '' })}</AppTypography>
      <AppTypography variant="body2" sx={{ padding: '1rem 0' }}>
        {t('found.p2')}
      </AppTypography>
      <AppTypography variant="body2">{t('found.p3')}</AppTypography>
      <Button variant="contained" size="large" onClick={link} sx={{ margin: '1.5rem 0 1rem' }}>
        {t('common:submit')}
      </Button>
      <Button variant="outlined" size="large" onClick={() => void navigate('/home', { replace: true })}>
        {t('common:cancel')}
      </Button>
    </>
  )
}
