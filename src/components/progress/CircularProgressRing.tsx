/*
 * Draws progress as two SVG circles on one centre: a whole one as the track and, above it, a dash
 * as long as the share reached. A text makes the track dashed and keeps the ring in the page's
 * flow.
 */
import Box from '@mui/material/Box'

interface CircularProgressRingProps {
  size?: number
  thickness?: number
  progressPercentage?: number
  circularProgressColor?: string
  circularBackgroundColor?: string
  progressText?: string
  circularTextColor?: string
}

/** A ring filled clockwise from the top, with a text in its middle when one is given. */
export function CircularProgressRing(props: CircularProgressRingProps) {
  const { size = 82, thickness = 1.5, progressPercentage = 0, progressText, circularTextColor } = props
  const { circularProgressColor = '#da291c', circularBackgroundColor = 'rgba(140, 140, 148, 0.2)' } = props
  // A stroke lies half outside its circle, so half the thickness is taken off: 82 and 1.5 give
  // 40.25, and the ring just fits.
  const radius = (size - thickness) / 2
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: thickness }
  // About 252.9 for that radius, so 25 percent is a dash of about 63.2. At 0 the circle is left
  // out, as its round caps would still draw a dot.
  const length = 2 * Math.PI * radius
  const over = { position: 'absolute', top: `calc(50% - ${size / 2}px)` }
  return (
    <Box sx={{ position: 'relative', width: size, height: size, ...(!progressText && over) }}>
      <svg width={size} height={size} role="img" aria-label={`${progressPercentage}%`}>
        <circle {...ring} stroke={circularBackgroundColor} strokeDasharray={progressText && '6.2 1.5'} />
        {progressPercentage > 0 && (
          <circle
            {...ring}
            stroke={circularProgressColor}
            strokeLinecap="round"
            strokeDasharray={`${(length * progressPercentage) / 100} ${length}`}
            transform={`rotate(-90 ${size / 2} ${size / 2})`}
          />
        )}
      </svg>
      {progressText && (
        <Box
          sx={{
            position: 'absolute',
            inset: 0,
            display: 'grid',
            placeItems: 'center',
            fontSize: '0.75rem',
            color: circularTextColor,
          }}
        >
          {progressText}
        </Box>
      )}
    </Box>
  )
}
