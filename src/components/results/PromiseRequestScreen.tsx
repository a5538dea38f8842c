/*
 * Draws one of three states that useRequestResult reports: pending, success or error. The hook
 * gets all the props and does the waiting, the callbacks and the navigation, while this component
 * picks the heading, the icon and what stands below. Subtitle and children appear after a success
 * alone, and a way back is offered just while a promise is pending. Colours and the backdrop come
 * from the tenant's theme.
 */
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import type { TypographyProps } from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { ResultFrame } from '#/components/results/ResultFrame.tsx'
import { type RequestResultOptions, useRequestResult } from '#/components/results/useRequestResult.ts'
import { WayBack } from '#/components/results/WayBack.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

export interface PromiseRequestScreenProps extends RequestResultOptions {
  /**
   * The heading while the request runs; successText or errorText takes its place afterwards, with
   * no fallback to this one.
   */
  title: string
  subtitle?: string
  titleVariant?: TypographyProps['variant']
  subtitleVariant?: TypographyProps['variant']
  /**
   * Replaces the success icon, but not the one of a failure.
   */
  IconName?: IconKey
  /** Buttons and the like, shown when all went well. */
  children?: ReactNode
}

const { aStopWatchImage, aJobTitle } = PageLocators.successPageLocators

/** Fills the screen while a request runs, then tells how it ended. */
export function PromiseRequestScreen(props: PromiseRequestScreenProps) {
  const { title, successText, errorText, subtitle, titleVariant = 'h1', subtitleVariant = 'h3' } = props
  const result = useRequestResult(props)
  const { centerImageUrl, textColor } = useBrandTheme().designSystem.organisms.promiseRequestScreen
  // A theme that says 'initial' counts as having no stopwatch: the frame gets no backdrop, and a
  // spinner stands in the picture's place until the result is there.
  const stopwatch = centerImageUrl === 'initial' ? '' : centerImageUrl
  const isDone = result === 'success'
  const text = { pending: title, success: successText, error: errorText }[result]
  // While the request is pending this is already the icon of a success, and it is drawn then if
  // the theme has a stopwatch to lie behind it.
  const icon = result === 'error' ? IconKey.PromiseError : (props.IconName ?? IconKey.PromiseSuccess)
  return (
    <ResultFrame
      pictureId={aStopWatchImage}
      backdropUrl={stopwatch}
      picture={
        // Only a stopwatch can tell of a request that still runs; a tick waits for its end.
        stopwatch || result !== 'pending' ? (
          <TenantIcon tenantVectorName={icon} resetAnimation={isDone} />
        ) : (
          <CircularProgress size="5rem" thickness={2} aria-hidden sx={{ color: '#fff' }} />
        )
      }
    >
      <div aria-live="polite">
        <PageTitle variant={titleVariant} color={textColor}>
          {text}
        </PageTitle>
        {isDone && subtitle && (
          <AppTypography
            component="p"
            id={aJobTitle}
            variant={subtitleVariant}
            color={textColor}
            sx={{ paddingTop: '0.75rem' }}
          >
            {subtitle}
          </AppTypography>
        )}
      </div>
      {result === 'pending' && props.promise && <WayBack />}
      {isDone && (
        <Box sx={{ flex: 1, display: 'flex', flexDirection: 'column', justifyContent: 'center' }}>{props.children}</Box>
      )}
    </ResultFrame>
  )
}
