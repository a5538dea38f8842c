import ExpandMore from '@mui/icons-material/ExpandMore'
import NativeSelect, { type NativeSelectProps } from '@mui/material/NativeSelect'
import type { SvgIconProps } from '@mui/material/SvgIcon'

interface SelectArrowIconProps extends SvgIconProps {
  arrowColor?: SvgIconProps['color']
}

export function SelectArrowIcon({ arrowColor = 'primary', ...others }: SelectArrowIconProps) {
  return <ExpandMore {...others} color={arrowColor} />
}

/** The phone's own drop-down list. */
export function NativeSelectField(props: NativeSelectProps) {
  return (
    <NativeSelect
      IconComponent={SelectArrowIcon}
      {...props}
      sx={[
        { '& select.MuiNativeSelect-select': { paddingRight: 0, height: 'auto' } },
        ...(Array.isArray(props.sx) ? props.sx : [props.sx]),
      ]}
    />
  )
}
