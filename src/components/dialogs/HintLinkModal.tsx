/*
 * Shows a text button with a help icon that opens an explanation in a confirm dialog. The dialog
 * gets only a yes action, so it has a single button, and as a modal it ignores the Escape key and
 * taps beside it. The open flag lives here and is set by the link and cleared by that button.
 */
import HelpOutline from '@mui/icons-material/HelpOutlineOutlined'
import Button, { type ButtonProps } from '@mui/material/Button'
import type { TypographyProps } from '@mui/material/Typography'
import { useState } from 'react'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import type { BrandTheme } from '#/tenant/brandTheme.ts'

interface HintLinkModalProps {
  label: string
  labelVariant?: TypographyProps['variant']
  labelAlign?: TypographyProps['align']
  modalTitle: string
  modalDescription: string
  modalButtonLabel: string
  /**
   * Whatever is left out falls back to a default: inherited colours for text and icon, the primary
   * colour for the dialog's button.
   */
  themeProps?: Partial<BrandTheme['designSystem']['organisms']['hintButton']>
}

const { aBranchTips, aBranchTipsOk } = PageLocators.branchSelection

/** A link to an explanation, which closes only through its button. */
export function HintLinkModal(props: HintLinkModalProps) {
  const { label, labelVariant = 'body2', labelAlign = 'left', themeProps = {} } = props
  const {
    padding = '1em 0.4em',
    textColor = 'inherit',
    colorIcon = 'inherit',
    modalButtonColor = 'primary',
  } = themeProps
  // The dialog also closes by itself, but this flag must still return to false: otherwise the next
  // tap would set true over true, and the dialog, which follows only changes, would stay closed.
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <Button
        id={aBranchTips}
        variant="text"
        fullWidth={false}
        startIcon={<HelpOutline sx={{ color: colorIcon }} />}
        onClick={() => setOpen(true)}
        sx={{ padding }}
      >
        <AppTypography variant={labelVariant} align={labelAlign} sx={{ color: textColor }}>
          {label}
        </AppTypography>
      </Button>
      <ConfirmDialog
        isModal
        open={isOpen}
        title={props.modalTitle}
        content={props.modalDescription}
        yesButtonText={props.modalButtonLabel}
        yesButtonProps={{ id: aBranchTipsOk, color: modalButtonColor as ButtonProps['color'] }}
        onYesClick={() => setOpen(false)}
      />
    </>
  )
}
