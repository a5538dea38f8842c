/** The banks by their routing numbers. */
export const banks: Partial<Record<string, string>> = {
  '123456789': 'First Harbor Bank',
  '100200300': 'Prairie Savings',
  '555000111': 'Lakeside Credit Union',
}
