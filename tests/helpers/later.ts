/** An answer that the test gives when it wants to. */
export const later = <Answer>() => {
  let resolve!: (answer: Answer) => void
  let reject!: (reason: unknown) => void
  const promise = new Promise<Answer>((onAnswer, onFailure) => {
    resolve = onAnswer
    reject = onFailure
  })
  return { promise, resolve, reject }
}
