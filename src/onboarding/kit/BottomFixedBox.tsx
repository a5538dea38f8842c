import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { Settled } from '#/components/controls/Settled.tsx'
import { lowWindow } from '#/components/page/headerProps.ts'
import { column } from '#/onboarding/kit/OnboardingTemplate.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface BottomFixedBoxProps {
  /** Without a shadow on plain pages, and without anything around what floats by itself. */
  look?: 'raised' | 'flat' | 'transparent'
  /** On a small phone it scrolls with the page, whose content needs the room. */
  givesWay?: boolean
  children: ReactNode
}

/** What stays in view at the bottom of a page. It ends the page, so that it never lies on what is written last. */
export function BottomFixedBox({ look = 'raised', givesWay, children }: BottomFixedBoxProps) {
  const { boxPadding, boxShadowColor } = useBrandTheme().designSystem.molecules.bottomFixedBox
  const isTransparent = look === 'transparent'
  return (
    <Box
      component="footer"
      sx={{
        position: 'sticky',
        bottom: 0,
        zIndex: 1,
        // Its buttons are as wide as what stands above them.
        ...(!isTransparent && { padding: boxPadding, paddingInline: '1.5rem', backgroundColor: '#fff' }),
        ...(look === 'raised' && { boxShadow: boxShadowColor }),
        paddingBottom: `calc(${isTransparent ? '0px' : boxPadding} + env(safe-area-inset-bottom))`,
        // Above an open keyboard there is only room for the field in use.
        [givesWay ? '@media (max-height: 40rem)' : lowWindow]: { position: 'relative' },
      }}
    >
      <Settled sx={{ ...column, display: 'grid', gap: '0.75rem', justifyItems: 'center' }}>{children}</Settled>
    </Box>
  )
}
