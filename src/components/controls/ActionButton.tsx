import Button, { type ButtonProps } from '@mui/material/Button'
import { useAction } from '#/components/hooks/useAction.ts'

interface ActionButtonProps extends Omit<ButtonProps, 'onClick' | 'loading'> {
  /** While the promise that it returns runs, the button is closed. */
  onClick: () => unknown
}

/** A button that sends something: two taps send it once. */
export function ActionButton({ onClick, ...props }: ActionButtonProps) {
  const [act, isRunning] = useAction()
  return <Button variant="contained" size="large" {...props} loading={isRunning} onClick={() => act(onClick)} />
}
