import { expect, test } from 'vitest'
import { PendingDocuments } from '#/store/pendingDocuments.ts'

test('a file takes the place of one with the same name, and a copy of the list changes nothing', () => {
  const [front, back, newFront] = ['a.pdf', 'b.pdf', 'a.pdf'].map((name) => new File([], name))
  PendingDocuments.addDocuments([front!, back!])
  PendingDocuments.addDocuments([newFront!])
  PendingDocuments.getDocuments().pop()
  expect(PendingDocuments.getDocuments()).toEqual([back, newFront])
  expect(PendingDocuments.getDocuments()[1]).toBe(newFront)
})
