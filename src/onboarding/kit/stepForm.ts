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
export const shownControls = <A>(items: Item<A>[], form: StepForm<A>): Control<A>[] =>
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

export const errorOf = <A>({ error }: Input<A>, { answers, context }: StepForm<A>) => error?.(answers, context)

/** The names of the fields on show with something wrong in them, in their order. */
export const faultyFields = <A>(items: Item<A>[], form: StepForm<A>) =>
  shownControls(items, form).flatMap((item) => ('input' in item && errorOf(item, form) ? [item.input] : []))
