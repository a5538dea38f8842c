import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { column } from '#/onboarding/kit/OnboardingTemplate.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** What stays in view at the bottom of a page. It ends the page, so that it never lies on what is written last. */
export function BottomFixedBox({ isTransparent, children }: { isTransparent?: boolean; children: ReactNode }) {
  const { boxPadding, boxShadowColor } = useBrandTheme().designSystem.molecules.bottomFixedBox
  const look = isTransparent ? {} : { padding: boxPadding, boxShadow: boxShadowColor, backgroundColor: '#fff' }
  return (
    <Box
      component="footer"
      sx={{
        position: 'sticky',
        bottom: 0,
        zIndex: 1,
        ...look,
        paddingBottom: `calc(${isTransparent ? '0px' : boxPadding} + env(safe-area-inset-bottom))`,
        // Above an open keyboard there is only room for the field in use.
        '@media (max-height: 26rem)': { position: 'relative' },
      }}
    >
      <Box sx={{ ...column, display: 'grid', gap: '0.75rem', justifyItems: 'center' }}>{children}</Box>
    </Box>
  )
}
