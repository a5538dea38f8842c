import { paint } from '../scripts/pictures/paint.ts'
import { readFile } from './files.ts'

/** A page with one line of text. */
const pdf = (text: string) => {
  const line = `BT /F1 24 Tf 72 720 Td (${text.replace(/[()\\]/g, String.raw`\$&`)}) Tj ET`
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${line.length}>>stream\n${line}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ]
  let file = '%PDF-1.4\n'
  const starts = objects.map((object, index) => {
    const start = file.length
    file += `${index + 1} 0 obj${object}endobj\n`
    return `${String(start).padStart(10, '0')} 00000 n \n`
  })
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${starts.join('')}`
  return Buffer.from(
    `${file}${table}trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`,
    'latin1',
  )
}

/** The content of a file that nobody has uploaded: a small one of the kind that its name says. */
export const sampleFile = (filename: string) => {
  if (filename.endsWith('.pdf')) return pdf(filename)
  const picture = filename.includes('portrait') ? 'portrait' : 'card'
  return paint(filename, readFile(`pictures/${picture}.svg`)!.toString())
}
