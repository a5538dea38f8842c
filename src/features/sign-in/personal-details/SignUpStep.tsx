import { type ReactNode, useState } from 'react'
import { useVisitForm } from '#/components/forms/visitForm.ts'
import { useRead } from '#/components/hooks/useOwnRead.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { AccountCreated } from '#/features/sign-in/personal-details/AccountCreated.tsx'
import { lastCreation } from '#/features/sign-in/personal-details/createAccount.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'

/** A page of the sign-up. To whoever has left the last one while it makes the account, it tells what comes of that. */
export function SignUpStep({ children }: { children: ReactNode }) {
  const [creation] = useState(lastCreation)
  const { data, status } = useRead(creation && (() => creation), '')
  const visit = useVisitForm()
  // The form that makes it shows that by itself.
  const [isMaker] = useState(() => Boolean(visit.sending()))
  if (data) return <AccountCreated {...data} />
  return status === RequestStatus.pending && !isMaker ? <LoadingIndicator /> : children
}
