import { RaisedButton } from '#/onboarding/kit/RaisedButton.tsx'
import { useStepTexts } from '#/onboarding/kit/texts.tsx'
import { useStepNavigate } from '#/onboarding/kit/useStepNavigate.ts'

interface ReturnButtonProps {
  text: string
  to: string
  state?: object
}

function ReturnButton({ text, to, state }: ReturnButtonProps) {
  const texts = useStepTexts()
  const goTo = useStepNavigate()
  return (
    <RaisedButton
      text={texts.text(text)}
      onClick={() => goTo(to, state, { replace: true })}
      sx={{ alignSelf: 'center' }}
    />
  )
}

/** Ends a page that belongs to a step, and leads back to it, with what the page tells the step. */
export const returnButton = (text: string, to: string, state?: object) => (
  <ReturnButton text={text} to={to} state={state} />
)
