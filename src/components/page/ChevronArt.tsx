import Box from '@mui/material/Box'
import { useId } from 'react'

/** Each chevron is cut by its box, so that mostly the tip shows. */
const sides = {
  left: {
    width: 183,
    className: 'leftArrowIcon',
    opacity: 0.8,
    path: 'M-190 0L183 323.5L-190 647V430L-60 323.5L-190 217z',
  },
  right: { width: 254, className: 'rightArrowIcon', opacity: 1, path: 'M450 0L0 323.5L450 647V430L300 323.5L450 217z' },
}

/** The large arrows at the edges of a wide page without a header. */
export function ChevronArt({ side }: { side: keyof typeof sides }) {
  const { width, className, opacity, path } = sides[side]
  const gradient = useId()
  return (
    <Box
      component="svg"
      aria-hidden
      className={className}
      viewBox={`0 0 ${width} 647`}
      sx={{
        display: { xs: 'none', md: 'block' },
        position: 'absolute',
        top: 'calc(50% - 30vh)',
        [side]: 0,
        height: '60vh',
        pointerEvents: 'none',
      }}
    >
      <defs>
        <linearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
          <stop offset="0" stopColor="#fff" />
          <stop offset="1" stopColor="#f7f7f7" stopOpacity="0" />
        </linearGradient>
      </defs>
      <path d={path} fill={`url(#${gradient})`} opacity={opacity * 0.3} />
    </Box>
  )
}
