/*
 * Draws the top of an onboarding page: a row with the way out and the help button, then the title
 * and subtitle. The look picks the colours and the room below. The only state is whether the help
 * dialog is open, and that dialog is rendered only when help texts are given.
 */
import ArrowBackIcon from '@mui/icons-material/ArrowBack'
import CloseIcon from '@mui/icons-material/Close'
import HelpIcon from '@mui/icons-material/HelpOutlineOutlined'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import { type ComponentProps, type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Settled } from '#/components/controls/Settled.tsx'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { actionName } from '#/components/text/actionName.ts'
import { HelpDialog, type HelpTexts } from '#/onboarding/kit/HelpDialog.tsx'
import { column } from '#/onboarding/kit/OnboardingTemplate.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** Steps stand on the brand's colours; a page that belongs to a step, and one without a title, are light. */
type HeaderLook = 'step' | 'detail' | 'plain'

export interface OnboardingHeaderProps {
  look?: HeaderLook
  /**
   * Also the key of the heading, so a changed title mounts a new heading instead of updating the
   * old one. For a page with onClose it goes into the close button's label as well.
   */
  title?: string
  subtitle?: string
  /** One way out: with both, the page shows the close control. */
  onClose?: () => void
  onBack?: () => void
  /** A control of the page's own in the place of these. */
  wayOut?: ReactNode
  help?: HelpTexts
}

export function OnboardingHeader(props: OnboardingHeaderProps) {
  // A look that is passed on as undefined still becomes 'step' here.
  const { look = 'step', title, subtitle, onClose, onBack, wayOut, help } = props
  const { t } = useTranslation('common')
  const [isHelpOpen, setHelpOpen] = useState(false)
  const { header, onboardingTemplate } = useBrandTheme().pages
  // The icon buttons inherit the colour set here, so they stay readable on each background. A
  // plain header sets no background and shows what lies behind it.
  const colours = {
    step: { background: header.levels.L2, color: '#fff' },
    detail: { background: onboardingTemplate.L2, color: header.textColor.color },
    plain: { color: 'primary.main' },
  }[look]
  // Icon, label and handler must all prefer onClose to onBack, or the button would show one way
  // out and take the other.
  const Icon = onClose ? CloseIcon : ArrowBackIcon
  // The template pulls the content of pages that aren't plain 2rem up over the header, so of the
  // 3.25rem padding below, 1.25rem stays visible under the texts. The empty span keeps the help
  // button at the right when there is no way out.
  return (
    <Box
      component="header"
      sx={{
        ...colours,
        padding: 'max(0.5rem, env(safe-area-inset-top)) 1.5rem',
        paddingBottom: look === 'plain' ? 0 : '3.25rem',
      }}
    >
      <Box sx={column}>
        {/* The icons begin and end where the texts do, and where those of the page before stood. */}
        <Settled sx={{ display: 'flex', justifyContent: 'space-between', margin: '0 -0.625rem', minHeight: 44 }}>
          {wayOut ??
            (onClose || onBack ? (
              <IconButton
                color="inherit"
                aria-label={onClose ? actionName(t('aria-labels.close'), title) : t('header.back')}
                onClick={onClose ?? onBack}
              >
                <Icon />
              </IconButton>
            ) : (
              <span />
            ))}
          {help && (
            <IconButton color="inherit" aria-label={t('megaMenu.helpAndSupport')} onClick={() => setHelpOpen(true)}>
              <HelpIcon />
            </IconButton>
          )}
        </Settled>
        {title && <StepTitle key={title}>{title}</StepTitle>}
        {subtitle && (
          <AppTypography variant="body2" sx={{ marginTop: '0.25rem', lineHeight: 1.5 }}>
            {subtitle}
          </AppTypography>
        )}
      </Box>
      {help && <HelpDialog {...help} open={isHelpOpen} onClose={() => setHelpOpen(false)} />}
    </Box>
  )
}

/**
 * The sx stands after the spread, so one that is handed in is replaced, not merged.
 */
export const StepTitle = (props: ComponentProps<typeof PageTitle>) => (
  <PageTitle {...props} sx={{ fontWeight: 'bold' }} />
)
