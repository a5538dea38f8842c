/*
 * Drives the three cloud stores through the real button in a browser, with fakes for the vendors'
 * scripts, the sign-in window and fetch. Before each test the fakes go in and a user is signed in;
 * a test then presses a store's button and watches the files handed over, the error in the Redux
 * store or the number of sign-ins. The Google and OneDrive stores keep their token at module
 * level, so it outlives a test. Tests that depend on a fresh sign-in therefore switch to a user id
 * that no earlier test has used.
 */
import { page } from 'vitest/browser'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { type CloudFile, type CloudStore, downloadFiles } from '#/components/documents/cloud/cloudStore.ts'
import { store as dropbox } from '#/components/documents/cloud/dropbox.ts'
import { store as googleDrive } from '#/components/documents/cloud/googleDrive.ts'
import { store as oneDrive } from '#/components/documents/cloud/oneDrive.tsx'
import { CloudButton } from '#/components/documents/CloudButton.tsx'
import { Environment } from '#/lib/environment.ts'
import { auth } from '#/store/slices/auth.ts'
import { toastr } from '#/store/slices/toastr.ts'
import { store } from '#/store/store.ts'
import { renderInApp } from '../../../../tests/helpers/renderInApp.tsx'
import { sessionOf } from '../../../../tests/helpers/session.ts'

/**
 * Counts sign-ins at both Google and OneDrive: the fake token client and the fake window each call
 * it once per attempt.
 */
const signIns = vi.fn()

/** What Dropbox's script puts into the page. */
const chooser: NonNullable<typeof window.Dropbox> = {
  // The answer echoes the options, so a wrong one shows up in the result: extensions ['.pdf']
  // gives the name "cv.pdf", and linkType 'direct' becomes a segment of the address.
  choose: ({ success, extensions, linkType }) =>
    success([{ name: `cv${extensions[0]}`, link: `https://dropbox.example/${linkType}/cv` }]),
}

type Google = NonNullable<typeof window.google>

/** What Google's scripts put into the page: the user grants what is asked, and takes the first file. */
const google = (action = 'picked') => {
  // Holds the callback that the store registers with setCallback, until setVisible plays the
  // events to it.
  let report: Parameters<InstanceType<NonNullable<Google['picker']>['PickerBuilder']>['setCallback']>[0]
  class PickerBuilder {
    addView = () => this
    setOAuthToken = () => this
    setDeveloperKey = () => this
    setCallback = (callback: typeof report) => {
      report = callback
      return this
    }
    build = () => ({
      setVisible: () => {
        // The store takes 'loaded' as the sign that the picker is open, so it has to come before
        // the outcome.
        report({ action: 'loaded' })
        // The space in the id checks the escaping: the address must contain "g%201". An action
        // other than 'picked' carries the same docs, which the store then ignores.
        report({ action, docs: [{ id: 'g 1', name: 'cv.pdf' }] })
      },
    })
  }
  class View {
    setMimeTypes = () => this
  }
  const initTokenClient: NonNullable<Google['accounts']>['oauth2']['initTokenClient'] = ({ callback }) => ({
    requestAccessToken: () => {
      signIns()
      // Answers at once, inside requestAccessToken. The 3600 seconds keep the token valid for the
      // rest of the run, so a second request within a test can only come from a change of user.
      callback({ access_token: 'google-token', expires_in: 3600 })
    },
  })
  return { accounts: { oauth2: { initTokenClient } }, picker: { PickerBuilder, View, ViewId: { DOCS: 'docs' } } }
}

/** The window of OneDrive's sign-in, cut off from the app: it comes back with an answer, or is closed without a word. */
const signInWindow = (reply?: string) => {
  signIns()
  const location = {
    // The store starts the sign-in by assigning the address to the window, so this setter is where
    // the fake provider gets its request.
    set href(address: string) {
      const state = new URL(address).searchParams.get('state')!
      // The state doubles as the channel's name. A broadcast reaches only channels that are
      // already open, and the store opens its own just after setting the address, hence the
      // timeout. Without a reply nothing is posted and the store goes on waiting.
      setTimeout(() => reply && new BroadcastChannel(state).postMessage(reply))
    },
  }
  return { closed: true, location } as unknown as Window
}

