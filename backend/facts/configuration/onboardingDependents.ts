/*
 * Lists the fields about dependents: two select lists, a switch and three amounts. Only the switch
 * brings a label; the helpers give just a name and a kind.
 */
import type { ConfigurationEntry } from './entry.ts'

const list = (name: string) => ({ name, isSelect: true })
const amount = (name: string) => ({ name, inputType: 'text' })

export const onboardingDependents: ConfigurationEntry = {
  feature: 'onboardingDependents',
  config: {
    formInputFields: [
      list('underAge'),
      list('overAge'),
      { name: 'autoCalculate', inputType: 'switch', label: 'translate__onboardingPayment:dependents.autoCalculate' },
      amount('deductionsUnderAge'),
      amount('deductionsOverAge'),
      amount('deductionsTotal'),
    ],
  },
}
