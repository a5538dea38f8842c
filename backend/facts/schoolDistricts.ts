/** The school districts of Ohio by their numbers, of three or four digits. */
export const schoolDistricts: Partial<Record<string, string>> = {
  123: 'Maple Heights',
  1234: 'Riverbend',
  2503: 'Columbus North',
}
