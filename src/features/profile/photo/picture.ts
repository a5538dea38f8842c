/** More than this an iPhone's canvas can't hold. */
const mostPixels = 16_777_216

/** A picture's file, ready to be drawn; the web view turns photos upright by itself. */
export const readPicture = (file: Blob) =>
  new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image()
    const address = URL.createObjectURL(file)
    const end = (settle: () => void) => () => {
      URL.revokeObjectURL(address)
      settle()
    }
    image.onload = end(() => resolve(image))
    image.onerror = end(() => reject(new Error('The picture can’t be read')))
    image.src = address
  })

/** How a picture lies: mirrored first, then turned by so many quarters to the right. */
export interface Position {
  quarters: number
  isMirrored: boolean
}

export const upright: Position = { quarters: 0, isMirrored: false }

export const turn = ({ quarters, isMirrored }: Position): Position => ({ quarters: (quarters + 1) % 4, isMirrored })

/** Left and right change places as the user sees them, whichever way the picture was turned before. */
export const mirror = ({ quarters, isMirrored }: Position): Position => ({
  quarters: (4 - quarters) % 4,
  isMirrored: !isMirrored,
})

const contextOf = (canvas: HTMLCanvasElement) => {
  const context = canvas.getContext('2d')
  if (!context) throw new Error('There is nothing to draw on')
  context.imageSmoothingEnabled = true
  return context
}

export const drawPicture = (canvas: HTMLCanvasElement, image: HTMLImageElement, { quarters, isMirrored }: Position) => {
  const { naturalWidth, naturalHeight } = image
  const scale = Math.min(1, Math.sqrt(mostPixels / (naturalWidth * naturalHeight)))
  const [width, height] = [Math.floor(naturalWidth * scale), Math.floor(naturalHeight * scale)]
  const isLying = quarters % 2 === 1
  canvas.width = isLying ? height : width
  canvas.height = isLying ? width : height
  const context = contextOf(canvas)
  context.translate(canvas.width / 2, canvas.height / 2)
  context.rotate((quarters * Math.PI) / 2)
  context.scale(isMirrored ? -1 : 1, 1)
  context.drawImage(image, -width / 2, -height / 2, width, height)
}

/** A part of a picture, in hundredths of its size. */
export interface Part {
  x: number
  y: number
  width: number
  height: number
}

/** The circle inside a part, in the picture's own pixels, as a JPEG's data URL; what lies around it is black. */
export const cutCircle = (picture: HTMLCanvasElement, part: Part) => {
  const canvas = document.createElement('canvas')
  const across = (share: number) => Math.round((share / 100) * picture.width)
  const down = (share: number) => Math.round((share / 100) * picture.height)
  const width = (canvas.width = across(part.width))
  const height = (canvas.height = down(part.height))
  if (!width || !height) throw new Error('Image cropping failed!')
  const context = contextOf(canvas)
  context.drawImage(picture, across(part.x), down(part.y), width, height, 0, 0, width, height)
  context.globalCompositeOperation = 'destination-in'
  context.arc(width / 2, height / 2, Math.min(width, height) / 2, 0, 2 * Math.PI)
  context.fill()
  return canvas.toDataURL('image/jpeg')
}
