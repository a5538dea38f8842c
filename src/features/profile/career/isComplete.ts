/** A record holds a value in every field that its list asks for. */
export const isComplete = (record: object, required: string[]) =>
  required.every((name) => Boolean(record[name as keyof typeof record]))

export const educationFields = ['qualificationName', 'qualificationType', 'startDate', 'endDate']
