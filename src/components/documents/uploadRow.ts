import type { Params } from 'react-router'
import type { WaitingForm } from '#/components/documents/waitingForm.ts'
import type { Way } from '#/components/forms/formEngine.ts'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import type { FileSource } from '#/lib/records/featureConfig.ts'
import type { RootState } from '#/store/store.ts'

/** What the screen that leads to an upload hands over in the navigation state. */
export interface UploadState {
  /** The page that waits for the user's return. */
  backPath: string
  /** The form there, which gets the files. */
  form?: WaitingForm
}

/** Whose files arrive, and how the user came. */
export interface UploadVisit<State> {
  tenantId: number
  userId: string
  state: State
  params: Params
}

/** One upload screen: what it takes, and where that goes. */
export interface UploadRow<State extends UploadState = UploadState> {
  /** What differs from the usual header. */
  header?: HeaderProps
  /** A text above the allowed sizes and formats. */
  heading?: string
  /** The kinds of files, where they aren't all that the backend takes. */
  extensions?: (state: RootState) => string[] | undefined
  /** The phone's chooser offers nothing else. By default a wrong file is refused once it is chosen. */
  limitsChooser?: boolean
  /** The sources that it never offers, whatever the tenant's settings say. */
  withoutSources?: FileSource[]
  /** The name of a photo; by default each gets one of its own. */
  photoName?: string
  /** The element id around the phone's chooser. */
  selectFileId?: string
  deliver: (files: File[], visit: UploadVisit<State>) => Promise<unknown> | void
  whenDone: (state: State) => Way
  /** By default back, as if nothing had been. */
  whenClosed?: (state: State) => Way
  /** The way back where the screen was opened by its address alone. */
  home: string
  /** How long the success shows. */
  successTimeout?: number
}
