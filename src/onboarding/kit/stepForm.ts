import { isAmount, settleAmount } from '#/onboarding/kit/amounts.ts'
import type { Context, Control, Input, Item, Put, Text } from '#/onboarding/kit/row.ts'
import type { StepTexts } from '#/onboarding/kit/texts.tsx'

/** The answers of a step on its screen, and what its controls do with them. */
export interface StepForm<A> {
  answers: A
  /** The answers at the beginning. */
  start: A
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

/** The name of the answer that the control gives. */
export const answerOf = <A>(item: Control<A>) => {
  if ('input' in item) return item.input
  if ('toggle' in item) return item.toggle
  if ('yesNo' in item) return item.yesNo
  return 'choose' in item ? item.choose : undefined
}

/** All controls, those inside options too; with a form, those that it shows. */
const controlsIn = <A>(items: Item<A>[], form?: StepForm<A>): Control<A>[] =>
  items.filter(isControl).flatMap((item) => {
    if (form && !isShown(item, form)) return []
    if (!('choose' in item)) return [item]
    const chosen = form && valueOf<string>(form, item.choose)
    const nested = item.options.flatMap(({ value, under = [], inside = [] }) => [
      ...inside,
      ...(!form || value === chosen ? under : []),
    ])
    return [item, ...controlsIn(nested, form)]
  })

/** Only what the field's entry rule writes has a "$", and a comma for the thousands. */
const format = /\$|,(?!\d{0,2}$)/

/** Whether the field holds something else than the amount or the count that it asks for. */
const isUnusable = <A>({ input, type, entry }: Input<A>, form: StepForm<A>) => {
  const text = String(valueOf(form, input) ?? '')
  if (type === 'digits') return !/^\d*$/.test(text)
  return type === 'amount' && (!isAmount(text) || (!entry && format.test(text)))
}

export const errorOf = <A>(item: Input<A>, form: StepForm<A>): Text<A> | false | undefined =>
  item.error?.(form.answers, form.context) || (isUnusable(item, form) && 'validation:mustBeNumber')

/**
 * What is sent. What no longer shows is as at the beginning: nobody would know that they sign it. That goes for what was
 * answered on a page after those that the user has `passed`, before they went back, too.
 */
export const answersToSend = <A>(passed: Item<A>[], all: Item<A>[], form: StepForm<A>): A => {
  const onShow = new Set(controlsIn(passed, form).map(answerOf))
  const sent = { ...form.answers } as Record<string, unknown>
  for (const item of controlsIn(all)) {
    const name = answerOf(item)
    if (!name) continue
    const answer = sent[name]
    const isWantedHidden = item.isSentHidden && !('input' in item && isUnusable(item, form))
    if (!onShow.has(name) && !isWantedHidden) sent[name] = valueOf({ answers: form.start }, name)
    // Whoever taps the button straight from the field hasn't left it on every phone.
    else if ('input' in item && item.type === 'amount' && typeof answer === 'string') sent[name] = settleAmount(answer)
  }
  return sent as A
}

/** The names of the fields on show with something wrong in them, in their order. */
export const faultyFields = <A>(items: Item<A>[], form: StepForm<A>) =>
  controlsIn(items, form).flatMap((item) => ('input' in item && errorOf(item, form) ? [item.input] : []))
