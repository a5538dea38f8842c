/*
 * Shows the notice on the user's data, for both the terms of use and the privacy policy, which
 * differ in header, switch option and destination but not in text. The tenant's options decide
 * whether the agreement and the Continue button appear. The agreement starts from the navigation
 * state and goes out the same way, so a chain of pages can pass it along. Continue either moves on
 * to the next page or returns to the one before.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Link from '@mui/material/Link'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { useVisitState } from '#/components/forms/visitForm.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { WarningIcon } from '#/components/icons/fixedIcons.tsx'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { followLink } from '#/components/text/RichText.tsx'
import { SwitchRow } from '#/features/account/SwitchRow.tsx'
import { Environment } from '#/lib/environment.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

/**
 * Both names are options of the same TermsOfUse feature, also the one for the privacy policy.
 */
type SwitchOption = 'showIAgreeForTermsOfUse' | 'showIAgreeForPrivacyPolicy'

interface NoticePageProps {
  /**
   * Chooses the header; the paragraphs below are the same for either name.
   */
  name: 'terms-of-use' | 'privacy-policy'
  /** The tenant's option that shows the agreement. */
  switchOption: SwitchOption
  /** Where Continue leads; left out, back to where the notice was opened. */
  next?: string
  /** The way back, where the navigation state names none. */
  home?: string
}

/** What becomes of the user's data. The agreement is shown, and handed on, but kept by nobody. */
export function NoticePage({ name, switchOption, next, home = '/account' }: NoticePageProps) {
  const { t } = useTranslation(['account-settings', 'common'])
  const { pathname, state } = useLocation()
  // A visit without state, such as one by address, counts as agreed, so the switch starts on and
  // the warning stays hidden. Only an explicit false from the page before starts it off.
  const { isAgreeSelected = true } = (state ?? {}) as { isAgreeSelected?: boolean }
  const backPath = useBackPath(home)
  const options = useFeatureConfig<Record<SwitchOption | 'showContinueButton', boolean>>(FeatureName.TermsOfUse)
  const [agrees, setAgreement] = useVisitState(isAgreeSelected)
  const navigate = useNavigate()

  // Prefixes the key, so text('iAgree') looks up termsOfUseSettings.iAgree.
  const text = (key: string) => t(`termsOfUseSettings.${key}`)
  // Used in two of the paragraphs. Without a configured address the same words stand there as
  // plain text, so the sentences stay whole.
  const statement = Environment.privacyStatement ? (
    <Link href={Environment.privacyStatement} onClick={followLink} sx={{ fontStyle: 'italic' }}>
      {text('privacyInformationStatment')}
    </Link>
  ) : (
    text('privacyInformationStatment')
  )
  const paragraphs = [
    <>
      {text('youAreAbout')} {statement} {text('explainsHow')}
    </>,
    <>
      {text('whereYouChoose')} {statement}.
    </>,
    text('thisIsInformation'),
    text('iAgreeThat'),
    text('explanation'),
  ]
  // Going on adds a history entry and names this page as the way back, so the following screen can
  // return here. Going back replaces the entry instead; otherwise the browser's back button would
  // lead to the notice just finished. The agreement travels only with the first case, and a
  // refusal doesn't stop either.
  const proceed = () =>
    next
      ? navigate(next, { state: { backPath: pathname, isAgreeSelected: agrees } })
      : navigate(backPath, { replace: true })

  // The paragraphs have a fixed number and order, so their index serves as key. The warning is
  // mounted only while the switch is off, and its alert role lets screen readers announce it when
  // it appears.
  return (
    <PageLayout className="feature feature-terms-of-use" header={imageHeader(name, { backPath })}>
      <Column>
        <AppTypography variant="h2">{text('candidatesInformationNotice')}</AppTypography>
        {paragraphs.map((paragraph, index) => (
          <AppTypography key={index} variant="body2" component="p">
            {paragraph}
          </AppTypography>
        ))}
        {options[switchOption] && (
          <>
            <Divider />
            <AppTypography variant="h2">{text('mandatory')}</AppTypography>
            <SwitchRow text={text('iAgree')} isOn={agrees} onSwitch={setAgreement} />
            {!agrees && (
              <AppTypography
                variant="body2"
                component="p"
                role="alert"
                color="primary"
                sx={{ display: 'flex', gap: '0.5rem', '& svg': { flexShrink: 0 } }}
              >
                <WarningIcon />
                {text('ifYouDontAgree')}
              </AppTypography>
            )}
          </>
        )}
        {options.showContinueButton && (
          <Button variant="contained" size="large" onClick={() => void proceed()} sx={{ marginTop: '1rem' }}>
            {t('common:continue')}
          </Button>
        )}
      </Column>
    </PageLayout>
  )
}
