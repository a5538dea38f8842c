import { paint } from '../build/pictures/paint.ts'
import { pdf, written } from '../build/pictures/pdf.ts'
import { readFile } from './files.ts'

/** The content of a file that nobody has uploaded: a small one of the kind that its name says. */
export const sampleFile = (filename: string) => {
  if (filename.endsWith('.pdf')) return pdf(written(72, 720, 24, filename))
  const picture = filename.includes('portrait') ? 'portrait' : 'card'
  return paint(filename, readFile(`pictures/${picture}.svg`)!.toString())
}
