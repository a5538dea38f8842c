/*
 * Drives the upload screen from a press on the Dropbox button to the row's deliver, with a faked
 * chooser and download. The chooser tells only a name and a link, so the size is first known after
 * the download. Each case ends in one delivery or in a dialog that names the refusal.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { uploadScreen } from '#/components/documents/UploadDocumentScreen.tsx'
import { Environment } from '#/lib/environment.ts'
import { auth } from '#/store/slices/auth.ts'
import { featureConfiguration } from '#/store/slices/featureConfiguration.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { store } from '#/store/store.ts'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'
import { sessionOf } from '../../../tests/helpers/session.ts'

afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

const link = 'https://dropbox.example/cv'

test.each([
  { name: 'cv.pdf', megabytes: 1, isSent: true },
  { name: 'cv.pdf', megabytes: 5, isSent: false, refusal: 'fileSizeLimitExceeds' },
  { name: 'cv', megabytes: 1, isSent: false, refusal: 'fileTypeNotSupported' },
])('$name of $megabytes MB from a store that tells no size: sent $isSent', async (row) => {
  const { name, megabytes, isSent, refusal } = row
  vi.spyOn(Environment, 'getDropboxConfig').mockReturnValue({ appKey: 'key' })
  vi.stubGlobal('Dropbox', {
    choose: ({ success }: { success: (entries: object[]) => void }) => success([{ name, link }]),
  })
  // Kept before the stub takes its place, because other addresses still go through the real fetch;
  // browsers want it bound to window.
  const load = window.fetch.bind(window)
  // One byte per letter: 5 megabytes make 5,242,880 bytes.
  const content = 'x'.repeat(megabytes * 1024 * 1024)
  vi.stubGlobal('fetch', (address: string) => (address === link ? new Response(content) : load(address)))
  store.dispatch(auth.actions.auth(sessionOf('u1')))
  store.dispatch(tenant.actions.setTenant({ tenantId: 100, tenantAlias: '', tenantName: '' }))
  const config = { showDropbox: { android: true } }
  store.dispatch(
    featureConfiguration.actions.setFeatureConfigurations([{ feature: 'UploadDocument', isEnabled: true, config }]),
  )
  const deliver = vi.fn()
  const UploadScreen = uploadScreen({ deliver, whenDone: () => ({ path: '/done' }), home: '/' })
  const screen = await renderInApp(<UploadScreen />)
  await screen.getByRole('button', { name: 'Dropbox' }).click()
  // The outcome comes only after the asynchronous download. Without this wait, the count of 0
  // below would hold before anything had been decided.
  if (refusal) await expect.element(screen.getByRole('dialog')).toHaveTextContent(refusal)
  else await vi.waitFor(() => expect(deliver).toHaveBeenCalledOnce())
  expect(deliver).toHaveBeenCalledTimes(isSent ? 1 : 0)
})
