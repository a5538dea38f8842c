import { type NavigateOptions, useLocation, useNavigate } from 'react-router'

/** Leads to another page of the same step. What the entry holds goes along: the step's key, and what its pages tell each other. */
export const useStepNavigate = () => {
  const navigate = useNavigate()
  const state = useRouteState()
  return (path: string, more?: object, options?: NavigateOptions) =>
    void navigate(path, { ...options, state: { ...state, ...more } })
}

/** What the entry of the route holds; nothing, when the route was opened by itself. */
export const useRouteState = () => (useLocation().state ?? {}) as Record<string, unknown>
