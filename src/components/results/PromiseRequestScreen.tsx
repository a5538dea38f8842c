import Box from '@mui/material/Box'
import type { TypographyProps } from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { type RequestResultOptions, useRequestResult } from '#/components/results/useRequestResult.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { imagesBasePath } from '#/lib/addresses.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

export interface PromiseRequestScreenProps extends RequestResultOptions {
  title: string
  successText?: string
  errorText?: string
  subtitle?: string
  titleVariant?: TypographyProps['variant']
  subtitleVariant?: TypographyProps['variant']
  IconName?: IconKey
  /** Buttons and the like, shown when all went well. */
  children?: ReactNode
}

/** Fills the screen while a request runs, then tells how it ended. */
export function PromiseRequestScreen(props: PromiseRequestScreenProps) {
  const { title, successText, errorText, subtitle, titleVariant = 'h1', subtitleVariant = 'h3' } = props
  const result = useRequestResult(props)
  const theme = useBrandTheme().designSystem.organisms.promiseRequestScreen
  const picture = (path: string) => `url("${imagesBasePath}${path}") center / cover no-repeat`
  const hasPicture = theme.centerImageUrl && theme.centerImageUrl !== 'initial'
  const isDone = result === 'success'
  const text = { pending: title, success: successText, error: errorText }[result]
  const icon = result === 'error' ? IconKey.PromiseError : (props.IconName ?? IconKey.PromiseSuccess)
  const { aStopWatchImage, aJobTitle } = PageLocators.successPageLocators
  return (
    <Box
      component="main"
      sx={{
        minHeight: '100dvh',
        overflow: 'auto',
        background: theme.backgroundUrl ? picture(theme.backgroundUrl) : theme.backgroundColor,
      }}
    >
      <Box
        sx={{
          minHeight: '100dvh',
          maxWidth: 340,
          margin: '0 auto',
          padding: '0 1rem 2rem',
          display: 'flex',
          flexDirection: 'column',
          textAlign: 'center',
        }}
      >
        <Box
          id={aStopWatchImage}
          className="success-container"
          sx={{
            height: '22.5rem',
            maxHeight: '50dvh',
            flexShrink: 0,
            display: 'grid',
            placeItems: 'end center',
            padding: '2rem 0 1rem',
          }}
        >
          {/* The icon is drawn to lie in the middle of a square picture. */}
          <Box
            sx={{
              height: '100%',
              aspectRatio: '1',
              display: 'grid',
              alignItems: 'center',
              background: hasPicture ? picture(theme.centerImageUrl) : undefined,
              '& rect': { fill: theme.iconFillColor || undefined },
            }}
          >
            <TenantIcon tenantVectorName={icon} resetAnimation={isDone} />
          </Box>
        </Box>
        <div aria-live="polite">
          <AppTypography component="h1" variant={titleVariant} color={theme.textColor}>
            {text}
          </AppTypography>
          {isDone && subtitle && (
            <AppTypography
              component="p"
              id={aJobTitle}
              variant={subtitleVariant}
              color={theme.textColor}
              sx={{ paddingTop: '0.75rem' }}
            >
              {subtitle}
            </AppTypography>
          )}
        </div>
        {isDone && (
          <Box sx={{ flex: 1, display: 'flex', flexDirection: 'column', justifyContent: 'center' }}>
            {props.children}
          </Box>
        )}
      </Box>
    </Box>
  )
}