const drive = 'https://graph.microsoft.com/v1.0/drive'
const content = 'https://files.example/o1?key=short-lived'
const cv = { id: 'o1', name: 'cv.pdf', size: 2000, '@microsoft.graph.downloadUrl': content }
/**
 * Answers by exact address. The first page of "Work" is empty and only links to the next, so
 * cv.pdf appears only if the links are followed.
 */
const replies: Record<string, object | string> = {
  'https://login.microsoftonline.com/common/oauth2/v2.0/token': { access_token: 'one-token', expires_in: 3600 },
  [`${drive}/root/children`]: { value: [{ id: 'f1', name: 'Work', size: 0, folder: {} }] },
  [`${drive}/items/f1/children`]: { value: [], '@odata.nextLink': `${drive}/next` },
  [`${drive}/next`]: { value: [cv] },
}
const fetched = vi.fn(async (address: string, _request: RequestInit) => {
  // An address outside the table stands for a file's download and yields plain text.
  const reply = replies[address] ?? 'the content'
  return new Response(typeof reply === 'string' ? reply : JSON.stringify(reply))
})

beforeEach(() => {
  vi.spyOn(Environment, 'getDropboxConfig').mockReturnValue({ appKey: 'key' })
  vi.spyOn(Environment, 'getGoogleDriveConfig').mockReturnValue({ clientId: 'client', apiKey: 'key' })
  vi.spyOn(window, 'open').mockImplementation(() => signInWindow('code=one-time'))
  // With these objects in place the stores find their vendors' globals and load no script. Each
  // run puts back the working Google fake, after a test that has swapped in a failing one.
  Object.assign(window, { Dropbox: chooser, google: google() })
  vi.stubGlobal('fetch', fetched)
  store.dispatch(auth.actions.auth(sessionOf('u1')))
  store.dispatch(toastr.actions.clear())
})
afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
  // The exact counts need a start from zero; the table test alone adds two, one for Google and one
  // for OneDrive.
  signIns.mockClear()
})

/**
 * Returns right after the click, so callers must still wait for the files or the error.
 */
const press = async (cloud: CloudStore) => {
  const onSelected = vi.fn<(files: CloudFile[]) => void>()
  const screen = await renderInApp(
    <CloudButton store={cloud} extensions={['.pdf']} mediaTypes={['application/pdf']} onSelected={onSelected} />,
  )
  await screen.getByRole('button', { name: cloud.label }).click()
  return { screen, onSelected }
}

const chooseInDrive = async () => {
  await page.getByRole('button', { name: 'Work' }).click()
  await page.getByRole('button', { name: 'cv.pdf' }).click()
}

test.each([
  { cloud: dropbox, address: 'https://dropbox.example/direct/cv' },
  {
    cloud: googleDrive,
    address: 'https://www.googleapis.com/drive/v2/files/g%201?alt=media&source=downloadUrl',
    token: 'google-token',
  },
  { cloud: oneDrive, address: content, size: 2000, choose: chooseInDrive },
])('a file chosen in $cloud.label is fetched from there', async ({ cloud, address, token, size, choose }) => {
  const { onSelected } = await press(cloud)
  await choose?.()
  await vi.waitFor(() => expect(onSelected).toHaveBeenCalledOnce())
  const [chosen] = onSelected.mock.calls[0]!
  // toEqual treats an undefined property like a missing one, so the Dropbox row may leave out both
  // token and size.
  expect(chosen).toEqual([{ name: 'cv.pdf', address, token, size }])

  const [file] = await downloadFiles(chosen)
  expect([file!.name, await file!.text()]).toEqual(['cv.pdf', 'the content'])
  // OneDrive's file has no token although the user signed in: its short-lived address is enough,
  // and no Authorization header may go with it.
  const headers = token ? { Authorization: `Bearer ${token}` } : {}
  // Only the last call counts, since OneDrive's token and folder lists go through the same fake
  // before the download.
  expect(fetched).toHaveBeenLastCalledWith(address, expect.objectContaining({ headers }))
})

