import ExpandMore from '@mui/icons-material/ExpandMore'
import type { SvgIconProps } from '@mui/material/SvgIcon'

interface SelectArrowIconProps extends SvgIconProps {
  arrowColor?: SvgIconProps['color']
}

/** The arrow of everything that opens a choice. */
export function SelectArrowIcon({ arrowColor = 'primary', ...others }: SelectArrowIconProps) {
  return <ExpandMore {...others} color={arrowColor} />
}
