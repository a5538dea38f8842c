import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Divider from '@mui/material/Divider'
import { useTheme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { Link, type To } from 'react-router'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

interface RecordCardProps {
  title: ReactNode
  /** Small icons before the arrow. */
  marks?: ReactNode
  /** Where a tap anywhere on the card leads, with its navigation state, or what it does. A card without either has no arrow. */
  to?: To
  state?: unknown
  onClick?: () => void
  /** In place of the usual one, also on a card that does nothing. */
  arrow?: ReactNode
  /** The last line's parts, below the rule: mostly a period and a status. */
  left?: ReactNode
  right?: ReactNode
  /** Between title and rule. */
  children?: ReactNode
}

const line = { display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '1rem', padding: '1rem' }

/** A record of a list. `StatusCardSkeleton` stands in for it while the list loads. */
export function RecordCard({ title, marks, arrow, to, state, onClick, left, right, children }: RecordCardProps) {
  const { palette } = useTheme()
  const acts = Boolean(to ?? onClick)
  const content = (
    <>
      <Box sx={line}>
        <AppTypography component="h3" variant="h3" sx={{ minWidth: 0, overflowWrap: 'anywhere' }}>
          {title}
        </AppTypography>
        <Box sx={{ display: 'flex', alignItems: 'center', gap: '0.5rem', flexShrink: 0 }}>
          {marks}
          {arrow ?? (acts && <ArrowForwardIcon fillColor={palette.primary.main} />)}
        </Box>
      </Box>
      {children && <Box sx={{ padding: '0 1rem 1rem' }}>{children}</Box>}
      {(left || right) && (
        <>
          <Divider aria-hidden />
          <Box sx={{ ...line, overflowWrap: 'anywhere' }}>
            <AppTypography component="div" variant="body2" sx={{ minWidth: 0, textWrap: 'balance' }}>
              {left}
            </AppTypography>
            <AppTypography component="div" variant="body2" sx={{ flexShrink: 0, maxWidth: '60%', textAlign: 'right' }}>
              {right}
            </AppTypography>
          </Box>
        </>
      )}
    </>
  )
  const link = to ? { component: Link, to, state } : { component: 'div', onClick }
  const whole = { display: 'block', width: '100%', textAlign: 'left', borderRadius: 'inherit' }
  return (
    <Box component="article" sx={({ brand }) => ({ marginTop: '1rem', ...brand.shared.card })}>
      {acts ? (
        <ButtonBase {...link} sx={whole}>
          {content}
        </ButtonBase>
      ) : (
        content
      )}
    </Box>
  )
}
