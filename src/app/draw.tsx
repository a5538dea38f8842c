import { type ReactNode, startTransition, StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { Provider } from 'react-redux'
import { AppRouter } from '#/app/AppRouter.tsx'
import { ErrorPage } from '#/app/ErrorBoundary.tsx'
import { keepFocusNearby } from '#/app/focusKeeper.ts'
import { openAtHome, preloadFirstScreen } from '#/app/routes/routes.tsx'
import { Shell } from '#/app/Shell.tsx'
import { ToastHost } from '#/app/toasts/ToastHost.tsx'
import { store } from '#/store/store.ts'
import { BrandProvider } from '#/tenant/BrandProvider.tsx'

const container = document.getElementById('root')!
const root = createRoot(container)
keepFocusNearby(container)

const branded = (content: ReactNode) => (
  <StrictMode>
    <Provider store={store}>
      <BrandProvider>{content}</BrandProvider>
    </Provider>
  </StrictMode>
)

/** A transition draws in small steps, between which the phone can answer the user. */
const draw = (page: ReactNode) => startTransition(() => root.render(branded(<AppRouter>{page}</AppRouter>)))

/** Draws something out of sight, whatever the backend does meanwhile; ends when it has come off. */
export const tryToDraw = async () => {
  const trial = createRoot(document.createElement('div'))
  await new Promise<void>((resolve) => trial.render(branded(<div ref={() => resolve()} />)))
  trial.unmount()
}

// A bundle that fails here fails again when the screen is drawn, and is dealt with there.
const firstScreen = preloadFirstScreen().catch(() => undefined)

export const drawApp = async () => {
  await firstScreen
  openAtHome()
  draw(
    <>
      <ToastHost />
      <Shell />
    </>,
  )
}

export const drawErrorPage = () => draw(<ErrorPage />)
