import { expect, test } from 'vitest'
import type { OnboardingFlow } from '#/lib/records/onboarding.ts'
import { answersFor, nextStep, noteSending } from '#/onboarding/earlierAnswers.ts'

type Data = Record<string, unknown>
type Sent = [key: string, data: Data]

/** How a backend may keep what is sent. */
const lists: Record<string, (known: Sent[], sent: Sent) => Sent[]> = {
  'in the order of the flow': (known, sent) =>
    known.some(([key]) => key === sent[0]) ? known.map((one) => (one[0] === sent[0] ? sent : one)) : [...known, sent],
  'with the latest moved to the end': (known, sent) => [...known.filter(([key]) => key !== sent[0]), sent],
  'with each sending': (known, sent) => [...known, sent],
  'without empty texts, and numbers as text': (known, [key, data]) => {
    // An answer of '' comes back as if it had never been given, and a count of 2 comes back as
    // '2'. Neither may pass for a correction.
    const kept = Object.entries(data).filter(([, answer]) => answer !== '')
    const texts = kept.map(([name, answer]) => [name, typeof answer === 'number' ? String(answer) : answer])
    return lists['in the order of the flow']!(known, [key, Object.fromEntries(texts) as Data])
  },
}

/** A hire's way through a certificate: the sum builds on the status and the count, the last step on the sum. */
const hire = (keep: (known: Sent[], sent: Sent) => Sent[], onboardingFlowId: string) => {
  // What the backend holds; the keep function alone decides how a sending changes it.
  let known: Sent[] = []
  // Built anew on each call, so it shows the latest answers. The due step never moves, so a result
  // of 'DUE' means that no completed step has to follow.
  const flow = (): OnboardingFlow => ({
    onboardingFlowId,
    currentStepKey: 'DUE',
    userSteps: known.map(([, data]) => ({ data })),
  })
  const send = (key: string, data: Data, buildsOn?: string[]) => {
    // Without names to build on there is no form, and a step without a form is never led back to.
    const form = buildsOn && { answers: {}, start: {}, buildsOn }
    const { taken, refused } = noteSending(flow(), key, data, form)
    return {
      refused,
      // In the order of real life: the backend has stored the answers by the time the step is
      // noted as taken, and only then is the next step asked for.
      take: () => {
        known = keep(known, [key, data])
        taken()
        return nextStep(flow())
      },
    }
  }
  const seen = (key: string) => answersFor(flow(), key).userData
  return {
    send,
    seen,
    // Sends the federal answers in full, with data replacing single ones; extra is empty on
    // purpose.
    answer: (data: Data) => send('FEDERAL', { single: true, count: 2, extra: '', ...data }).take(),
    status: () => send('STATUS', { single: '1' }).take(),
    // Computed from what the screen would know at that moment: with a status of '1' and a count of
    // 2 the sum is '1 2'.
    sum: () =>
      send('SUM', { sum: `${String(seen('SUM').single)} ${String(seen('SUM').count)}` }, ['single', 'count']).take(),
    end: () => send('END', { copy: seen('END').sum }, ['sum', 'extra']).take(),
  }
}

test.each(Object.entries(lists))(
  'a correction is followed once by what builds on it: answers kept %s',
  (name, keep) => {
    const { answer, status, sum, end, seen } = hire(keep, name)
    for (const step of [() => answer({}), status, sum, end]) expect(step()).toBe('DUE')
    const { sum: first } = seen('END')

    // Back through the steps, without a change.
    for (const step of [end, sum, status, () => answer({}), sum]) expect(step()).toBe('DUE')
    expect(seen('END').sum).toBe(first)

    // The state's own status stands between the federal one and the sum.
    expect(answer({ single: false })).toBe('DUE')
    // The status step has no count of its own, so the change from 2 to 3 reaches the sum.
    expect(answer({ single: false, count: 3 })).toBe('SUM')
    // Back at the value that the sum went by, there is nothing left to follow: values are
    // compared, not the fact of a change.
    expect(answer({ single: false, count: 2 })).toBe('DUE')
    expect(answer({ single: false, count: 4 })).toBe('SUM')
    expect(sum()).toBe('END')
    // The sum was redone with the count of 4, and its new value in turn makes the last step
    // follow.
    expect(seen('END').sum).toBe('1 4')
    expect(end()).toBe('DUE')
  },
)

test('an answer that is sent no more is taken back, and an answer of another flow leads nowhere', () => {
  const { answer, sum, seen, send } = hire(lists['with each sending']!, 'f1')
  answer({})
  sum()
  expect(send('FEDERAL', { single: true }).take()).toBe('SUM')
  // The backend's list still holds the old count from the first sending, so the gap can only come
  // from the noted steps.
  expect(seen('SUM').count).toBeUndefined()
  expect(nextStep({ onboardingFlowId: 'f2', currentStepKey: 'DUE' })).toBe('DUE')
})

test('a step that was sent before a correction, and taken after it, follows too', () => {
  const { answer, send } = hire(lists['in the order of the flow']!, 'f3')
  answer({})
  // Sent while the count is 2, but not taken yet. It must go by that 2 even though the count is 3
  // when it is taken.
  const { take } = send('SUM', {}, ['count'])
  expect(answer({ count: 3 })).toBe('DUE')
  expect(take()).toBe('SUM')
})

test('nobody is led again to a step that was refused, and another try there goes by the correction', () => {
  const { answer, sum, seen, send } = hire(lists['in the order of the flow']!, 'f4')
  answer({})
  sum()
  expect(answer({ count: 3 })).toBe('SUM')
  send('SUM', {}).refused()
  // The sum still differs from the count it went by, but the refusal keeps nextStep from choosing
  // it.
  expect(send('OTHER', {}).take()).toBe('DUE')
  expect(seen('SUM').count).toBe(3)
})

test('a step that builds on no other one knows the latest answers, later ones too', () => {
  const { send, seen } = hire(lists['in the order of the flow']!, 'f5')
  send('METHOD', { paymentMethod: 'PAPER_CHECK' }).take()
  send('ADDRESS', { state: 'CA' }).take()
  // Without a form the screen gets all answers of the flow, so the state from the later address
  // step is included.
  expect(seen('METHOD').state).toBe('CA')
})

test('in another state of work a step with the same key begins anew', () => {
  const flowIn = (state: string): OnboardingFlow => ({ onboardingFlowId: 'f6', onboardingParameters: { state } })
  // An empty buildsOn still gives the step a form, so its answers are remembered although this
  // flow carries no userSteps.
  noteSending(flowIn('KY'), 'STATUS', { status: '1' }, { answers: {}, start: {}, buildsOn: [] }).taken()
  expect(answersFor(flowIn('KY'), 'STATUS').userData).toEqual({ status: '1' })
  expect(answersFor(flowIn('IN'), 'STATUS').userData).toEqual({})
})
