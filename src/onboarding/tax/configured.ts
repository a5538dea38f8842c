/*
 * Builds form rows in the order that a tenant's feature configuration gives, with its labels where
 * it has them. The caller offers rows by field name, and the configuration picks and sorts them.
 * Without any configured fields, the caller's own rows and order stand.
 */
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { translateFieldDescriptions } from '#/components/forms/fields.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { formatDollars } from '#/onboarding/kit/amounts.ts'
import { asked, type Context, type Item } from '#/onboarding/kit/row.ts'
import { findFeatureConfig } from '#/store/featureConfig.ts'

/** The fields that the tenant's configuration lists for a form. */
const listed = (name: FeatureName, { featureConfigs }: Context) => {
  const config = findFeatureConfig(name, featureConfigs)?.config as { formInputFields?: FormFieldDescription[] }
  return config?.formInputFields ?? []
}

/** What belongs to each field, in the order of the configuration. Whatever else it lists has no place in the step's data. */
export const inConfiguredOrder = <A>(name: FeatureName, context: Context, items: Record<string, Item<A>[]>) => {
  const names = listed(name, context).map((field) => field.name)
  // If the configuration lists deductions, an unknown field and otherIncome, the result is the
  // rows of deductions, then those of otherIncome. A row that a filled list leaves out is dropped.
  return (names.length ? names : Object.keys(items)).flatMap((one) => items[one] ?? [])
}

export const configuredLabel = (name: FeatureName, field: string, context: Context) => {
  const own = listed(name, context).filter((one) => one.name === field)
  // The default covers a field that isn't listed: label and placeholder are then undefined, and so
  // is the result. Callers need a fallback of their own.
  const [{ label, placeholder } = {}] = translateFieldDescriptions(own, context.t)
  return label || placeholder
}

export interface Adjustments {
  otherIncome: string
  deductions: string
  extraWithholding: string
}

export const noAdjustments: Adjustments = { otherIncome: '', deductions: '', extraWithholding: '' }

/** Three amounts that may be left empty. */
export const adjustments = <A extends Adjustments>(context: Context): Item<A>[] => {
  const name = FeatureName.OnboardingOtherAdjustments
  const amount = (input: keyof Adjustments): Item<Adjustments>[] => {
    // An empty label falls back to the app's text too, hence || and not ??.
    const label = configuredLabel(name, input, context) || context.t(`onboardingPayment:otherAdjustments.${input}`)
    return [{ input, text: () => label, type: 'amount', entry: formatDollars }]
  }
  const items = {
    otherIncome: amount('otherIncome'),
    deductions: amount('deductions'),
    extraWithholding: amount('extraWithholding'),
  }
  return asked<Adjustments, A>(inConfiguredOrder(name, context, items))
}
