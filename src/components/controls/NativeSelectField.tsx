/*
 * Gives the kit's native select the shared arrow and no padding on the right; a caller's own icon
 * or styles come after these and can replace them.
 */
import NativeSelect, { type NativeSelectProps } from '@mui/material/NativeSelect'
import { SelectArrowIcon } from '#/components/controls/SelectArrowIcon.tsx'

/** The phone's own drop-down list. */
export function NativeSelectField(props: NativeSelectProps) {
  return (
    <NativeSelect
      IconComponent={SelectArrowIcon}
      {...props}
      sx={[
        { '& select.MuiNativeSelect-select': { paddingRight: 0 } },
        ...(Array.isArray(props.sx) ? props.sx : [props.sx]),
      ]}
    />
  )
}
