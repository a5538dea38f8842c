/*
 * Offers a page that points to the branches, behind a guard that travels with the screen. Whoever
 * the guard refuses gets the home page as the fallback.
 */
import Link from '@mui/material/Link'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { Guarded, isSignedIn, type Guard } from '#/components/guards.tsx'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

/**
 * A configuration without branches gives undefined, which isn't true, so being signed in decides
 * then. With the flag on, guests pass as well.
 */
const hasBranch: Guard = (state) =>
  state.featureConfiguration.branches?.personalBranchEnabled === true || isSignedIn(state)

/** What guests find in place of support cases. It brings its guard along: more than one route leads here. */
export function ContactBranchScreen() {
  return (
    <Guarded guard={hasBranch} fallbackPath="/home">
      <ContactBranch />
    </Guarded>
  )
}

function ContactBranch() {
  const { t } = useTranslation('common')
  const navigate = useNavigate()
  // The way back is written out instead of taken from the location, so it is the same whichever
  // route led here.
  const openBranches = () =>
    navigate('/branches', { state: { backPath: '/contact-us/branch', fromHelpAndSupport: true } })
  return (
    <PageLayout footer header={imageHeader('contactUs', { backPath: '/mega-menu' })}>
      <Column sx={{ paddingTop: '6rem', justifyItems: 'center', textAlign: 'center' }}>
        <AppTypography component="p" variant="h3">
          {t('contactBranch')}
        </AppTypography>
        <Link component="button" variant="body2" onClick={() => void openBranches()} sx={{ minHeight: 44 }}>
          {t('clickHere')}
        </Link>
      </Column>
    </PageLayout>
  )
}
