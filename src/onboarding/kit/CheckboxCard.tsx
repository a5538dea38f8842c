import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { AccessibleCheckbox } from '#/onboarding/kit/AccessibleCheckbox.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface CheckboxCardProps {
  checkboxValue: boolean
  /** Once for each tap, wherever on the card it falls. */
  onChange?: () => void
  checkboxText?: ReactNode
  checkboxLabel?: ReactNode
  textNote?: ReactNode
  /** Fields that belong to the answer. They stand outside the label, so that a tap into one doesn't tick the box. */
  children?: ReactNode
  disabled?: boolean
}

/** An answer in a frame that is filled while it holds. */
export function CheckboxCard(props: CheckboxCardProps) {
  const { checkboxValue, onChange, checkboxText, checkboxLabel, textNote, children, disabled } = props
  const { atoms, molecules } = useBrandTheme().designSystem
  const { border, bgColor, radius } = atoms.borderContainer
  return (
    <Box
      sx={{
        border,
        borderRadius: radius,
        backgroundColor: checkboxValue ? bgColor : undefined,
        borderColor: checkboxValue ? 'primary.main' : undefined,
      }}
    >
      <Box
        component="label"
        sx={{ display: 'flex', gap: '1rem', padding: '1rem', cursor: disabled ? 'default' : 'pointer' }}
      >
        <AccessibleCheckbox checked={checkboxValue} onChange={onChange} disabled={disabled} />
        <Box component="span" sx={{ flex: 1, fontSize: '1rem', lineHeight: 1.5, '& > *': { display: 'block' } }}>
          {checkboxLabel && <strong>{checkboxLabel}</strong>}
          {checkboxText && <span>{checkboxText}</span>}
          {textNote && (
            <AppTypography variant="caption" component="span" sx={{ color: molecules.checkboxWithText.greyNote }}>
              {textNote}
            </AppTypography>
          )}
        </Box>
      </Box>
      {children && <Box sx={{ padding: '0 1rem 1rem' }}>{children}</Box>}
    </Box>
  )
}
