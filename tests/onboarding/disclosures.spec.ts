import { testSteps } from './testSteps.ts'

testSteps([{ step: 'DISCLOSURE_CONSUMER', button: 'I have read this', data: null }])
