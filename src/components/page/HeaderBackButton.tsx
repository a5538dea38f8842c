/*
 * Renders the back arrow as one of two things: a router link when the header names a target,
 * otherwise a button that runs the header's handler or goes back through `useGoBack`. The tenant's
 * configuration adds a visible text and widens the control.
 */
import ArrowBack from '@mui/icons-material/ArrowBack'
import ButtonBase from '@mui/material/ButtonBase'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import type { HeaderIconsConfig } from '#/components/page/useHeaderIcons.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

/**
 * A value of `back` that isn't an address, and so must not reach the link.
 */
const oneStep = 'history.goBack'

/** The arrow of the way back; `HeaderProps` tells where it leads. */
export function HeaderBackButton({ back, backPath, backState, backClickHandler }: HeaderProps) {
  const { t } = useTranslation('common')
  const goOneBack = useGoBack()
  const { backText } = useFeatureConfig<HeaderIconsConfig>(FeatureName.HeaderIcons)
  // A real address in `back` wins over `backPath`. With `back` missing or equal to `oneStep`,
  // `backPath` is used; if that is missing too, there is no target and the button takes over.
  const target = back && back !== oneStep ? back : backPath
  // Belongs to the button alone: with a target, neither the report nor `backClickHandler` runs.
  const goBack = () => {
    trackEvent(AnalyticsCategory.navigation, AnalyticsAction.headerBack)
    if (backClickHandler) backClickHandler()
    else void goOneBack()
  }
  // The link replaces the current entry, so the screen being left doesn't stay in the history as a
  // step to return to.
  return (
    <ButtonBase
      {...(target ? { component: Link, to: target, state: backState, replace: true } : { onClick: goBack })}
      id={PageLocators.commonLocators.aBackButton}
      aria-label={t('header.back')}
      sx={{
        minWidth: backText?.isEnabled ? '10rem' : 44,
        minHeight: 44,
        gap: '0.5rem',
        // The arrow begins where the title does.
        marginLeft: backText?.isEnabled ? 0 : '-0.7rem',
        justifyContent: backText?.isEnabled ? 'flex-start' : 'center',
        borderRadius: '1.375rem',
      }}
    >
      <TenantIcon
        tenantVectorName={IconKey.Back}
        // A link and a button hand down texts of different sizes.
        styleProps={{ fontSize: '1.25rem' }}
        otherwise={<ArrowBack />}
      />
      {backText?.isEnabled && t('header.back')}
    </ButtonBase>
  )
}
