/*
 * Prepares the store, the translations and the style sheet for the tenant, version and language in
 * the query string, then renders the samples page inside its providers. All of this happens before
 * the first render, so components find their tenant and texts ready. The router keeps its location
 * in memory, so following a link in a sample leaves the page's address, and with it the choice,
 * unchanged.
 */
import { Suspense } from 'react'
import { createRoot } from 'react-dom/client'
import { Provider } from 'react-redux'
import { MemoryRouter } from 'react-router'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { initI18n } from '#/i18n/setUp.ts'
import { featureConfiguration } from '#/store/slices/featureConfiguration.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { setStoredTenantId } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { BrandProvider } from '#/tenant/BrandProvider.tsx'
import { brandThemeOf } from '#/tenant/themes/documents.ts'
import { loadStyleSheet } from '#/tenant/styleSheets.ts'
import { SamplesPage } from './pieces/SamplesPage.tsx'

/** For development: every shared piece in the brand, design generation and language that the address names. */
const wanted = new URLSearchParams(location.search)
/**
 * Parameters that are absent get defaults: '?tenant=117' means tenant 117, version 2 and en-US.
 */
const chosen = {
  tenant: wanted.get('tenant') ?? '100',
  version: wanted.get('version') ?? '2',
  language: wanted.get('language') ?? 'en-US',
}
/**
 * The page receives the choice as strings, while the store and the theme lookup work with numbers.
 */
const tenantId = Number(chosen.tenant)
setStoredTenantId(tenantId)
store.dispatch(tenant.actions.setTenant({ tenantId, tenantAlias: '', tenantName: '' }))
store.dispatch(tenant.actions.setAppConfig({ appConfig: { componentsVersion: Number(chosen.version) } }))
store.dispatch(tenant.actions.setAppConfigTheme({ theme: { fonts: brandThemeOf(tenantId).fonts } }))
const footerPage = { footerPage: { included: ['home', 'jobs', 'chat'] } }
const headerIcons = { favorite: { isEnabled: true }, notification: { isEnabled: true } }
store.dispatch(
  featureConfiguration.actions.setFeatureConfigurations([
    { feature: 'footerPage', isEnabled: true, config: footerPage },
    { feature: 'headerIcons', isEnabled: true, config: headerIcons },
  ]),
)

// The two loads run side by side, and if either is rejected nothing is rendered.
await Promise.all([initI18n(chosen.language, {}), loadStyleSheet(tenantId)])

createRoot(document.getElementById('root')!).render(
  <Provider store={store}>
    <BrandProvider>
      <Suspense fallback={<LoadingIndicator />}>
        <MemoryRouter>
          <SamplesPage chosen={chosen} />
        </MemoryRouter>
      </Suspense>
    </BrandProvider>
  </Provider>,
)
