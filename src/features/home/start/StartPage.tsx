/*
 * Puts together the first screen and decides which parts of it a visitor gets. The redirect noted
 * on entry tells an applicant from an ordinary guest, and `useSignInWays` turns it into the
 * actions that the buttons run. Alongside, hooks send a signed-in user onward, load missing
 * configuration and divert to a forced update. Where the app can't be used in this browser, a
 * notice replaces the buttons and the session dialog.
 */
import ArrowBack from '@mui/icons-material/ArrowBack'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { loadMissingFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { getTelemetry, Severity } from '#/api/reports/telemetry.ts'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { useKeptBackPath } from '#/components/hooks/useKeptBackPath.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { BrandLogo } from '#/components/icons/BrandLogo.tsx'
import { ChevronArt } from '#/components/page/ChevronArt.tsx'
import { LanguageSelector } from '#/components/page/LanguageSelector.tsx'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { DesktopNotice } from '#/features/home/start/DesktopNotice.tsx'
import { ExpiredSessionDialog } from '#/features/home/start/ExpiredSessionDialog.tsx'
import { SignInButtons } from '#/features/home/start/SignInButtons.tsx'
import { SplashCardModal } from '#/features/home/start/SplashCardModal.tsx'
import { PeopleBelow, StartBackground } from '#/features/home/start/StartBackground.tsx'
import { useQuickTaps } from '#/features/home/start/useQuickTaps.ts'
import { useReturningUser } from '#/features/home/start/useReturningUser.ts'
import { useSignInWays } from '#/features/home/start/useSignInWays.ts'
import { VersionDetailsPanel } from '#/features/home/start/VersionDetailsPanel.tsx'
import { CodePushState } from '#/lib/records/tenant.ts'
import { BiometricMethod } from '#/phone/biometrics.ts'
import { isMobile } from '#/phone/platform.ts'
import { setIdpLocalization } from '#/store/storage.ts'
import { store, useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'
import { webEnabledTenantIds } from '#/tenant/tenantTable.ts'

/** The identity provider's pages are told of the tenant's languages. */
const useLanguageChoice = () => {
  const { i18n } = useTranslation()
  const localization = useAppSelector((state) => state.featureConfiguration.localization)
  // The localization may arrive after the first render, so nothing is stored until it is there,
  // and a changed one is stored again.
  useEffect(() => {
    if (!localization) return
    const { whitelist, i18nVersion } = localization
    setIdpLocalization({ whitelist, i18nVersion })
  }, [localization])
  const languages = localization?.languages ?? []
  // A choice needs at least two languages, with the current one among them. For "en" and "de" the
  // selector shows while the app runs in "en", but not in "fr", nor when "en" is the sole entry.
  return { hasChoice: languages.length > 1 && languages.some(({ code }) => code === i18n.language) }
}

/** The first screen of everybody whose tenant is known: the ways into an account, and past it. */
export default function StartPage() {
  const { t } = useTranslation(['home', 'common', 'login'])
  const navigate = useNavigate()
  const { tenantId, forceUpdate, codePushState } = useAppSelector((state) => state.tenant)
  const { logo } = useBrandTheme()
  // Only the value 1 matters below: it takes the people's picture away on narrow screens, while
  // wide ones keep theirs.
  const [version] = useComponentsVersion(-1)
  // What the guest was about to do stays as it was on entering, also when a button has cleared it on the way out.
  const [{ redirectTo, redirectInitiatedFrom }] = useState(() => store.getState().shared)
  // Rests on the place the guest came from, not on `redirectTo`. It brings the back arrow and the
  // account message, and removes the language selector and the guest button.
  const isApplying = Boolean(redirectInitiatedFrom)
  const ways = useSignInWays(redirectTo)
  // A guest who came to apply for a job goes back to it, also after a reload.
  const [backPath, forgetBackPath] = useKeptBackPath('JOB_DESCRIPTION_BACK_PATH', '/home')
  const { hasChoice } = useLanguageChoice()
  const [isExamined, setExamined] = useState(false)
  // The eighth quick tap opens the version panel. Further quick taps call this again, which
  // changes nothing while it is open.
  const tapLogo = useQuickTaps(() => setExamined(true))
  // May navigate away while the page is showing, so the buttons stay usable for whoever isn't
  // recognised.
  useReturningUser()
  useLoad(loadMissingFeatureConfigurations)

  // Replaces the history entry, so that the back button doesn't return to a start page that would
  // only divert again.
  useEffect(() => {
    if (forceUpdate) void navigate('/force-update', { replace: true })
  }, [forceUpdate, navigate])
  useEffect(() => {
    if (codePushState !== CodePushState.updateInstalled) return
    const message = '[Lumo4] - CodePush - Code push update installed'
    getTelemetry()?.trackTrace({ message, severityLevel: Severity.Information })
  }, [codePushState])

  const goBack = () => {
    // Forgetting first is fine, as `backPath` keeps the value read in this render.
    forgetBackPath()
    void navigate(backPath, { replace: true })
  }

  // Phones always pass; another browser passes only for a listed tenant. An unknown tenant is
  // looked up as 0.
  const isUsable = isMobile() || webEnabledTenantIds.includes(tenantId ?? 0)
  // Lets the logo make room for the extra button: `topWithBiometric` applies if the brand sets it,
  // otherwise `top`. That line must follow the spread of `logo`, which would overwrite it.
  const hasBiometrics = ways.biometricMethod !== BiometricMethod.NONE
  return (
    <StartBackground>
      {isExamined && <VersionDetailsPanel handleClose={() => setExamined(false)} />}
      <SplashCardModal />
      <ChevronArt side="left" />
      <ChevronArt side="right" />
      <Box component="header" sx={{ display: 'flex', justifyContent: 'flex-end', minHeight: 44 }}>
        {isApplying && isUsable && (
          <IconButton
            id={PageLocators.commonLocators.aBackButton}
            aria-label={t('common:header.back')}
            color="secondary"
            onClick={goBack}
          >
            <ArrowBack />
          </IconButton>
        )}
        {!isApplying && hasChoice && (
          <Box className="feature-home__language-selector">
            <LanguageSelector />
          </Box>
        )}
      </Box>
      <Box
        onClick={tapLogo}
        sx={{
          position: 'absolute',
          left: 0,
          display: { xs: 'flex', md: 'none' },
          ...logo,
          top: (hasBiometrics && logo.topWithBiometric) || logo.top,
        }}
      >
        <BrandLogo width="12rem" height="3.5rem" />
      </Box>
      {isUsable ? (
        <Box component="main" sx={{ paddingTop: { xs: 'calc(max(30dvh, 10.8rem) - 4rem)', md: '16dvh' } }}>
          <PageTitle isHidden name="">
            {t('home.headerMessage')}
          </PageTitle>
          <ExpiredSessionDialog />
          <SignInButtons ways={ways} isApplying={isApplying} />
        </Box>
      ) : (
        <DesktopNotice />
      )}
      <PeopleBelow isOnPhones={version !== 1} />
    </StartBackground>
  )
}
