/*
 * Builds the component of a step from its row. The answers live in one object in `useStepForm`;
 * controls change it through `form.put`, and each render works out the page, its faults and the
 * state of the button from it. The button turns the pages as long as `turnsOn` holds; after that
 * it completes the step, by way of a sheet if the row has `sign`, and `complete` hands the answers
 * to the flow. If an earlier answer was corrected, `followCorrection` decides what the form begins
 * with.
 */
import { type ComponentType, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ESignatureDialog, type SheetState } from '#/onboarding/kit/ESignatureDialog.tsx'
import { Items } from '#/onboarding/kit/items.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import type { Context, Page, Row, Start, Text } from '#/onboarding/kit/row.ts'
import { answerOf, answersToSend, faultyFields, isControl, say, type StepForm } from '#/onboarding/kit/stepForm.ts'
import type { OnboardingStepKey } from '#/onboarding/kit/stepKeys.ts'
import { StepPage } from '#/onboarding/kit/StepPage.tsx'
import { stepTexts, StepTextsProvider } from '#/onboarding/kit/texts.tsx'
import { usePageNumber } from '#/onboarding/kit/usePageNumber.ts'
import { useRouteState, useStepNavigate } from '#/onboarding/kit/useStepNavigate.ts'
import { useAppSelector } from '#/store/store.ts'

/**
 * Makes the screen of a step from its row: a document to read, questions to answer, or both, and perhaps a signature.
 * A document is a row without `start`.
 */
export function step<A extends object = object>(row: Start<A> & Row<NoInfer<A>>): ComponentType<OnboardingProps> {
  // Call `step` once per row, outside of rendering: each call makes a new component type, and
  // React would mount it afresh and lose the answers.
  return function Step(props: OnboardingProps) {
    const context = useStepContext(row.ns, props)
    const form = useStepForm(row, context)
    const [number, turn] = usePageNumber()
    const goTo = useStepNavigate()

    const { answers } = form
    // Later spreads win, so a page inherits from the row what it doesn't name: one with only
    // `items` keeps the row's title.
    const page: Page<A> = { items: [], ...row, ...row.pages?.[number] }
    const itemsOf = ({ items }: Page<A>) => (typeof items === 'function' ? items(answers, context) : items)
    const items = itemsOf(page)
    const isLastPage = number + 1 === (row.pages?.length ?? 1)
    // `turns` can end the step early: if it gives false on the first of three pages, the button
    // completes the step there.
    const turnsOn = !isLastPage && (row.turns?.(answers) ?? true)

    const faults = faultyFields(items, form)
    // `ready` is asked only where the button would complete the step, not on pages that lead to
    // another.
    const isReady = typeof row.ready !== 'function' || turnsOn || row.ready(answers, context)
    // Marks the faulty fields as left, so that their errors show, and focuses the first by its
    // `name` attribute. The result says whether the button may go on.
    const showFaults = () => {
      form.leave(...faults)
      document.getElementsByName(faults[0] ?? '')[0]?.focus()
      return faults.length === 0
    }

    const complete = () => {
      const pages = (row.pages ?? [page]).map(itemsOf)
      // The first list ends with the current page, the second holds all of them, so pages that
      // were never reached can be told apart.
      const sent = answersToSend(pages.slice(0, number + 1).flat(), pages.flat(), form)
      const data = row.data ? row.data(sent, context) : row.start && sent
      const buildsOn = row.buildsOn instanceof Function ? row.buildsOn(sent, context) : row.buildsOn
      // Hands over all the answers, not just those sent, because `followCorrection` later compares
      // them with `start`.
      props.changeToNextStep(data, buildsOn && { answers, start: form.start, buildsOn })
    }

    // Only a text that is undefined falls back to the usual key, and only if the row has `keys`. A
    // `false` stays and leaves the text out.
    const usual = (text: Text<A> | false | undefined, key: string) => {
      const given = text ?? (row.keys && key)
      return given ? say(form, given) : undefined
    }
    const { back } = row
    const goBack = () => {
      if (typeof back === 'object') return goTo(back.to, back.state, { replace: true })
      if (back?.startsWith('/')) return goTo(back, {}, { replace: true })
      props.goBack(back === 'home' ? undefined : (back as OnboardingStepKey))
    }
    // The key joins the page number and the `opensAnew` answer, such as '1,true'. When either
    // changes, StepPage is mounted anew, while the answers survive because they are kept above it.
    return (
      <StepTextsProvider value={form.texts}>
        <StepPage
          key={[number, row.opensAnew && answers[row.opensAnew]].join()}
          ns={row.ns}
          flow={props}
          look={row.isDetail ? 'detail' : 'step'}
          title={usual(page.title, '.header')}
          subtitle={usual(page.subtitle, '.description')}
          {...(back ? { onBack: goBack } : { onClose: () => props.goBack() })}
          footer={row.footer}
          buttonText={row.footer === false ? undefined : usual(page.button, '.buttonText')}
          isDisabled={!isReady || (row.ready !== true && faults.length > 0)}
          mayGoOn={showFaults}
          onNext={turnsOn ? turn : complete}
          sheet={row.sign && !turnsOn ? (sheet) => signingSheet(row, form, sheet) : undefined}
          reads={row.reads && isLastPage}
          margin={row.margin}
          keepReading={row.keepReading}
        >
          <Items items={items} form={form} />
        </StepPage>
      </StepTextsProvider>
    )
  }
}

