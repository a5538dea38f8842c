import { useState } from 'react'

/** A dialog's own open flag: it follows the caller's whenever that changes, and the dialog may clear it alone. */
export const useOwnOpenFlag = (wanted = false) => {
  const [state, setState] = useState({ wanted, isOpen: wanted })
  if (state.wanted !== wanted) setState({ wanted, isOpen: wanted })
  return [state.isOpen, () => setState({ wanted, isOpen: false })] as const
}
