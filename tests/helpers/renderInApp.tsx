/*
 * Draws a React component in vitest's browser with the store, brand, router and translations
 * around it. Loading the module starts i18next once; after that each call gets a router of its
 * own, while the imported store is shared, so state left there by one test is still there for the
 * next.
 */
import i18next from 'i18next'
import { type ReactNode, Suspense } from 'react'
import { initReactI18next } from 'react-i18next'
import { Provider } from 'react-redux'
import { MemoryRouter } from 'react-router'
import { render } from 'vitest-browser-react'
import { store } from '#/store/store.ts'
import { BrandProvider } from '#/tenant/BrandProvider.tsx'

const texts = {
  mixed: { required: 'Required' },
  string: { min: 'At least {{min}}' },
  greaterOrEqualThan: 'At least {{x}}',
  lessOrEqualThan: 'At most {{x}}',
  notPossible: 'No such date',
  special: { missingMandatoryInformation: 'Something is missing' },
}
// The top-level await holds back the importing test until the texts are in place.
await i18next
  .use(initReactI18next)
  .init({ lng: 'en', interpolation: { escapeValue: false }, resources: { en: { validation: texts, common: {} } } })

/** Draws a component for its test as the app would: with store, brand, routes and texts. */
export const renderInApp = (children: ReactNode, location: { pathname?: string; state?: object } = {}) =>
  render(children, {
    wrapper: ({ children: content }) => (
      <Provider store={store}>
        <BrandProvider>
          <MemoryRouter initialEntries={[location]}>
            <Suspense>{content}</Suspense>
          </MemoryRouter>
        </BrandProvider>
      </Provider>
    ),
  })
