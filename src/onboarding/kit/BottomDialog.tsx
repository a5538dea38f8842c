import type { CSSProperties } from 'react'
import Dialog, { type DialogProps } from '@mui/material/Dialog'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** The dialog of the onboarding's pages; the brand says whether it is a sheet at the bottom of the window. */
export function BottomDialog({ children, ...others }: DialogProps) {
  const { dialog } = useBrandTheme().designSystem.atoms
  const width = dialog.position ? '100%' : undefined
  return (
    <Dialog maxWidth="sm" {...others} slotProps={{ paper: { style: { ...(dialog as CSSProperties), width } } }}>
      {children}
    </Dialog>
  )
}
