import CommentIcon from '@mui/icons-material/CommentOutlined'
import FingerprintIcon from '@mui/icons-material/Fingerprint'
import type { SvgIconProps } from '@mui/material/SvgIcon'
import { type ComponentType, type SVGProps, useId } from 'react'
import { outline } from '#/components/icons/drawing/outline.ts'
import { registeredStills, type Still, textSize } from '#/components/icons/drawing/stills.ts'

/** What a screen may say about a picture; a drawing and an animation each read what they know. */
export type IconStyle = Omit<SVGProps<SVGSVGElement>, 'ref'> & { fillColor?: string }

export type Drawing = ComponentType<IconStyle>

const unreadRed = '#EF2E24'

const middleOf = ({ viewBox, size, middle }: Still) => {
  if (middle) return middle
  const [left = 0, top = 0, width = 0, height = 0] = (viewBox ?? `0 0 ${size}`).split(' ').map(Number)
  return [left + width / 2, top + height / 2]
}

/** The component of a row of the drawings. A property that it gets wins over the row's own value. */
export const drawn = (still: Still): Drawing => {
  const { size, viewBox, color, lines, pen = 1.5, scale = 1, areas = '', badge, reads } = still
  const [width, height] = size.split(' ')
  const [x, y] = middleOf(still)
  let path: string | undefined
  return function StillIcon({ fillColor, ...given }) {
    const gap = useId()
    path ??= outline(lines, pen / scale) + areas
    const read: typeof given = reads
      ? Object.fromEntries(Object.entries(given).filter(([name]) => reads.includes(name)))
      : given
    return (
      <svg
        xmlns="http://www.w3.org/2000/svg"
        // An icon of the text's size stays square when a screen gives it a height.
        width={(size === textSize && read.height) || width || undefined}
        height={height}
        viewBox={viewBox}
        fill="none"
        aria-hidden={!given['aria-label']}
        {...read}
        {...(still.keepsViewBox && { viewBox })}
      >
        <g transform={`translate(${x} ${y}) scale(${scale})`}>
          <path d={path} fill={color || fillColor || 'currentColor'} mask={badge && `url(#${gap})`} />
          {badge && (
            <>
              {/* Around the dot the drawing leaves a gap, in which the ground shows. */}
              <mask id={gap} maskUnits="userSpaceOnUse" x={-50} y={-50} width={100} height={100}>
                <rect x={-50} y={-50} width={100} height={100} fill="#FFF" />
                <path d={badge} stroke="#000" strokeWidth={4} />
              </mask>
              <path d={badge} fill={unreadRed} />
            </>
          )}
        </g>
      </svg>
    )
  }
}

/** The component kit's icons keep their own size and colour. */
const ofKit = (Icon: ComponentType<SvgIconProps>): Drawing =>
  function KitIcon({ className }) {
    return <Icon className={className} />
  }

export const IconRegistry: Partial<Record<string, Drawing>> = {
  ...Object.fromEntries(Object.entries(registeredStills).map(([name, still]) => [name, drawn(still)])),
  FingerPrint: ofKit(FingerprintIcon),
  Comment: ofKit(CommentIcon),
}
