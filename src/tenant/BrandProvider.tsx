/*
 * Wraps the app's components in the theme of the tenant in the store, so a change of tenant or
 * font restyles them.
 */
import CssBaseline from '@mui/material/CssBaseline'
import { ThemeProvider } from '@mui/material/styles'
import { type ReactNode, useMemo } from 'react'
import { useAppSelector } from '#/store/store.ts'
import { buildDesignTheme } from '#/tenant/muiTheme.ts'

export function BrandProvider({ children }: { children: ReactNode }) {
  const tenantId = useAppSelector((state) => state.tenant.tenantId) ?? 0
  const fontFamily = useAppSelector((state) => state.tenant.themeConfig.fonts?.fontFamily)
  // Building the theme is costly, and a new object would make every reader of it render again.
  const theme = useMemo(() => buildDesignTheme(tenantId, fontFamily), [tenantId, fontFamily])
  return (
    <ThemeProvider theme={theme}>
      <CssBaseline />
      {children}
    </ThemeProvider>
  )
}
