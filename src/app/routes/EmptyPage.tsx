import { useLocation } from 'react-router'
import { PageLayout } from '#/components/page/PageLayout.tsx'

/** A route whose screen the app doesn't have yet: it offers the way back, and nothing else. */
export function EmptyPage() {
  const { state } = useLocation()
  const { backPath } = (state ?? {}) as { backPath?: string }
  return (
    <PageLayout
      footer
      header={{ headerId: 'empty', headerBackground: 'secondary', backBtn: true, back: 'history.goBack', backPath }}
    />
  )
}
