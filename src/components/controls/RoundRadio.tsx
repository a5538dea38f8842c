/*
 * Draws the kit's radio as a white circle of 30 pixels, with a green dot of 20 in it when chosen.
 * The caller's props come last, so an `sx` among them replaces the hover, disabled and focus
 * styles altogether.
 */
import Radio, { type RadioProps } from '@mui/material/Radio'

const circle = {
  display: 'grid',
  placeItems: 'center',
  width: 30,
  height: 30,
  borderRadius: '50%',
  backgroundColor: '#fff',
  boxShadow: '0 1px 4px rgba(0, 0, 0, 0.4)',
}

export function RoundRadio(props: RadioProps) {
  return (
    <Radio
      disableRipple
      icon={<span style={circle} />}
      checkedIcon={
        <span style={circle}>
          <span style={{ width: 20, height: 20, borderRadius: '50%', backgroundColor: '#43b02a' }} />
        </span>
      }
      sx={{
        '&:hover': { backgroundColor: 'transparent' },
        '&.Mui-disabled > span': { backgroundColor: '#e4e6eb' },
        '&.Mui-focusVisible > span': { outline: '2px solid #1a73e8', outlineOffset: 2 },
      }}
      {...props}
    />
  )
}
