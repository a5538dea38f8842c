/*
 * Draws the right end of a header: cancel, close, and a box with language selector, favourites and
 * notifications. The header's props decide about the first two, which stand independently of each
 * other. The box is stricter: it needs a request for one of its icons, then takes the handlers
 * from `useHeaderIcons` and the place of the selector from the tenant's configuration.
 */
import Close from '@mui/icons-material/Close'
import Favorite from '@mui/icons-material/Favorite'
import NotificationsActive from '@mui/icons-material/NotificationsActive'
import NotificationsNone from '@mui/icons-material/NotificationsNone'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import IconButton from '@mui/material/IconButton'
import { useTranslation } from 'react-i18next'
import { Link, useLocation } from 'react-router'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import { LanguageSelector } from '#/components/page/LanguageSelector.tsx'
import { useHeaderIcons } from '#/components/page/useHeaderIcons.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { actionName } from '#/components/text/actionName.ts'
import { FeatureName, type LocalizationConfig } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

interface HeaderActionsProps {
  header: HeaderProps
  /**
   * Used in the accessible name of the close button, to tell what it closes; it isn't drawn here.
   */
  title?: string
  /**
   * Chooses the picture of the bell, both the tenant's own and the one that stands in for it.
   */
  hasUnread: boolean
}

/**
 * The least size that a finger hits with ease; the colour comes from the header around it.
 */
const touchable = { minWidth: 44, minHeight: 44, color: 'inherit' }

/** The ways out of a screen, and the icons that lead to favourites and notifications. */
export function HeaderActions({ header, title, hasUnread }: HeaderActionsProps) {
  const { t } = useTranslation('common')
  // `cancel` is either `true` or a click handler. With `cancelPath` the button becomes a link that
  // replaces the current history entry, so going back doesn't return to the cancelled screen; a
  // handler given as well runs on the same click. `closeBtnColor` names a palette entry, not a CSS
  // colour: `primary` is looked up as `primary.main`, and without it the button takes the header's
  // colour.
  const { cancel, cancelPath, closeBtn, closeBtnColor, closeClickHandler } = header
  return (
    <Box
      sx={{
        display: 'flex',
        flexShrink: 0,
        alignItems: 'center',
        gap: '0.25rem',
        // The last icon ends where the content does.
        margin: '0 -0.5rem 0 auto',
      }}
    >
      {cancel && (
        <Button
          {...(cancelPath && { component: Link, to: cancelPath, replace: true })}
          id={PageLocators.applyForJobPageLocator.aCancelButton}
          className="header__cancel-btn"
          variant="text"
          fullWidth={false}
          onClick={cancel === true ? undefined : cancel}
          sx={{ color: 'inherit' }}
        >
          <AppTypography component="span" variant="h4">
            {t('cancel')}
          </AppTypography>
        </Button>
      )}
      {closeBtn && (
        <IconButton
          id={PageLocators.jobDescriptionPageLocator.aCloseButton}
          aria-label={actionName(t('aria-labels.close'), title)}
          onClick={closeClickHandler}
          sx={{ ...touchable, color: closeBtnColor ? `${closeBtnColor}.main` : 'inherit' }}
        >
          <Close />
        </IconButton>
      )}
      <HeaderIconBox header={header} hasUnread={hasUnread} />
    </Box>
  )
}

/**
 * Draws an icon only if there is a handler for it, so a header's request alone doesn't make one
 * appear.
 */
function HeaderIconBox({ header, hasUnread }: Omit<HeaderActionsProps, 'title'>) {
  const { t } = useTranslation('common')
  const { pathname } = useLocation()
  const { openFavorites, openNotifications } = useHeaderIcons(header)
  // Decides by the current path whether the language selector joins the icons; a tenant without
  // this setting gets none here.
  const { selectorPlacement } = useFeatureConfig<LocalizationConfig>(FeatureName.Localization)
  // A header that asks for neither icon loses the whole box, and with it the language selector,
  // even on a path that the tenant has chosen. The return has to stay below the hooks, which React
  // needs in the same order on every render.
  if (!header.favoriteIcon && !header.notificationIcon) return null
  return (
    <Box className="header__notification-box" sx={{ display: 'flex', alignItems: 'center' }}>
      {selectorPlacement?.includes(pathname) && <LanguageSelector />}
      {openFavorites && (
        <IconButton
          id={PageLocators.homePageLocators.aIconFavourite}
          className="header__favorite-icon"
          aria-label={t('header.favoriteJobs')}
          onClick={openFavorites}
          sx={touchable}
        >
          <Favorite />
        </IconButton>
      )}
      {openNotifications && (
        <IconButton
          id={PageLocators.homePageLocators.aIconNotification}
          className="header__notification-icon"
          aria-label={t('header.notifications')}
          onClick={openNotifications}
          sx={{
            ...touchable,
            '& .icon-size': { width: '1.2em', height: '1.2em' },
          }}
        >
          <TenantIcon
            tenantVectorName={hasUnread ? IconKey.NotificationBadge : IconKey.Notification}
            styleProps={{ className: 'icon-size' }}
            otherwise={hasUnread ? <NotificationsActive /> : <NotificationsNone />}
          />
        </IconButton>
      )}
    </Box>
  )
}
