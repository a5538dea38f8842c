/*
 * Sends the user to an outside form: in a plain browser by replacing the page, in the phone app
 * through an in-app browser that opens hidden and is then shown. There, each loaded address goes
 * through the function from watchService, and the first one that yields a route closes the browser
 * before returnTo leaves the step. Leaving early or failing to open leads to /onboarding. Without
 * an address nothing opens, and a message takes the place of the loading indicator.
 */
import { useEffect, useEffectEvent } from 'react'
import { useNavigate } from 'react-router'
import { networkToast } from '#/api/toastRules.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { handOffAddress, watchService } from '#/onboarding/first-steps/handOff.ts'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { StepTitle } from '#/onboarding/kit/OnboardingHeader.tsx'
import { StepPage } from '#/onboarding/kit/StepPage.tsx'
import { closeHiddenBrowser, hasInAppBrowser, openHiddenBrowser, showHiddenBrowser } from '#/phone/inAppBrowser.ts'
import { noteUseOutside } from '#/store/activity.ts'
import { hasOthersCookies } from '#/store/outsideCookies.ts'
import { useSession } from '#/store/session.ts'
import { useAppSelector } from '#/store/store.ts'
import { showErrorToast } from '#/store/toasts.ts'

/** Hands the new hire over to the verification service, and takes them back when it has finished. */
function I9UsVerifyStep(props: OnboardingProps) {
  const { userData, isPageLoading, goBack } = props
  const [tenantId, userId] = useSession()
  const phone = useAppSelector((state) => state.auth.userProfile?.phone)
  const address = handOffAddress({ tenantId, userId, phone, userData })
  const navigate = useNavigate()

  /** Only the backend knows what has become of the form. */
  const returnTo = (route: string) => {
    goBack(undefined, true)
    void navigate(route, { replace: true })
  }
  const isReady = !isPageLoading && address !== undefined
  // As an effect event it reads the address and props of the latest render without being a
  // dependency, so a change in them alone doesn't open the service a second time.
  const handOver = useEffectEvent(() => {
    if (!address) return
    // The way back from the service leads to the page before this one, which would lead there again.
    if (!hasInAppBrowser()) return window.location.replace(address)
    // The clock for the longest pause starts here, before the browser opens.
    const wayBack = watchService()
    // Closing is asynchronous and pages may still load meanwhile; the flag keeps a second one from
    // navigating again.
    let hasReturned = false
    const onAddress = (loaded: string) => {
      const route = wayBack(loaded)
      if (!route || hasReturned) return
      hasReturned = true
      void closeHiddenBrowser().then(() => returnTo(route))
    }
    const leave = () => returnTo('/onboarding')
    openHiddenBrowser(address, { clearsCookies: hasOthersCookies(), onAddress, onUse: noteUseOutside, onExit: leave })
      .then(showHiddenBrowser)
      .catch(() => {
        showErrorToast(networkToast)
        leave()
      })
  })
  // The cleanup closes the in-app browser when the step unmounts or stops being ready.
  useEffect(() => {
    if (!isReady) return
    handOver()
    return () => void closeHiddenBrowser()
  }, [isReady])

  return (
    <StepPage ns={['onboarding']} flow={props} look="plain" footer={false} onClose={() => goBack()}>
      {address ? <LoadingIndicator /> : <StepTitle>Please contact administrator about next steps</StepTitle>}
    </StepPage>
  )
}

export { I9UsVerifyStep as I9_FORMS_USVERIFY }
