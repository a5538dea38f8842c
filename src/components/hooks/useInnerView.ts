import { useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'

/**
 * What takes a page's place for a while, such as the editor of one of its lines. It has an entry in the history: the phone's
 * back key closes it, and the page keeps what the user has typed there. Views that can open from one another need names.
 */
export const useInnerView = <Content>(name = 'view') => {
  const { pathname, search, state } = useLocation() as { pathname: string; search: string; state: unknown }
  const navigate = useNavigate()
  const goBack = useGoBack(pathname)
  const [content, setContent] = useState<Content>()
  const query = new URLSearchParams(search)
  const isOpen = query.has(name)

  const open = (next: Content) => {
    setContent(next)
    if (isOpen) return
    query.set(name, 'open')
    void navigate({ search: String(query) }, { state })
  }
  const close = () => {
    setContent(undefined)
    void goBack()
  }
  // The inner view closes with its page, also by a reload.
  useOnce(() => isOpen && content === undefined && close(), search)
  return { content: isOpen ? content : undefined, open, close }
}
