/*
 * Draws the Material UI checkbox in the brand's size and checked colour, read-only when it has no
 * onChange. The caller's sx comes last, so it wins over these styles.
 */
import Checkbox, { type CheckboxProps } from '@mui/material/Checkbox'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** The brand's checkbox, lined up with the first line of the text beside it. */
export function AccessibleCheckbox({ sx, ...others }: CheckboxProps) {
  // A width or height of 0 becomes undefined below, and the icon keeps its default size.
  const { width, height, colorOnCheck } = useBrandTheme().designSystem.atoms.checkbox
  return (
    <Checkbox
      {...others}
      readOnly={!others.onChange}
      sx={[
        {
          padding: 0,
          alignSelf: 'flex-start',
          '&.Mui-checked': { color: colorOnCheck },
          '& svg': { width: width || undefined, height: height || undefined },
          '&.Mui-focusVisible': { outline: '3px solid #1a73e8' },
        },
        ...(Array.isArray(sx) ? sx : [sx]),
      ]}
    />
  )
}
