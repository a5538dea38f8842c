/*
 * Renders one entry of the application's checklist: its label, its value or document, an error
 * where something is missing, and a link to the page where it can be completed. An entry without a
 * document is clickable as a whole, because the link's area is stretched over the row. An entry
 * with a document keeps the link to its own size, so that the download link and the delete button
 * stay within reach. Deleting goes through a dialog that this row opens and closes.
 */
import ErrorOutline from '@mui/icons-material/ErrorOutlineOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Link from '@mui/material/Link'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink, useLocation } from 'react-router'
import { DeleteProfileDocumentDialog } from '#/components/documents/DeleteProfileDocumentDialog.tsx'
import { DocumentDownloadLink } from '#/components/documents/DocumentDownloadLink.tsx'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { actionName } from '#/components/text/actionName.ts'
import type { UserDocument } from '#/lib/records/user.ts'

export interface ChecklistItem {
  /**
   * Ends up on the link, not on the row around it.
   */
  id?: string
  icon?: ReactNode
  label: string
  value?: string
  /** The value isn't all that the application needs. */
  isIncomplete?: boolean
  /** Where the user completes it. */
  link: string
  /**
   * Needed even where an arrow is shown, since it is also part of the link's accessible name.
   */
  actionText: string
  /** Names the message for a missing value. */
  validationKey?: 'profileDetail' | 'resume' | 'workExperience'
  /** The value is this document: it can be opened and deleted here. */
  document?: UserDocument | null
}

/**
 * What the screen adds to an item: facts about the whole application or the neighbouring rows,
 * which an item can't know by itself.
 */
interface ChecklistRowProps extends ChecklistItem {
  /** The application can't be sent as it is. */
  isHeldBack: boolean
  /**
   * Changes only what the link shows, not where it leads or how it is announced.
   */
  hasArrow?: boolean
  /** Its neighbours have icons: without one it keeps the place free. */
  isIndented: boolean
}

/** One of the things that an application is made of. The whole row leads on, unless it has controls of its own. */
export function ChecklistRow(props: ChecklistRowProps) {
  // Within this function, document is the user's file and hides the browser's global of the same
  // name.
  const { id, icon, label, value, link, actionText, validationKey, document } = props
  const { isIncomplete, isHeldBack, hasArrow, isIndented } = props
  const { t } = useTranslation(['common', 'validation'])
  const { pathname } = useLocation()
  // Whether the delete dialog is open. It is set by the delete button, which exists only with a
  // document, and reset by the dialog's onClose.
  const [isAsking, setAsking] = useState(false)
  // The outer box must stay positioned, as the link's stretched ::after fills its nearest
  // positioned ancestor; without that it would spread beyond the row. The error needs a gap and
  // isHeldBack together: a value with isIncomplete set shows both the value and the error when
  // held back, but the value alone otherwise. Without a validationKey the error is just its icon.
  // The link passes the current path as backPath, so the page it opens can lead back here.
  return (
    <Box sx={{ position: 'relative' }}>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: '0.75rem', padding: '1.25rem 0' }}>
        {isIndented && <Box sx={{ width: '2rem', flexShrink: 0, display: 'grid', placeItems: 'center' }}>{icon}</Box>}
        <Box sx={{ flex: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
          <AppTypography component="h3" variant="subtitle2">
            {label}
          </AppTypography>
          {value && document && <DocumentDownloadLink document={document}>{value}</DocumentDownloadLink>}
          {value && !document && <AppTypography variant="body2">{value}</AppTypography>}
          {(!value || isIncomplete) && isHeldBack && (
            <AppTypography
              id={validationKey}
              variant="caption"
              sx={{ display: 'flex', alignItems: 'center', gap: '0.25rem', color: 'error.dark' }}
            >
              <ErrorOutline sx={{ fontSize: '1.125rem' }} />
              {validationKey && t(`validation:applyForJob:error:${validationKey}`)}
            </AppTypography>
          )}
          {document && (
            <Button
              variant="text"
              color="error"
              fullWidth={false}
              aria-label={actionName(t('delete'), document.name)}
              onClick={() => setAsking(true)}
              sx={{ padding: 0, justifyContent: 'start' }}
            >
              {t('delete')}
            </Button>
          )}
        </Box>
        <Link
          component={RouterLink}
          variant="body2"
          id={id}
          to={link}
          state={{ backPath: pathname }}
          aria-label={actionName(actionText, label)}
          sx={{
            display: 'flex',
            alignItems: 'center',
            minHeight: 44,
            textDecoration: 'none',
            ...(!document && { '&::after': { content: '""', position: 'absolute', inset: 0 } }),
          }}
        >
          {hasArrow ? <ArrowForwardIcon /> : actionText}
        </Link>
      </Box>
      <Divider />
      {document && (
        <DeleteProfileDocumentDialog document={document} isOpen={isAsking} onClose={() => setAsking(false)} />
      )}
    </Box>
  )
}
