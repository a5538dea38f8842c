import { useState } from 'react'
import { useNavigate } from 'react-router'
import { ProductFrame } from '#/features/home/products/ProductFrame.tsx'
import { Environment } from '#/lib/environment.ts'
import { useAppSelector } from '#/store/store.ts'
import { getIdToken } from '#/store/tokens.ts'

const origin = Environment.getTaskAndTimeUrl()
const allow = ['geolocation', 'microphone', 'camera'].map((feature) => `${feature} ${origin};`).join(' ')

/** The outside service for tasks and hours; it can send the user to the app's own timesheets. */
export default function TaskAndTimeFrame() {
  const navigate = useNavigate()
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  // A token renewed while the page is open must not load it anew.
  const [token] = useState(() => getIdToken()?.token ?? '')
  const query = new URLSearchParams({ tenantId: String(tenantId), token })
  return (
    <ProductFrame
      origin={origin}
      address={`${origin}?${query}`}
      title="taskAndTime"
      className="task-and-time"
      allow={allow}
      onMessage={(action) => action === 'navigate-to-timesheets' && void navigate('/timesheets', { replace: true })}
    />
  )
}
