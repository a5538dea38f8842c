import { useEffect } from 'react'
import { useNavigate } from 'react-router'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { HomeContent } from '#/features/home/page/HomeContent.tsx'
import { UpdateDialog } from '#/features/home/page/UpdateDialog.tsx'
import { usePushRegistration } from '#/features/home/page/usePushRegistration.ts'
import { FeatureName, type LoginConfig } from '#/lib/records/featureConfig.ts'
import { CodePushState } from '#/lib/records/tenant.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { forgetRedirect } from '#/store/redirect.ts'
import { useSession } from '#/store/session.ts'
import { takeText } from '#/store/storage.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/** The first page after every sign-in: what the app has to settle with the user comes up here, around the content. */
export default function HomeScreen() {
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const [, userId] = useSession()
  const { codePushState, forceUpdate } = useAppSelector((state) => state.tenant)
  const { isIdpEnabled } = useFeatureConfig<LoginConfig>(FeatureName.Login)
  usePushRegistration()

  useEffect(() => {
    if (forceUpdate) void navigate('/force-update', { replace: true })
  }, [forceUpdate, navigate])

  // A guest who was about to apply for a job went through the provider's sign-in, and comes back to that job.
  useEffect(() => {
    if (!userId) return forgetRedirect(dispatch)
    const path = isIdpEnabled && takeText('applyForJob')
    if (path) void navigate(path)
  }, [userId, isIdpEnabled, navigate, dispatch])

  if (codePushState === CodePushState.init) return <LoadingIndicator />
  return (
    <>
      <HomeContent />
      {codePushState === CodePushState.install && <UpdateDialog />}
    </>
  )
}
