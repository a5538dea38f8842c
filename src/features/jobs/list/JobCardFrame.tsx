/*
 * Lays out a job card as a title, up to three rows with icons, and a footer with the date. Rows
 * and footer appear only when there is something to put in them. The outer element is positioned,
 * which makes it the box that absolutely placed content refers to, such as the stretched title
 * button and the heart of `JobCard`.
 */
import PaymentsOutlined from '@mui/icons-material/PaymentsOutlined'
import PlaceOutlined from '@mui/icons-material/PlaceOutlined'
import WorkOutline from '@mui/icons-material/WorkOutlineOutlined'
import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import type { ReactNode, Ref } from 'react'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface JobCardFrameProps {
  /**
   * The slots take any node, not just text, so a button or a placeholder can stand where the words
   * would.
   */
  title: ReactNode
  contract?: ReactNode
  salary?: ReactNode
  location?: ReactNode
  posted?: ReactNode
  /** Lies over the card. */
  children?: ReactNode
  /**
   * Ends up on the `article` element.
   */
  ref?: Ref<HTMLElement>
}

/** How the card of a job lies, whether the job has come or not. */
export function JobCardFrame({ title, contract, salary, location, posted, children, ref }: JobCardFrameProps) {
  const look = useBrandTheme().designSystem.molecules.jobCard
  // The colors and the rounding come from the tenant's theme, as do the `display` values that
  // decide whether the dividers are seen.
  const { backgroundColor, backgroundColorHover, borderRadius } = look.jobCardWrapper
  // The rows appear in this order, and those without text are skipped. The list keeps its length
  // and order, so the index is a stable key. The title above keeps 2.75rem free on its right,
  // which is 44px at a root size of 16px, as wide as the heart in `JobCard`.
  const details = [
    { Icon: WorkOutline, text: contract },
    { Icon: PaymentsOutlined, text: salary, isCapitalized: true },
    { Icon: PlaceOutlined, text: location },
  ]
  return (
    <Box
      ref={ref}
      component="article"
      className="ga-scroll"
      sx={{
        position: 'relative',
        padding: look.headerPadding,
        borderRadius,
        backgroundColor,
        '&:hover': { backgroundColor: backgroundColorHover },
      }}
    >
      <AppTypography component="h2" variant="subtitle2" noWrap sx={{ paddingRight: '2.75rem', lineHeight: 1.75 }}>
        {title}
      </AppTypography>
      <Divider sx={{ display: look.displayHeaderDivider, margin: '0.5rem 0' }} />
      {details.map(
        ({ Icon, text, isCapitalized }, index) =>
          text && (
            <Box key={index} sx={{ display: 'flex', alignItems: 'center', gap: '0.5rem', paddingTop: '0.25rem' }}>
              <Icon sx={{ fontSize: '1.25rem', color: look.iconJobDetailColor }} />
              <AppTypography
                variant="caption"
                sx={{ minWidth: 0, textTransform: isCapitalized ? 'capitalize' : undefined }}
              >
                {text}
              </AppTypography>
            </Box>
          ),
      )}
      {posted && (
        <>
          <Divider sx={{ display: look.displayFooterDivider, margin: '0.75rem 0 0.5rem' }} />
          <AppTypography variant="caption" color="textSecondary">
            {posted}
          </AppTypography>
        </>
      )}
      {children}
    </Box>
  )
}
