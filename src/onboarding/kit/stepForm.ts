import { isAmount } from '#/onboarding/kit/amounts.ts'
import type { Context, Control, Input, Item, Put, Text } from '#/onboarding/kit/row.ts'
import type { StepTexts } from '#/onboarding/kit/texts.tsx'

/** The answers of a step on its screen, and what its controls do with them. */
export interface StepForm<A> {
  answers: A
  context: Context
  texts: StepTexts
  put: (change: Partial<A>, also?: Control<A>['also']) => void
  /** The fields whose faults are told: the user has been there, or has tried to go on. */
  left: ReadonlySet<string>
  leave: (...names: string[]) => void
}

export const say = <A>({ answers, context, texts }: StepForm<A>, text: Text<A>) =>
  typeof text === 'string' ? context.t(texts.keyOf(text)) : text(answers, context)

/** Controls know their answer by its name alone; the row's type has checked what it holds. */
export const valueOf = <Value>({ answers }: { answers: unknown }, name: string) =>
  (answers as Record<string, unknown>)[name] as Value

export const putterOf =
  <A>({ put }: StepForm<A>, also?: Control<A>['also']): Put<A> =>
  (change) =>
    put(change, also)

export const isControl = <A>(item: Item<A>): item is Control<A> => typeof item === 'object' && !('props' in item)

export const isShown = <A>({ when }: Control<A>, { answers, context }: StepForm<A>) => !when || when(answers, context)

/** The controls on show, those inside a chosen option too. */
const shownControls = <A>(items: Item<A>[], form: StepForm<A>): Control<A>[] =>
  items.filter(isControl).flatMap((item) => {
    if (!isShown(item, form)) return []
    if (!('choose' in item)) return [item]
    const chosen = valueOf<string>(form, item.choose)
    const nested = item.options.flatMap(({ value, under = [], inside = [] }) => [
      ...inside,
      ...(value === chosen ? under : []),
    ])
    return [item, ...shownControls(nested, form)]
  })

const isNoAmount = <A>({ input, type, entry }: Input<A>, form: StepForm<A>) => {
  if (type !== 'amount') return false
  const text = String(valueOf(form, input) ?? '')
  // Only what the field's entry rule writes has a "$".
  return !isAmount(text) || (!entry && /[$,]/.test(text))
}

export const errorOf = <A>(item: Input<A>, form: StepForm<A>): Text<A> | false | undefined =>
  isNoAmount(item, form) ? 'validation:mustBeNumber' : item.error?.(form.answers, form.context)

/** What is sent: an amount that is none counts as empty once its field has gone, since nobody could mend it there. */
export const answersToSend = <A>(items: Item<A>[], form: StepForm<A>): A => {
  const hidden = items.filter(isControl).filter((item) => !isShown(item, form))
  const faulty = hidden.flatMap((item) => ('input' in item && isNoAmount(item, form) ? [[item.input, '']] : []))
  return { ...form.answers, ...Object.fromEntries(faulty) }
}

/** The names of the fields on show with something wrong in them, in their order. */
export const faultyFields = <A>(items: Item<A>[], form: StepForm<A>) =>
  shownControls(items, form).flatMap((item) => ('input' in item && errorOf(item, form) ? [item.input] : []))
