/*
 * Checks how the list of chosen files treats names, copies and routes. Both tests share the
 * module's one list. The second still starts empty, because its route differs from the undefined
 * owner that the first leaves behind, and that clears the list.
 */
import { expect, test } from 'vitest'
import { PendingDocuments } from '#/store/pendingDocuments.ts'

test('a file takes the place of one with the same name, and a copy of the list changes nothing', () => {
  const [front, back, newFront] = ['a.pdf', 'b.pdf', 'a.pdf'].map((name) => new File([], name))
  PendingDocuments.addDocuments([front!, back!])
  PendingDocuments.addDocuments([newFront!])
  PendingDocuments.getDocuments().pop()
  expect(PendingDocuments.getDocuments()).toEqual([back, newFront])
  // Both files are called a.pdf, so only identity tells the new one from the old.
  expect(PendingDocuments.getDocuments()[1]).toBe(newFront)
})

test('a form gets no files that were chosen for another one', () => {
  const [licence, letter] = ['licence.pdf', 'letter.pdf'].map((name) => new File([], name))
  PendingDocuments.addDocuments([licence!], '/documents/add-new-document')
  expect(PendingDocuments.getDocuments('/event-requests/add')).toEqual([])
  PendingDocuments.addDocuments([letter!], '/event-requests/add')
  expect(PendingDocuments.getDocuments('/event-requests/add')).toEqual([letter])
  expect(PendingDocuments.getDocuments('/documents/add-new-document')).toEqual([])
})
