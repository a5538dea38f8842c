import { query } from '#/api/path.ts'
import { challengeOf, makeVerifier } from '#/auth/pkce.ts'
import { type Grant, keepToken } from '#/components/documents/cloud/tokenKeeper.ts'
import { Environment } from '#/lib/environment.ts'
import { randomString } from '#/lib/random.ts'
import { sendHttp } from '#/phone/http.ts'

const authority = 'https://login.microsoftonline.com/common/oauth2/v2.0'
const scope = 'files.read.all'

/** What the provider says. Its pages cut their window off from the app; the one to which it returns passes the answer on. */
const readReply = (state: string) =>
  new Promise<URLSearchParams>((resolve) => {
    const channel = new BroadcastChannel(state)
    channel.onmessage = ({ data }: MessageEvent<string>) => {
      channel.close()
      resolve(new URLSearchParams(data))
    }
  })

/** Asks the user, in a window of the provider, for leave to read their files. */
const signIn = async (onOpen: () => void): Promise<Grant | undefined> => {
  // A browser lets a window open only right after the tap, so before the first wait.
  const popup = window.open('', 'one-drive', 'popup,width=480,height=640')
  if (!popup) throw new Error('The browser has blocked the window')
  onOpen()
  const [verifier, state] = [makeVerifier(), randomString(20)]
  const client = {
    client_id: Environment.getOneDriveConfig().clientId,
    redirect_uri: `${window.location.origin}/one-drive.html`,
    scope,
  }
  const request = {
    ...client,
    response_type: 'code',
    response_mode: 'fragment',
    code_challenge: await challengeOf(verifier),
    code_challenge_method: 'S256',
    prompt: '',
    state,
  }
  popup.location.href = `${authority}/authorize?${query(request)}`
  const reply = await readReply(state)
  const code = reply.get('code')
  if (!code) throw new Error(reply.get('error_description') ?? '')
  const form = { ...client, grant_type: 'authorization_code', code, code_verifier: verifier }
  const { data } = await sendHttp(`${authority}/token`, {
    method: 'POST',
    headers: {},
    data: new URLSearchParams(form),
  })
  const { access_token: token, expires_in: seconds } = JSON.parse(data as string) as Record<string, string>
  return token ? { token, seconds: Number(seconds) } : undefined
}

export const getDriveToken = keepToken(signIn)
