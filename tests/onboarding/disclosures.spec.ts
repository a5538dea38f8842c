import { testSteps } from './testSteps.ts'

testSteps([
  { step: 'DISCLOSURE_INTRO', button: 'Continue', data: null },
  { step: 'DISCLOSURE_CONSUMER', button: 'I have read this', data: null },
])
