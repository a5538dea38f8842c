/*
 * Restyles the kit's switch to a size of the caller's choice, with the colours of the tenant's
 * theme and a word for each state drawn into the track. The measures of thumb, travel, word and
 * input are derived from width and height by CSS `calc`, so they stay in step when the size
 * changes. The checked look hangs on the kit's own class, so the state isn't read here.
 */
import Switch, { type SwitchProps } from '@mui/material/Switch'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

export interface ThemedSwitchProps extends SwitchProps {
  switchOnLabel?: string
  switchOffLabel?: string
  rootWidth?: string | number
  rootHeight?: string | number
}

/**
 * Both forms go into `calc`, where a length needs its unit: 62 becomes '62px', while a text such
 * as '4rem' stays as it is.
 */
const lengthOf = (size: string | number) => (typeof size === 'number' ? `${size}px` : size)

/** The on/off switch, with a word for each state in its track. */
export function ThemedSwitch(props: ThemedSwitchProps) {
  const { switchOnLabel = '', switchOffLabel = '', rootWidth = 62, rootHeight = 32, slotProps, ...others } = props
  const colours = useBrandTheme().designSystem.molecules.switchComponent
  const width = lengthOf(rootWidth)
  const height = lengthOf(rootHeight)
  // At the default size the thumb measures 32 - 2 = 30px, which leaves room for the padding of 1px
  // on each side. When checked it travels 62 - 32 = 30px.
  const thumb = `calc(${height} - 2px)`
  return (
    <Switch
      {...others}
      // It says its state by itself.
      slotProps={{ ...slotProps, track: { 'aria-hidden': true } }}
      sx={{
        width,
        height,
        padding: 0,
        flexShrink: 0,
        overflow: 'visible',
        '& .MuiSwitch-switchBase': { padding: '1px', color: colours.switchBaseColor },
        // The kit lets it stick out on both sides, and at the page's edge out of the page.
        '& .MuiSwitch-switchBase .MuiSwitch-input': { left: 0, width },
        '& .MuiSwitch-switchBase.Mui-checked .MuiSwitch-input': { left: `calc(${height} - ${width})` },
        '& .MuiSwitch-switchBase.Mui-checked': {
          transform: `translateX(calc(${width} - ${height}))`,
          color: colours.switchBaseColor,
          '& .MuiSwitch-thumb': { borderColor: colours.checkedTrackColor },
          '& + .MuiSwitch-track': {
            opacity: 1,
            backgroundColor: colours.checkedBackgroundColor,
            '&::after': { content: JSON.stringify(switchOnLabel), right: height },
          },
        },
        '& .Mui-focusVisible + .MuiSwitch-track': { outline: '3px solid #1a73e8', outlineOffset: 2 },
        '& .MuiSwitch-thumb': { width: thumb, height: thumb, border: `1px solid ${colours.unCheckedTrackColor}` },
        '& .MuiSwitch-track': {
          position: 'relative',
          opacity: 1,
          borderRadius: `calc(${height} / 2)`,
          backgroundColor: colours.unCheckedBackgroundColor,
          // The word of its state, in the middle of what the thumb leaves free.
          '&::after': {
            content: JSON.stringify(switchOffLabel),
            position: 'absolute',
            top: '50%',
            right: 0,
            width: `calc(${width} - ${height})`,
            transform: 'translateY(-50%)',
            whiteSpace: 'nowrap',
            textAlign: 'center',
            fontSize: 11,
            color: '#fff',
          },
        },
      }}
    />
  )
}
