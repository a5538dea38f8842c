import type { TFunction } from 'i18next'
import type { ComponentType, ReactElement, ReactNode } from 'react'
import type { FeatureConfig } from '#/lib/records/featureConfig.ts'
import type { UserProfile } from '#/lib/records/user.ts'
import type { SheetState } from '#/onboarding/kit/ESignatureDialog.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'

/** What a row's functions know besides the answers. */
export interface Context extends OnboardingProps {
  t: TFunction
  /** What another page of the step has handed over. */
  routeState: Record<string, unknown>
  userProfile: UserProfile | null
  featureConfigs: FeatureConfig[]
}

/** The names of the answers that hold such a value. */
type Named<A, V> = { [K in keyof A]-?: A[K] extends V ? K : never }[keyof A] & string

/** A text's key, '.x' below the row's `keys`; or a function that gives the finished text. */
export type Text<A> = string | ((answers: A, context: Context) => string)

interface Option<A> {
  value: string
  /** Bold, above the text. */
  label?: Text<A>
  text?: Text<A>
  /** Below the option: only while it is chosen, or always. */
  under?: Item<A>[]
  inside?: Item<A>[]
}

export interface Toggle<A> {
  toggle: Named<A, boolean>
  text: Text<A>
  label?: Text<A>
  /** Small, below the text of a card. */
  note?: Text<A>
  /** A switch beside its text if nothing else is said, one whose text is grey while it is off, a framed card, or a bare checkbox. */
  look?: 'switch' | 'faint' | 'card' | 'box'
}

export interface YesNo<A> {
  yesNo: Named<A, boolean | undefined>
  text?: Text<A>
  /** The buttons' texts, if not the usual ones. */
  names?: [no: string, yes: string]
}

export interface Choice<A> {
  choose: Named<A, string>
  text?: Text<A>
  look?: 'card' | 'box' | 'radio' | 'list'
  columns?: number
  /** A second tap doesn't take the choice back. */
  keeps?: true
  options: Option<A>[]
}

export interface Input<A> {
  input: Named<A, string | number | undefined>
  text?: Text<A>
  /** Small, below the text. */
  note?: Text<A>
  /** Its accessible name, where that isn't the text above it. */
  name?: Text<A>
  /** 'amount', and 'digits' for counts, are texts that phones have a keypad for. What is none is told as an error. */
  type?: string
  placeholder?: Text<A>
  /** Turns what has been typed into the field's text; the old text refuses it. */
  entry?: (typed: string, old: string) => string
  /** The text of an error. It shows once the field was left, and keeps the button off. */
  error?: (answers: A, context: Context) => Text<A> | false
  /** The fields whose errors show too once something was typed here. */
  judges?: Named<A, string | number | undefined>[]
  /** What entering the field also sets, and what a tap into it does. */
  focus?: Partial<A>
  tap?: Partial<A>
}

export interface Output<A> {
  output: (answers: A, context: Context) => string | number
  text?: Text<A>
  name?: Text<A>
}

/** A line that opens a panel with links. */
export interface Help<A> {
  help: Text<A>
  links: ReactElement[]
}

/** Shows at once and blocks nothing. */
interface Warning<A> {
  warning: Text<A>
}

export type Put<A> = (change: Partial<A>) => void

interface Show<A> {
  show: (answers: A, put: Put<A>, context: Context) => ReactNode
}

interface Conditions<A> {
  /** The item is there while this holds. A hidden answer comes back with it, but isn't sent. */
  when?: (answers: A, context: Context) => boolean
  /** The form wants the answer also while it is hidden. */
  isSentHidden?: true
  disabled?: (answers: A, context: Context) => boolean
  /** What else a change of this item sets. */
  also?: (now: A, was: A) => Partial<A>
}

export type Control<A> = (Toggle<A> | YesNo<A> | Choice<A> | Input<A> | Output<A> | Help<A> | Warning<A> | Show<A>) &
  Conditions<A>

/** A line of text, a block of the document, or a control. */
export type Item<A> = string | ReactElement | Control<A>

/** Items that several steps share ask for some of the answers of each. The compiler can't see that they fit. */
export const asked = <Some, All extends Some>(items: Item<Some>[]) => items as unknown as Item<All>[]

export interface Page<A> {
  title?: Text<A>
  subtitle?: Text<A> | false
  button?: Text<A>
  items: Item<A>[] | ((answers: A, context: Context) => Item<A>[])
}

export interface Sheet<A> extends SheetState {
  answers: A
  context: Context
}

export interface Row<A> extends Partial<Page<A>> {
  /** Every namespace whose texts the step shows; keys without one belong to the first. */
  ns: string[]
  /** Where the step's own texts lie. Title, subtitle and button are `.header`, `.description` and `.buttonText` there. */
  keys?: string
  /** Pages within the step. The button turns them until the last, or while `turns` says so. */
  pages?: Page<A>[]
  turns?: (answers: A) => boolean
  /** An answer that turns the page without the button: whenever it changes, the page opens at its top. */
  opensAnew?: Named<A, boolean>
  footer?: 'round' | 'button' | false
  /** The last page has to be read before it can be completed, in some steps to the very end. */
  reads?: true
  margin?: 0
  /** Brings the button that reads on, which `reads` has anyway. */
  keepReading?: true
  /** An arrow in place of the close control: to the onboarding's 'home', to an earlier step, or to a page of this one. */
  back?: string | { to: string; state: object }
  /** The light look of pages that belong to a step. */
  isDetail?: true
  /** Opens the button. With `true` it is always open, and shows what is wrong when it is pressed. */
  ready?: true | ((answers: A, context: Context) => boolean)
  /** The earlier answers, by name, that the step copies or counts with: it opens again when one of them was corrected. */
  buildsOn?: string[] | ((answers: A, context: Context) => string[])
  /** What completing the step sends, if not the answers as they are. */
  data?: (answers: A, context: Context) => object
  /** The statement that is signed, or a dialog of the step's own. Without one the button completes the step. */
  sign?: string | ComponentType<Sheet<A>>
  signButton?: string
}

/** The answers at the beginning; a document has none. */
export interface Start<A> {
  start?: A | ((context: Context) => A)
}