const signingSheet = <A extends object>({ sign, signButton }: Row<A>, form: StepForm<A>, sheet: SheetState) => {
  const { answers, context } = form
  if (typeof sign !== 'string') {
    const OwnSheet = sign
    return OwnSheet && <OwnSheet {...sheet} answers={answers} context={context} />
  }
  const { legalName, fontFamily } = context.userData
  const texts = { text: say(form, sign), buttonText: signButton && say(form, signButton) }
  return <ESignatureDialog {...sheet} {...texts} signature={legalName} fontFamily={fontFamily} />
}

const useStepContext = (ns: string[], props: OnboardingProps): Context => ({
  ...props,
  t: useTranslation(ns).t,
  routeState: useRouteState(),
  userProfile: useAppSelector((state) => state.auth.userProfile),
  featureConfigs: useAppSelector((state) => state.featureConfiguration.featureConfigs),
})

/** Does again what the user of a completed step had changed, on what the step begins with now. */
const followCorrection = <A extends object>({ items = [], ready }: Row<A>, start: A, context: Context): A => {
  const { formToFollow: former } = context
  if (!former) return start
  const begun = former.start as Record<string, unknown>
  const own = Object.entries(former.answers).filter(([name, answer]) => answer !== begun[name])
  // Changes are replayed one by one on the new start. If the step began with wage 10 and hours 40,
  // the user made the hours 30, and the wage is now 12, the result is wage 12 and hours 30. Each
  // pass sees what `also` set before it, and a later answer of the user's overrides that.
  const answers = own.reduce((was, [name, answer]) => {
    const controls = (typeof items === 'function' ? items(was, context) : items).filter(isControl)
    const control = controls.find((one) => answerOf(one) === name)
    // It is worked out from the others.
    if (control?.disabled?.(was, context)) return was
    const now = { ...was, [name]: answer }
    return { ...now, ...control?.also?.(now, was) }
  }, start)
  // Typed amounts and their sum may no longer fit.
  const fits = own.length === 0 || typeof ready !== 'function' || ready(answers, context)
  // If `ready` refuses the mixture, the former answers come back whole, without the correction.
  return fits ? answers : (former.answers as A)
}

/** The answers, begun anew at each visit, unless a correction leads there. */
const useStepForm = <A extends object>(row: Start<A> & Row<NoInfer<A>>, context: Context): StepForm<A> => {
  // Runs once per mount. The copy also turns a missing `start` into an empty object, so documents
  // have answers to read.
  const [start] = useState(() => ({ ...((row.start instanceof Function ? row.start(context) : row.start) as A) }))
  const [answers, setAnswers] = useState(() => followCorrection(row, start, context))
  const [left, setLeft] = useState<ReadonlySet<string>>(new Set())
  return {
    answers,
    start,
    context,
    texts: stepTexts(context.t, row.keys),
    // Works on the latest answers, so two changes in one event don't undo each other. What `also`
    // returns wins over the change itself.
    put: (change, also) =>
      setAnswers((was) => {
        const now = { ...was, ...change }
        return { ...now, ...also?.(now, was) }
      }),
    left,
    // React needs a new set here: adding to the old one would not bring a render.
    leave: (...names) => setLeft((known) => new Set([...known, ...names])),
  }
}
