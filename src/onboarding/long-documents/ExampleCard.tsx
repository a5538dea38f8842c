import Link from '@mui/material/Link'
import type { MouseEvent } from 'react'
import { openFile } from '#/api/fileOperations.ts'
import { PdfDocumentIcon } from '#/components/icons/fixedIcons.tsx'
import { Framed, words } from '#/onboarding/kit/blocks.tsx'
import { isPhone } from '#/phone/platform.ts'

/** A phone would show the file in the app's place, with no way back, or not at all. */
const openOnPhone = async (path: string) => {
  const file = await fetch(path)
  await openFile(await file.blob(), path)
}

function ExampleCard({ text, path }: { text: string; path: string }) {
  const open = (event: MouseEvent) => {
    if (!isPhone) return
    event.preventDefault()
    void openOnPhone(path)
  }
  return (
    <Link href={path} onClick={open} color="inherit" underline="none">
      <Framed icon={<PdfDocumentIcon />}>
        <strong>{words(text)}</strong>
      </Framed>
    </Link>
  )
}

/** Leads to one of the example documents that come with the app. */
export const example = (text: string, name: string) => (
  <ExampleCard text={text} path={`/tid101/OnboardingPdfs/${name}.pdf`} />
)
