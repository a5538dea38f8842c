export type CameraSide = 'environment' | 'user'

/** Unasked, a camera gives a stream too coarse to read a document. A phone answers with the best that it has. */
const asFineAsPossible = { width: { ideal: 4096 }, height: { ideal: 4096 } }

/** Starts the camera on the back of the phone, or the one that faces its user. Fails when there is none, or no leave. */
export const openCamera = async (side: CameraSide) =>
  navigator.mediaDevices.getUserMedia({ audio: false, video: { facingMode: side, ...asFineAsPossible } })

export const closeCamera = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop()
}

const toJpeg = (canvas: HTMLCanvasElement, quality: number) =>
  new Promise<Blob>((resolve, reject) =>
    canvas.toBlob((picture) => (picture ? resolve(picture) : reject(new Error('No picture'))), 'image/jpeg', quality),
  )

/** What the camera shows now, as a JPEG of at most that size: as sharp as possible, then as large as possible. */
export const takePicture = async (video: HTMLVideoElement, maxBytes: number) => {
  const canvas = document.createElement('canvas')
  for (let scale = 1; ; scale /= 2) {
    canvas.width = video.videoWidth * scale
    canvas.height = video.videoHeight * scale
    canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height)
    for (const quality of [0.92, 0.8, 0.65]) {
      const picture = await toJpeg(canvas, quality)
      if (picture.size <= maxBytes) return picture
    }
  }
}
