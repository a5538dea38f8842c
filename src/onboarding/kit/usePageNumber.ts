import { useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { useOnce } from '#/components/hooks/useOnce.ts'

/** Which page of a paper is on show, counted from 0, and what turns to the next one. The phone's back key turns back. */
export const usePageNumber = () => {
  const { search, state } = useLocation() as { search: string; state: unknown }
  const navigate = useNavigate()
  const [hasTurned, setTurned] = useState(false)
  const number = Number(new URLSearchParams(search).get('page'))

  const turn = () => {
    setTurned(true)
    void navigate({ search: `page=${number + 1}` }, { state })
  }
  // Whoever returns to the paper, also by a reload, begins it anew.
  useOnce(() => number && navigate({ search: '' }, { replace: true, state }))
  return [hasTurned ? number : 0, turn] as const
}
