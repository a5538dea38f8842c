import Switch, { type SwitchProps } from '@mui/material/Switch'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

export interface ThemedSwitchProps extends SwitchProps {
  switchOnLabel?: string
  switchOffLabel?: string
  rootWidth?: string | number
  rootHeight?: string | number
}

/** The on/off switch, with a word for each state in its track. */
export function ThemedSwitch(props: ThemedSwitchProps) {
  const { switchOnLabel = '', switchOffLabel = '', rootWidth = 62, rootHeight = 32, ...others } = props
  const colours = useBrandTheme().designSystem.molecules.switchComponent
  const label = { position: 'absolute', top: '50%', transform: 'translateY(-50%)', fontSize: 11, color: '#fff' }
  return (
    <Switch
      {...others}
      sx={{
        width: rootWidth,
        height: rootHeight,
        padding: 0,
        flexShrink: 0,
        '& .MuiSwitch-switchBase': { padding: '1px', color: colours.switchBaseColor },
        '& .MuiSwitch-switchBase.Mui-checked': {
          transform: 'translateX(30px)',
          color: colours.switchBaseColor,
          '& .MuiSwitch-thumb': { borderColor: colours.checkedTrackColor },
          '& + .MuiSwitch-track': { opacity: 1, backgroundColor: colours.checkedBackgroundColor },
        },
        '& .MuiSwitch-thumb': { width: 30, height: 30, border: `1px solid ${colours.unCheckedTrackColor}` },
        '& .MuiSwitch-track': {
          position: 'relative',
          opacity: 1,
          borderRadius: 16,
          backgroundColor: colours.unCheckedBackgroundColor,
          '&::before': { ...label, content: `"${switchOnLabel}"`, left: 8 },
          '&::after': { ...label, content: `"${switchOffLabel}"`, right: 8 },
        },
      }}
    />
  )
}
