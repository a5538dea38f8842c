import { expect, test } from 'vitest'
import { stubStorage } from '../../tests/helpers/storage.ts'

stubStorage('sessionStorage')
const { keepForm, nextStep } = await import('#/onboarding/earlierAnswers.ts')

test('an earlier answer that comes back in another form is no correction', () => {
  const flow = (allowances: Record<string, unknown>, own?: Record<string, unknown>) => ({
    onboardingFlowId: 'f1',
    currentStepKey: 'DUE',
    userSteps: [{ data: allowances }, { data: own ?? null }],
  })
  const own = { stepSeven: '2' }
  const form = { answers: {}, start: {}, buildsOn: ['total', 'other'] }
  keepForm(flow({ total: 2500, other: '' }), 'COUNTED', own, form)
  expect(nextStep(flow({ total: '2500' }, own))).toBe('DUE')
  expect(nextStep(flow({ total: '4500' }, own))).toBe('COUNTED')
})
