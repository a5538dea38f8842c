/*
 * Puts together the home page: splash news over it, a greeting, the assignments, an onboarding
 * card and the grid of tiles. What appears depends on the role and on the tenant's configuration.
 * On arrival it also clears a user without a role from the store and reports the outcome of a
 * visit to the identity provider. One piece of state connects the tiles with the availability
 * dialog.
 */
import Box from '@mui/material/Box'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { useMobileOnlyGuard } from '#/components/hooks/useMobileOnlyGuard.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import type { HeaderIconsConfig } from '#/components/page/useHeaderIcons.ts'
import { Column } from '#/components/page/Column.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { AvailableForWorkDialog } from '#/features/home/AvailableForWorkDialog.tsx'
import { useHomeConfig } from '#/features/home/homeConfig.ts'
import { SplashNewsCarousel } from '#/features/home/news/SplashNewsCarousel.tsx'
import { Assignments } from '#/features/home/page/Assignments.tsx'
import { OnboardingHomeCard } from '#/features/home/page/OnboardingHomeCard.tsx'
import { homeCard } from '#/features/home/page/homeCard.ts'
import { useHomeTiles } from '#/features/home/page/useHomeTiles.ts'
import { TileGrid } from '#/features/home/TileGrid.tsx'
import { imagesBasePath } from '#/lib/addresses.ts'
import { getGreeting } from '#/lib/people.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { isIncluded, useFeatureConfig } from '#/store/featureConfig.ts'
import { isAssociateOrLinked, isGuest } from '#/store/roles.ts'
import { useSession } from '#/store/session.ts'
import { auth } from '#/store/slices/auth.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'
import { showSuccessToast } from '#/store/toasts.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** Says what the identity provider has done, once the user is back from it. */
const useProviderMessage = () => {
  const { t } = useTranslation('common')
  const [tenantId] = useSession()
  // The router gives each history entry its own key, so a later return from the provider is told
  // apart from this one.
  const { state, key } = useLocation()
  const navigate = useNavigate()
  // The state is whatever the navigation passed along, and null when it passed nothing, as on a
  // plain visit.
  const flow = (state as { idp?: string } | null)?.idp
  useOnce(() => {
    // A plain sign-in needs no message, so its state is left alone.
    if (!flow || flow === 'signIn') return
    // Neither a reload nor a way back says it again.
    void navigate('.', { replace: true })
    // The flow was read before the entry was replaced, so it is still known here. Whatever is
    // neither 'signIn' nor 'signUp' is reported as a password reset.
    const isSignUp = flow === 'signUp'
    showSuccessToast({ title: t(isSignUp ? 'idp.signup' : 'idp.resetPassword') })
    if (isSignUp) {
      // Analytics counts sign-ups alone. The session may have null for the tenant, which is turned
      // into undefined for this call.
      trackEvent(AnalyticsCategory.signup, AnalyticsAction.homeAzureSignup, 'tenantId', tenantId ?? undefined)
    }
  }, key)
}

/** A greeting, the associate's work, and the ways on. */
export function HomeContent() {
  const { t } = useTranslation('home')
  const dispatch = useAppDispatch()
  const [tenantId] = useSession()
  // Missing for guests and until the profile is loaded; the greeting is given the undefined name
  // and has to cope with it.
  const firstName = useAppSelector((state) => state.auth.userProfile?.firstName)
  const { disableAssignmentsCard, homePage } = useHomeConfig()
  // Decides whether the header has the favourites icon; without an entry for it the icon's flag is
  // undefined.
  const { favorite } = useFeatureConfig<HeaderIconsConfig>(FeatureName.HeaderIcons)
  // True while the user is asked about availability. A tile sets it through the callback below,
  // the dialog sets it back, and the grid gets it as resetAnimation.
  const [isAsking, setAsking] = useState(false)
  const tiles = useHomeTiles(() => setAsking(true))
  const { colors, pages } = useBrandTheme()
  // The same page theme supplies the background picture, the look of the cards and the colour of
  // the tile labels.
  const theme = pages.homePage

  // Whoever has no role counts as a guest everywhere: the store must not hold a user then.
  useOnce(() => isGuest() && dispatch(auth.actions.auth(null)))
  // Like the other hooks here it must run on each render, so it stands before the markup and under
  // no condition.
  useMobileOnlyGuard(tenantId)
  useProviderMessage()

  // The assignments are mounted only for associates and linked associates whose tenant hasn't
  // disabled the card, so for others its hooks never run and ask for nothing. The ready-to-work
  // entry of the same configuration list that feeds the action tiles decides on the onboarding
  // card. Text takes the brand's secondary colour on narrow screens and the normal one from the md
  // width up. The dialog stays mounted while closed and is opened by its flag.
  return (
    <Box
      className="feature feature-home-associate__content"
      sx={{
        background: `url("${imagesBasePath}${theme.backgroundImage}") top center / cover no-repeat`,
        color: { xs: colors.secondary, md: 'text.primary' },
      }}
    >
      <SplashNewsCarousel />
      <PageLayout
        header={{
          headerId: 'home-associate',
          logo: true,
          headerStatic: true,
          favoriteIcon: favorite?.isEnabled,
          notificationIcon: true,
          desktopHeader: true,
        }}
        footer
      >
        <Column sx={{ padding: { xs: '0.5rem 0 2rem', md: '2.5rem 0 3rem' }, gap: '1.5rem' }}>
          <Box>
            <PageTitle id={PageLocators.homePageLocators.aGreetingMesssage} name={t('common:footer.home')}>
              {getGreeting(firstName, t)}
            </PageTitle>
            <AppTypography variant="body1">
              {t(isGuest() ? 'home.startSearching' : 'home.whatWouldYouLike')}
            </AppTypography>
          </Box>
          {isAssociateOrLinked() && !disableAssignmentsCard && <Assignments />}
          {isIncluded(homePage, 'readyToWorkCard') && <OnboardingHomeCard />}
          <TileGrid
            tiles={tiles}
            card={homeCard(theme)}
            labelColor={theme.muiPaperLabelColor}
            resetAnimation={isAsking}
          />
        </Column>
      </PageLayout>
      <AvailableForWorkDialog isOpen={isAsking} setOpen={setAsking} texts="home:home" />
    </Box>
  )
}
