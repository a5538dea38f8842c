import { useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { useGoBack } from '#/components/hooks/useGoBack.ts'

const mark = 'view'

/**
 * What takes a page's place for a while, such as the editor of one of its lines. It has an entry in the history: the phone's
 * back key closes it, and the page keeps what the user has typed there.
 */
export const useInnerView = <Content>() => {
  const { pathname, search, state } = useLocation() as { pathname: string; search: string; state: unknown }
  const navigate = useNavigate()
  const goBack = useGoBack(pathname)
  const [content, setContent] = useState<Content>()
  const query = new URLSearchParams(search)
  const isOpen = query.has(mark)

  const open = (next: Content) => {
    setContent(next)
    if (isOpen) return
    query.set(mark, 'open')
    void navigate({ search: String(query) }, { state })
  }
  const close = () => {
    setContent(undefined)
    void goBack()
  }
  return { content: isOpen ? content : undefined, open, close }
}
