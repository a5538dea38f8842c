/*
 * Gathers shortcuts into one grid of buttons: sign-ins with prepared accounts, session tools and
 * links to screens. The two lists of screens become buttons through link, which turns a label and
 * path into a click handler that navigates, and through button, which draws it. A quick sign-in
 * takes its account from a table parsed out of the build environment, trades the credentials for a
 * token, hands that to the auth code and goes to the home screen.
 */
import Button from '@mui/material/Button'
import Grid from '@mui/material/Grid'
import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { logout } from '#/auth/logout.ts'
import { updateAuthFromTokenString } from '#/auth/ownSignIn.ts'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { showErrorToast } from '#/store/toasts.ts'

/**
 * These names are both the captions of the sign-in buttons and the keys looked up in the parsed
 * table, so a renamed account must be renamed in the environment's JSON too.
 */
type Account = 'Admin' | 'Candidate' | 'Associate'

/** The test accounts, by the names of their buttons. Only the development server knows them. */
const quickLogins = JSON.parse(import.meta.env.QUICK_LOGINS || '{}') as Partial<
  Record<Account, { email: string; password: string }>
>

/**
 * A label also serves as the React key of its button, so it must not occur twice within one list.
 */
const screens: [label: string, path: string][] = [
  ['Admin', '/admin'],
  ['Admin Workflow tid1', '/admin/1/workflow'],
  ['Home', '/home'],
  ['Account creation', '/account/sign-up'],
  ['Search', '/search'],
  ['Recommended Jobs', '/recommended-jobs'],
  ['Work Experience', '/profile/work-experience'],
  ['Education', '/profile/education'],
  ['Photo', '/profile/photo'],
  ['Update cv', '/profile/cv'],
  ['Upload Cover Letter', '/profile/cover-letter'],
  ['Availability', '/profile/availability'],
  ['Language', '/account-settings/language'],
  ['Notifications', '/account-settings/notifications'],
  ['Data History', '/account-settings/data-history'],
  ['Change Email', '/account-settings/change-email/provide-existing'],
  ['assignment', '/assignment'],
  ['Timesheets', '/timesheets'],
  ['Timesheet details', '/timesheet-details/00000000-0000-4000-0000-000000000001'],
  ['Sign In', '/'],
  ['Job', '/job'],
  ['Check-In / Check-Out', '/job/check-in/0/hours'],
]
/**
 * The grid shows these after the error button, which stands between the two lists.
 */
const moreScreens: typeof screens = [
  ['Branches', '/branches'],
  ['Branches Search', '/branches/search'],
  ['FAQ', '/faq'],
]

/** Shortcuts for developers: signing in as somebody, and the way to each screen. */
export function DevSupportScreen() {
  const navigate = useNavigate()

  // The order matters: the token has to be taken over before the home screen opens. If the login
  // is refused, the rejected promise ends the function and the user stays here.
  const devQuickLogin = async (email: string, password: string) => {
    await updateAuthFromTokenString(await apiService.login(email, password))
    await navigate('/home')
  }
  const quickLogin = (name: Account) => {
    // The table may lack any of the accounts, or be an empty object when the variable is unset.
    // Such a button stays visible but disabled.
    const account = quickLogins[name]
    return (
      <Grid size={6}>
        <ActionButton
          size="medium"
          disabled={!account}
          onClick={() => account && devQuickLogin(account.email, account.password)}
        >
          {name}
        </ActionButton>
      </Grid>
    )
  }
  // A handler may return a promise or nothing; the result is dropped either way. Sizes count
  // twelfths of a row: 12 fills it, while Logout with 6 shares a row with the Associate button.
  const button = (label: string, onClick: () => unknown, size = 12) => (
    <Grid key={label} size={size}>
      <Button variant="contained" onClick={() => void onClick()}>
        {label}
      </Button>
    </Grid>
  )
  // Takes a single pair, so that map can call it directly: the index that map passes as second
  // argument is ignored. Handing button to map would not work that way.
  const link = ([label, path]: (typeof screens)[number]) => button(label, () => navigate(path))

  return (
    <PageLayout className="feature feature-dev-support" header={imageHeader('dev-support', { backPath: '/' })}>
      <Column>
        <Grid container spacing={2}>
          {link(['Feature config', '/dev-support/feature-config'])}
          {quickLogin('Admin')}
          {quickLogin('Candidate')}
          {quickLogin('Associate')}
          {button('Logout', () => logout(), 6)}
          {button('Clear localstorage', () => localStorage.clear())}
          {screens.map(link)}
          {button('Show Error', () => showErrorToast({ title: 'Title', message: 'Error message' }))}
          {moreScreens.map(link)}
        </Grid>
      </Column>
    </PageLayout>
  )
}
