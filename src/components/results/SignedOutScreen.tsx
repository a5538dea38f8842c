/*
 * Lays out a narrow page with a closable header, a message and two buttons below it. It keeps no
 * state and navigates nowhere itself: closing and both buttons call the handlers that the caller
 * passes in.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList, type EmptyListProps } from '#/components/results/EmptyList.tsx'

interface SignedOutScreenProps {
  title: string
  /**
   * Handed to EmptyList as it is, so a button within the message is set here too.
   */
  emptyListConfig: EmptyListProps
  signInButtonLabel: string
  signInClickHandler: () => void
  loginLabel: string
  loginClickHandler: () => void
  onCloseClickHandler: () => void
}

/** Stands in for a screen that needs an account. */
export function SignedOutScreen(props: SignedOutScreenProps) {
  // The column is at least the screen's height less 180px, so on a screen of 800px it takes 620px
  // and the buttons sit at its foot; a longer message makes it grow instead of overlapping them.
  return (
    <PageLayout
      className="page--narrow"
      header={closableHeader('logout', {
        customScreenName: props.title,
        color: 'primary',
        closeClickHandler: props.onCloseClickHandler,
      })}
    >
      <Box
        sx={{
          minHeight: 'calc(100dvh - 180px)',
          display: 'flex',
          flexDirection: 'column',
          justifyContent: 'space-between',
          gap: '1.5rem',
        }}
      >
        <EmptyList {...props.emptyListConfig} />
        <Box sx={{ display: 'grid', gap: '1rem', width: '100%', maxWidth: '24rem', margin: '0 auto' }}>
          <Button variant="contained" size="large" onClick={props.signInClickHandler}>
            {props.signInButtonLabel}
          </Button>
          <Button variant="text" endIcon={<ArrowForwardIcon />} onClick={props.loginClickHandler}>
            {props.loginLabel}
          </Button>
        </Box>
      </Box>
    </PageLayout>
  )
}