test('a refused download is no file', async () => {
  // The body is a readable page, so only the status tells that this isn't the user's file.
  vi.stubGlobal('fetch', async () => new Response('<h1>Sign in</h1>', { status: 403 }))
  await expect(downloadFiles([{ name: 'cv.pdf', address: 'https://dropbox.example/cv' }])).rejects.toMatchObject({
    status: 403,
  })
})

test('whoever has let the app read a store is not asked again, but the next user of the phone is', async () => {
  const choose = async () => {
    const { screen, onSelected } = await press(googleDrive)
    await vi.waitFor(() => expect(onSelected).toHaveBeenCalledOnce())
    // The next round renders the same button again, and the lookup by name needs a single match.
    await screen.unmount()
  }
  // The first choice signs in and the second finds the token held for u2, which makes one sign-in.
  // For u3 the held user id no longer matches, so the count goes to two.
  store.dispatch(auth.actions.auth(sessionOf('u2')))
  await choose()
  await choose()
  expect(signIns).toHaveBeenCalledTimes(1)
  store.dispatch(auth.actions.auth(sessionOf('u3')))
  await choose()
  expect(signIns).toHaveBeenCalledTimes(2)
})

const shownError = () => store.getState().toastr.error.message

test('a store that opens says nothing; one that does not is told after a second', async () => {
  const opened = await press(dropbox)
  // Waits past the second after which a store that hasn't opened is reported, to show that the
  // opened one has called off the message.
  await new Promise((resolve) => setTimeout(resolve, 1100))
  expect(shownError()).toBe('')
  await opened.screen.unmount()
  // Without a key the store's prepare throws, so the chooser never reports that it has opened.
  vi.spyOn(Environment, 'getDropboxConfig').mockReturnValue({ appKey: '' })
  const { screen } = await press(dropbox)
  // The message is due only after about a second, which is also waitFor's default limit, so the
  // wait gets 2000 ms.
  await vi.waitFor(() => expect(shownError()).toBe('documents:uploadMethodError'), 2000)
  await expect.element(screen.getByRole('button')).toBeEnabled()
})

test('a store that fails once it is open says so, and can be opened again', async () => {
  // This picker reports 'loaded' and then 'error', so the store fails after it has said that it is
  // open.
  Object.assign(window, { google: google('error') })
  const { screen, onSelected } = await press(googleDrive)
  await vi.waitFor(() => expect(shownError()).toBe('documents:uploadMethodError'))
  await expect.element(screen.getByRole('button')).toBeEnabled()
  expect(onSelected).not.toHaveBeenCalled()
})

test('a sign-in can be refused, or closed without a word, and started again', async () => {
  // The table test has left a token for u1; with it the store would skip the sign-in and open no
  // window.
  store.dispatch(auth.actions.auth(sessionOf('u4')))
  // The reply is parsed as a query string, so the pluses turn into spaces and the error reads "Not
  // this time".
  const open = vi.spyOn(window, 'open').mockImplementation(() => signInWindow('error_description=Not+this+time'))
  const { screen, onSelected } = await press(oneDrive)
  await vi.waitFor(() => expect(shownError()).toBe('Not this time'))
  const button = screen.getByRole('button', { name: oneDrive.label, exact: true })
  // No answer will come from this window, so the sign-in stays pending and only closing the panel
  // ends the attempt, with an empty list.
  open.mockImplementation(() => signInWindow())
  await button.click()
  await page.getByRole('button', { name: 'Close' }).click()
  open.mockImplementation(() => signInWindow('code=one-time'))
  await button.click()
  await chooseInDrive()
  // One call in all: neither the refusal nor the closed panel has handed over any files.
  await vi.waitFor(() => expect(onSelected).toHaveBeenCalledOnce())
})
