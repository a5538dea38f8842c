import Button from '@mui/material/Button'
import { Link } from 'react-router'
import { AllDone } from '#/components/icons/fixedIcons.tsx'
import { ClosingScreen } from '#/components/results/ClosingScreen.tsx'

interface CheckYourEmailScreenProps {
  className: string
  message: string
  buttonText: string
  next: string
}

/** A change is on its way: the user confirms it by the link in a mail. */
export function CheckYourEmailScreen({ className, message, buttonText, next }: CheckYourEmailScreenProps) {
  return (
    <ClosingScreen className={`feature ${className}`} icon={<AllDone />} title={message}>
      <Button variant="contained" color="secondary" size="large" component={Link} to={next} replace>
        {buttonText}
      </Button>
    </ClosingScreen>
  )
}
