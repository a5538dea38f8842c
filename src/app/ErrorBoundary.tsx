/*
 * Catches errors thrown while the screens inside it render, and offers a page whose button reloads
 * the app. A failure sets a flag in the state, and a new location clears it. `drawErrorPage` also
 * draws the error page by itself, without the boundary.
 */
import Button from '@mui/material/Button'
import { Component, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { Location } from 'react-router'
import { IconKey } from '#/components/icons/iconKey.ts'
import { PromiseRequestScreen } from '#/components/results/PromiseRequestScreen.tsx'
import { reloadApp } from '#/lib/addresses.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface ErrorBoundaryProps {
  /** Where the user is. */
  location: Location
  children: ReactNode
}

interface ErrorBoundaryState {
  hasFailed: boolean
  location?: Location
}

/** Shows the error page in place of a screen that broke, until the user goes elsewhere. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  /**
   * React calls this before every render, also the one after a failure. The location is still the
   * same object then, so null keeps the flag. Another location object clears it, even if its path
   * is the same, and the children get a new try.
   */
  static getDerivedStateFromProps({ location }: ErrorBoundaryProps, state: ErrorBoundaryState) {
    return state.location === location ? null : { location, hasFailed: false }
  }

  override render() {
    return this.state.hasFailed ? <ErrorPage /> : this.props.children
  }
}

export function ErrorPage() {
  const { t } = useTranslation('common')
  const { buttonColor, buttonVariant } = useBrandTheme().designSystem.organisms.promiseRequestScreen
  return (
    <PromiseRequestScreen
      title={t('error.title')}
      successText={t('error.title')}
      subtitle={t('error.description')}
      IconName={IconKey.PromiseError}
    >
      <Button
        size="large"
        variant={buttonVariant as 'contained'}
        color={buttonColor as 'secondary'}
        onClick={reloadApp}
      >
        {t('error.button')}
      </Button>
    </PromiseRequestScreen>
  )
}
