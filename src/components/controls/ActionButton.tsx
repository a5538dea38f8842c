import Button, { type ButtonProps } from '@mui/material/Button'
import IconButton, { type IconButtonProps } from '@mui/material/IconButton'
import { useAction } from '#/components/hooks/useAction.ts'

/** While the promise that `onClick` returns runs, the button is closed. */
type Acting<Props> = Omit<Props, 'onClick' | 'loading'> & { onClick: () => unknown }

/** A button that sends something: two taps send it once. */
export function ActionButton({ onClick, ...props }: Acting<ButtonProps>) {
  const [act, isRunning] = useAction()
  return <Button variant="contained" size="large" {...props} loading={isRunning} onClick={() => act(onClick)} />
}

export function ActionIconButton({ onClick, ...props }: Acting<IconButtonProps>) {
  const [act, isRunning] = useAction()
  return <IconButton {...props} loading={isRunning} onClick={() => act(onClick)} />
}
