/** Turns a drawing into the kind of picture that its name asks for. */
export const paint = async (name: string, svg: string): Promise<Buffer> => {
  if (name.endsWith('.svg')) return Buffer.from(svg)
  // Loaded late: who only looks at the app's other parts doesn't wait for it.
  const { default: sharp } = await import('sharp')
  const picture = sharp(Buffer.from(svg))
  return (
    name.endsWith('.jpg') ? picture.jpeg({ quality: 85, mozjpeg: true }) : picture.png({ palette: true, effort: 4 })
  ).toBuffer()
}
