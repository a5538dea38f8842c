/*
 * Shows different content by role: candidates get links and a way to confirm their leaving,
 * associates a message with a contact link. The texts come from translations in which numbered
 * places are filled with link elements. Screens opened from here receive this screen's path, so
 * that they can lead back to it. Nothing is deleted here; a candidate's yes only opens the
 * password confirmation.
 */
import Link from '@mui/material/Link'
import { type MouseEvent, type ReactElement, useState } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { Link as RouterLink, useNavigate } from 'react-router'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { formatFullName } from '#/lib/people.ts'
import { isAssociateOrLinked, isCandidate } from '#/store/roles.ts'
import { useAppSelector } from '#/store/store.ts'

/**
 * Used as the way back for the linked screens, and as the target of the link that opens the
 * dialog.
 */
const ownPath = '/account-settings/unsubscribe-account'

/** Tells candidates how to leave the service, and associates whom to ask. */
export function UnsubscribeAccountScreen() {
  // The two parts are checked separately, so a user with neither role sees just the header.
  const backPath = useBackPath('/account')
  return (
    <PageLayout
      className="feature feature-unsubscribe-account"
      header={imageHeader('unsubscribe-account', { backPath })}
    >
      <Column>
        {isCandidate() && <ForCandidates />}
        {isAssociateOrLinked() && <ForAssociates />}
      </Column>
    </PageLayout>
  )
}

/** A text whose numbered elements are links. */
function Paragraph({ name, links }: { name: string; links?: Record<string, ReactElement> }) {
  // The keys of links must match the numbers in the translated text: the element under 1 is
  // wrapped around the words marked with 1. A renumbered translation therefore needs the same
  // change here.
  const { t } = useTranslation('account-settings')
  return (
    <AppTypography variant="h4" component="p">
      <Trans t={t} i18nKey={`unsubscribeAccount.${name}`} components={links} />
    </AppTypography>
  )
}

/**
 * Gives a link without words of its own; the translation supplies them.
 */
const linkTo = (path: string) => <Link component={RouterLink} to={path} state={{ backPath: ownPath }} />

function ForCandidates() {
  const { t } = useTranslation('account-settings')
  const navigate = useNavigate()
  const [isAsking, setAsking] = useState(false)
  const ask = (event: MouseEvent) => {
    // The router's link does not navigate once the default is prevented, so the click opens the
    // dialog and the page stays.
    event.preventDefault()
    setAsking(true)
  }
  return (
    <>
      <Paragraph
        name="hyperLinkText"
        links={{ 1: linkTo('/account-settings/data-history'), 3: linkTo('/account-settings/privacy-policy') }}
      />
      <Paragraph name="messageText" />
      <Paragraph name="confirmation" links={{ 2: <Link component={RouterLink} to={ownPath} onClick={ask} /> }} />
      <ConfirmDialog
        open={isAsking}
        isModal
        title={t('unsubscribeAccount.dialogueMessage')}
        noButtonText={t('unsubscribeAccount.cancelNo')}
        onNoClick={() => setAsking(false)}
        yesButtonText={t('unsubscribeAccount.cancelYes')}
        onYesClick={() => {
          // Closes the question first, then moves on. The password screen gets the way back in its
          // state, just as the linked screens do.
          setAsking(false)
          void navigate('/account-settings/confirm-password', { state: { backPath: ownPath } })
        }}
      />
    </>
  )
}

function ForAssociates() {
  const { t } = useTranslation('account-settings')
  // The profile can be missing, in which case both names are passed on as undefined.
  const profile = useAppSelector((state) => state.auth.userProfile)
  return (
    <>
      <AppTypography variant="body1">{t('unsubscribeAccount.dearUser')}</AppTypography>
      <AppTypography variant="body2" className="associate-username">
        {formatFullName(profile?.firstName, profile?.lastName)}
      </AppTypography>
      <Paragraph name="associateMessage" links={{ 2: linkTo('/contact-us') }} />
    </>
  )
}
