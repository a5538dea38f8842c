import 'react-image-crop/dist/ReactCrop.css'
import { type RefObject, useLayoutEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { centerCrop, makeAspectCrop, type PercentCrop, ReactCrop } from 'react-image-crop'
import { drawPicture, type Part, type Position } from '#/features/profile/photo/picture.ts'

interface CropperProps {
  image: HTMLImageElement
  position: Position
  /** Gets the picture as it lies now. */
  canvas: RefObject<HTMLCanvasElement | null>
  onPart: (part: Part) => void
}

/** The largest square in the middle. */
const initialPart = ({ width, height }: HTMLCanvasElement): PercentCrop => {
  const side = width < height ? { width: 100 } : { height: 100 }
  return centerCrop(makeAspectCrop({ unit: '%', ...side }, 1, width, height), width, height)
}

const corners = ['nw', 'n', 'ne', 'e', 'se', 's', 'sw', 'w']

/** Shows a picture with the circle that will remain of it, to move and to resize. Another position starts it anew. */
export function Cropper({ image, position, canvas, onPart }: CropperProps) {
  const { t } = useTranslation('photo')
  const [part, setPart] = useState<PercentCrop>()
  const choose = (next: PercentCrop) => {
    setPart(next)
    onPart(next)
  }

  useLayoutEffect(() => {
    if (!canvas.current) return
    drawPicture(canvas.current, image, position)
    choose(initialPart(canvas.current))
    // The picture and its position are the only causes.
    // eslint-disable-next-line react/exhaustive-deps
  }, [image, position])

  const labels = Object.fromEntries(corners.map((corner) => [`${corner}DragHandle`, t('resize')]))
  return (
    <ReactCrop
      crop={part}
      aspect={1}
      circularCrop
      ruleOfThirds
      keepSelection
      minWidth={10}
      minHeight={10}
      onChange={(_pixels, next) => choose(next)}
      ariaLabels={{ ...ReactCrop.defaultProps.ariaLabels, ...labels, cropArea: t('cropArea') }}
      style={{ maxHeight: '17.5em' }}
    >
      <canvas ref={canvas} style={{ display: 'block', maxWidth: '100%', maxHeight: '17.5em', touchAction: 'none' }} />
    </ReactCrop>
  )
}
