import { type ReactNode, useState } from 'react'
import type { CloudFile, CloudStore } from '#/components/documents/cloud/cloudStore.ts'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { showErrorToast } from '#/store/toasts.ts'

export interface CloudButtonProps {
  extensions: string[]
  mediaTypes: string[]
  onSelected: (files: CloudFile[]) => void
}

const patience = 1000

/** Lets the user choose a file that lies in one of the outside stores. */
export function CloudButton({ store, extensions, mediaTypes, onSelected }: CloudButtonProps & { store: CloudStore }) {
  const [isOpen, setOpen] = useState(false)
  const [panel, draw] = useState<ReactNode>()
  const isShown = useIsShown()
  const { label, Icon, className, prepare, pick } = store
  useLoad(async () => prepare?.())

  const choose = async () => {
    setOpen(true)
    let hasOpened = false
    const complain = (message = '') =>
      showErrorToast(
        message ? { title: '', message } : { title: 'common:error.text', message: 'documents:uploadMethodError' },
      )
    setTimeout(() => hasOpened || !isShown.current || complain(), patience)
    try {
      const files = await pick({ extensions, mediaTypes, draw, onOpen: () => (hasOpened = true) })
      // A store's window can outlive the page that has opened it.
      if (files.length && isShown.current) onSelected(files)
    } catch (error) {
      // The complaint about a store that doesn't open comes after the wait.
      if (hasOpened) complain((error as Error).message)
    }
    draw(undefined)
    setOpen(false)
  }

  return (
    <>
      <SourceButton className={className} endIcon={<Icon />} disabled={isOpen} onClick={() => void choose()}>
        {label}
      </SourceButton>
      {panel}
    </>
  )
}
