/** The kinds of records: their pages, texts and styles are named after them. */
export type RecordName = 'education' | 'work-experience'

export const pathsOf = (name: RecordName) => ({
  list: `/profile/${name}`,
  add: `/profile/add-${name}`,
  edit: `/profile/edit-${name}`,
})

/** What the pages of a kind hand to one another. */
export interface RecordState {
  /** Where the list was opened. */
  backPath?: string
  /** Something was saved: the list offers to end there. */
  showDoneButton?: boolean
}
