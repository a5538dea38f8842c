import { testSteps } from './testSteps.ts'

testSteps([{ step: 'I9_ARBITRATION_AGREEMENT', button: 'Ready to e-sign', signs: true, data: null }])
