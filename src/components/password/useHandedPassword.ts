import { useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { useOnce } from '#/components/hooks/useOnce.ts'

/**
 * The password that the step before has handed on. The history forgets it at once: nobody who steps back there later may
 * find it.
 */
export const useHandedPassword = () => {
  const { pathname, state } = useLocation()
  const navigate = useNavigate()
  const [password] = useState(() => (state as { password?: string } | null)?.password)
  useOnce(() => password && navigate(pathname, { replace: true }))
  return password
}
