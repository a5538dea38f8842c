/*
 * Lists whole screens as buttons and hands the one that is clicked to `show`, which puts it in the
 * page's place. Every entry pairs a button's label with a function that draws its screen. Most
 * screens get a way back, either as the shared button among their content or as a callback, and
 * both end in `close`. The requests are imitated with timers, so the waiting, success and error
 * states can be seen without a backend.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import type { ReactNode } from 'react'
import { AllDone, EmptyListIcon } from '#/components/icons/fixedIcons.tsx'
import { DevSupportScreen } from '#/features/account/developer/DevSupportScreen.tsx'
import { FeatureConfigScreen } from '#/features/account/developer/FeatureConfigScreen.tsx'
import { ClosingScreen } from '#/components/results/ClosingScreen.tsx'
import { PromiseRequestScreen } from '#/components/results/PromiseRequestScreen.tsx'
import { SignedOutScreen } from '#/components/results/SignedOutScreen.tsx'
import { StopwatchPage } from '#/components/results/StopwatchPage.tsx'
import { FormPageSample } from './FormSamples.tsx'
import { OnboardingFormSample, OnboardingPictureSample, OnboardingSample } from './OnboardingSample.tsx'
import { aSecond, Sample } from './Sample.tsx'
import { TabsSample } from './TabsSample.tsx'
import { WaitingSample } from './WaitingSample.tsx'

/**
 * The rejection comes a second late, so that the waiting state is seen before the error.
 */
const failure = async () => {
  await aSecond()
  throw new Error('This one fails')
}

/** Whole screens, each in this page's place until it closes. */
export function ScreenSamples({ show }: { show: (screen?: ReactNode) => void }) {
  // Calling `show` without a screen passes undefined, which the page takes as having none, so its
  // samples are drawn again.
  const close = () => show()
  const back = (
    <Button variant="contained" color="secondary" onClick={close}>
      Back to the samples
    </Button>
  )
  // Both request samples spread these texts, so one wording serves the success and the failure.
  const texts = { title: 'Saving your details…', successText: 'Saved', errorText: "Your details weren't saved" }

  // The values are functions because `aSecond()` and `failure()` start their timers when called.
  // Drawn only on a click, a screen gets its full second of waiting. Ready-made elements would
  // start the timers whenever this list renders, and `failure()` would then reject with no screen
  // to handle it.
  const screens: Record<string, () => ReactNode> = {
    'Request that succeeds': () => (
      <PromiseRequestScreen {...texts} subtitle="Your branch has been told." promise={aSecond()}>
        {back}
      </PromiseRequestScreen>
    ),
    'Request that fails': () => <PromiseRequestScreen {...texts} promise={failure()} onError={close} />,
    Stopwatch: () => (
      <StopwatchPage title="Sending your request…" successText="Your request has been sent" promise={aSecond()}>
        {back}
      </StopwatchPage>
    ),
    'Page that waits': () => <WaitingSample onBack={close} />,
    'Form page': () => <FormPageSample back={back} />,
    'Signed out': () => (
      <SignedOutScreen
        title="Favourite jobs"
        emptyListConfig={{
          title: 'Sign in to see the jobs that you have marked',
          Icon: <EmptyListIcon />,
        }}
        signInButtonLabel="Create account"
        signInClickHandler={close}
        loginLabel="I have an account"
        loginClickHandler={close}
        onCloseClickHandler={close}
      />
    ),
    'Onboarding step': () => <OnboardingSample onClose={close} />,
    'Onboarding picture': () => <OnboardingPictureSample onClose={close} />,
    'Onboarding form': () => <OnboardingFormSample onClose={close} />,
    'Tabs and buttons': () => <TabsSample back={back} />,
    'Developer shortcuts': () => <DevSupportScreen />,
    'Feature settings': () => <FeatureConfigScreen />,
    'Closing screen': () => (
      <ClosingScreen
        icon={<AllDone />}
        intro="All done"
        title="Check your mail"
        text="We have sent you a link. It opens for one day."
      >
        {back}
      </ClosingScreen>
    ),
  }

  // Each click calls `draw` again, so opening the same screen twice gives it a new promise and not
  // one that has already settled.
  return (
    <Sample title="Screens">
      <Box sx={{ display: 'grid', gap: '0.75rem' }}>
        {Object.entries(screens).map(([name, draw]) => (
          <Button key={name} variant="outlined" onClick={() => show(draw())}>
            {name}
          </Button>
        ))}
      </Box>
    </Sample>
  )
}
