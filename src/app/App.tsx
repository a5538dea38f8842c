/*
 * Puts the store and the brand around the router, so that screens can use both. The toasts stand
 * beside the router and therefore outlast a change of route.
 */
import { StrictMode } from 'react'
import { Provider } from 'react-redux'
import { RouterProvider } from 'react-router/dom'
import { router } from '#/app/router.tsx'
import { ToastHost } from '#/app/toasts/ToastHost.tsx'
import { store } from '#/store/store.ts'
import { BrandProvider } from '#/tenant/BrandProvider.tsx'

export function App() {
  return (
    <StrictMode>
      <Provider store={store}>
        <BrandProvider>
          <ToastHost />
          <RouterProvider router={router} />
        </BrandProvider>
      </Provider>
    </StrictMode>
  )
}
