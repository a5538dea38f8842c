/*
 * Turns the header's icon flags into tap handlers; an undefined handler means that the screen or
 * the tenant doesn't want the icon. A tap is tracked first, then goes to the screen's own handler
 * or, without one, to a path that receives the present one as its way back.
 */
import { useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

export interface HeaderIconsConfig {
  favorite?: { isEnabled?: boolean }
  /**
   * `loadFrom` is the path that a tap opens, '/notifications' when it is absent.
   */
  notification?: { isEnabled?: boolean; loadFrom?: string }
  backText?: { isEnabled?: boolean }
}

/** The icons at the header's right: each shows when the screen and the tenant both want it. */
export const useHeaderIcons = (header: HeaderProps) => {
  const { favorite, notification } = useFeatureConfig<HeaderIconsConfig>(FeatureName.HeaderIcons)
  const navigate = useNavigate()
  const { pathname } = useLocation()

  // Only makes the handler. With a `handler`, `path` is ignored; on '/favorite-jobs' itself, a tap
  // without one is tracked and does nothing more.
  const open = (action: string, path: string, handler?: () => void) => () => {
    trackEvent(AnalyticsCategory.navigation, action)
    if (handler) handler()
    // The screen on show would become its own way back.
    else if (pathname !== path) void navigate(path, { state: { backPath: pathname } })
  }

  return {
    openFavorites:
      header.favoriteIcon && favorite?.isEnabled
        ? open(AnalyticsAction.headerFavoriteJobs, '/favorite-jobs', header.favoriteClickHandler)
        : undefined,
    openNotifications:
      header.notificationIcon && notification?.isEnabled
        ? open(
            AnalyticsAction.headerNotifications,
            notification.loadFrom ?? '/notifications',
            header.notificationClickHandler,
          )
        : undefined,
  }
}
