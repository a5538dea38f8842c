import type { RefObject } from 'react'

interface FileInputProps {
  /** A button clicks it. */
  input: RefObject<HTMLInputElement | null>
  /** The only media types that the phone offers. */
  accept?: string[]
  onSelected: (files: File[]) => void
}

/** What opens the phone's own chooser of photos and files, behind the button that the user sees. */
export function FileInput({ input, accept, onSelected }: FileInputProps) {
  return (
    <input
      ref={input}
      id="file"
      type="file"
      hidden
      accept={accept?.join(',')}
      onChange={({ target }) => {
        const files = [...(target.files ?? [])]
        // Else the same file, chosen again, would be no change.
        target.value = ''
        if (files.length) onSelected(files)
      }}
    />
  )
}
