/*
 * Renders the header's heading, cut off after two lines, and at the other end of the same row a
 * button that shares the address of the candidate frontend. Either part can be missing without the
 * other.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { Environment } from '#/lib/environment.ts'
import { isPhone } from '#/phone/platform.ts'
import { shareLink } from '#/phone/share.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface HeaderTitleProps {
  text?: string
  className?: string
  /** A colour of the theme's palette. */
  color?: string
  /**
   * Asks for the share button, which appears only where isPhone holds too.
   */
  hasShare?: boolean
}

/**
 * The text is also the key of PageTitle, which looks for the focus only when it mounts. A changed
 * text therefore mounts a new heading that can take the focus; without the key the old one would
 * just change its words.
 */
export function HeaderTitle({ text, className, color, hasShare }: HeaderTitleProps) {
  const { t } = useTranslation('common')
  const { primary } = useBrandTheme().colors
  return (
    <Box sx={{ display: 'flex', alignItems: 'flex-end', justifyContent: 'space-between', gap: '1rem' }}>
      {text && (
        <PageTitle
          key={text}
          id={PageLocators.jobDescriptionPageLocator.aJobDescriptionLable}
          className={className}
          sx={{
            color: color && `${color}.main`,
            textAlign: 'left',
            display: '-webkit-box',
            WebkitLineClamp: 2,
            WebkitBoxOrient: 'vertical',
            overflow: 'hidden',
            overflowWrap: 'anywhere',
          }}
        >
          {text}
        </PageTitle>
      )}
      {hasShare && isPhone && (
        <Button
          className="share"
          variant="text"
          fullWidth={false}
          onClick={() => void shareLink(Environment.getCandidateFrontendUrl())}
        >
          <TenantIcon
            tenantVectorName={IconKey.ShareJobIcon}
            styleProps={{ width: '1.5rem', height: '1.5rem', viewBox: '0 0 32 32', fillColor: primary }}
          />
          {t('header.share')}
        </Button>
      )}
    </Box>
  )
}
