/*
 * Renders one notification as an article with an icon, a title, a text and, depending on the
 * message, a button, an arrow link and a close button. The message's own words come before the
 * general ones of its notification type, which are translation keys. The card changes no data
 * itself: it hands the notification to the callbacks of its parent and announces a removal once
 * the parent reports it.
 */
import Close from '@mui/icons-material/Close'
import ThreeDRotation from '@mui/icons-material/ThreeDRotation'
import WorkOutline from '@mui/icons-material/WorkOutlineOutlined'
import Box from '@mui/material/Box'
import { memo, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ActionButton, ActionIconButton } from '#/components/controls/ActionButton.tsx'
import { ArrowForwardIcon, AssignmentIcon, ProfileIcon } from '#/components/icons/fixedIcons.tsx'
import { getTenantIcon } from '#/components/icons/getTenantIcon.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { actionName } from '#/components/text/actionName.ts'
import { HeartSearchIcon } from '#/features/home/notifications/HeartSearchIcon.tsx'
import { ButtonKind } from '#/lib/enumerations.ts'
import type { Notification } from '#/lib/records/notification.ts'
import { announce } from '#/phone/screenReader.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** Any other name draws none. */
const icons: Partial<Record<string, ReactNode>> = {
  heart: <HeartSearchIcon />,
  threeDRotation: <ThreeDRotation />,
  workOutlined: <WorkOutline />,
  profile: <ProfileIcon />,
  assignment: <AssignmentIcon />,
}

/**
 * The callbacks receive the whole notification, so the parent can pass the same two functions to
 * each card.
 */
interface NotificationCardProps {
  /**
   * Both its message and its type may be missing; the card then still renders, with an empty title
   * and the default icon.
   */
  notification: Notification
  /**
   * Called by the button as well as by the arrow link; what following means is the parent's
   * matter.
   */
  onFollow: (notification: Notification) => Promise<void>
  /** Tells whether the message is gone. */
  onClose: (notification: Notification) => Promise<unknown>
}

/** A message: what it says, where it leads, and a way to be rid of it. */
export const NotificationCard = memo(function NotificationCard(props: NotificationCardProps) {
  // Because of memo, a new render of the list redraws a card only if its notification or a
  // callback is another object than before. A callback created anew on each render would undo
  // that.
  const { notification, onFollow, onClose } = props
  const { t } = useTranslation(['notifications', 'common'])
  const { designSystem } = useBrandTheme()
  // The brand's look of the card. Without a border of its own the card gets a thin grey one.
  const look = designSystem.molecules.notificationCard
  const { buttonColor, buttonHover } = designSystem.atoms.button.buttonClosed
  const { id, notificationType, isRead, disabled, message } = notification
  // A button needs a text and a link needs an address. As the two ask for different action types,
  // at most one of them appears; the button is disabled once the message is read, the link isn't.
  const action = message?.action
  // An empty title in the message counts as none. The result also names the arrow link when its
  // action has no text, and tells the close buttons of several cards apart for a screen reader.
  const title = message?.title || (notificationType?.title ? t(notificationType.title) : '')
  // Shared by the arrow and the close button, which add their own placement to it.
  const iconButton = { color: buttonColor, '&:hover': { color: buttonHover } }

  // A message without an icon name gets 'threeDRotation', whereas an unknown name leaves the
  // icon's space empty at the same height. The close button is missing only when isCloseable is
  // exactly false, so a message that doesn't say can be closed.
  return (
    <Box
      component="article"
      id={id}
      sx={{
        position: 'relative',
        display: 'grid',
        gridTemplateColumns: 'minmax(0, 1fr)',
        gap: '0.5rem',
        padding: '1.25rem 1rem',
        backgroundColor: look.backgroundColor,
        border: look.borderCard || '1px solid #eee',
        borderRadius: look.borderRadius,
        boxShadow: look.borderShadow,
      }}
    >
      <Box sx={{ height: 36, color: look.iconColor, '& svg': { width: 36, height: 36 } }}>
        {icons[message?.iconName ?? 'threeDRotation']}
      </Box>
      <AppTypography component="h2" variant="subtitle2" className="title" sx={{ paddingRight: '2rem' }}>
        {title}
      </AppTypography>
      <AppTypography variant="body2" color="textSecondary">
        {message?.body || (notificationType?.description && t(notificationType.description))}
      </AppTypography>
      {action?.actionText && action.actionType === ButtonKind.button && (
        <ActionButton className="genericButton" disabled={disabled || isRead} onClick={() => onFollow(notification)}>
          {t(action.actionText)}
        </ActionButton>
      )}
      {action?.url && action.actionType === ButtonKind.link && (
        <ActionIconButton
          aria-label={action.actionText ? t(action.actionText) : title}
          onClick={() => onFollow(notification)}
          sx={{ ...iconButton, justifySelf: 'end', margin: '-0.5rem -0.5rem -0.75rem 0' }}
        >
          {getTenantIcon(IconKey.ArrowForward) ?? <ArrowForwardIcon />}
        </ActionIconButton>
      )}
      {message?.isCloseable !== false && (
        <ActionIconButton
          className="closeButton"
          aria-label={actionName(t('common:aria-labels.close'), title)}
          onClick={async () => {
            // The title was fixed when the card was drawn, so it can still be read out after the
            // message has left the list. A falsy result, as for a guest, announces nothing.
            if (await onClose(notification)) announce(t('common:removed', { name: title }))
          }}
          sx={{ ...iconButton, position: 'absolute', top: '0.25rem', right: '0.25rem' }}
        >
          {getTenantIcon(IconKey.Close) ?? <Close />}
        </ActionIconButton>
      )}
    </Box>
  )
})
