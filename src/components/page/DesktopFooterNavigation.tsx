/*
 * Draws a row of link columns and a last column with the logos of social networks, over a
 * stretched picture. The columns come from two constant tables, whose names serve as translation
 * keys in the `footer` namespace. A click on a link of the groups is reported to analytics before
 * the router follows it; the networks open in a new tab and aren't reported.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { FacebookIcon, LinkedInIcon, TwitterIcon } from '#/components/icons/fixedIcons.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { Palette } from '#/components/text/palette.ts'
import { imagesBasePath } from '#/lib/addresses.ts'

/**
 * Each key is the heading of a column and its values are the links below. A name added here needs
 * a text in the `footer` namespace, and must be unique within its column, as it is the React key
 * too.
 */
const groups = {
  searchJobs: ['howToApply', 'whyTemp', 'searchTempJobs'],
  findBranch: ['aboutUs', 'press', 'siteMap'],
  'uk&irelandblog': ['terms', 'privacy', 'cookiePrivacy'],
  currentJobs: ['smsas', 'csp', 'gpgr'],
}

/**
 * The translated `label` becomes the accessible name of a link that shows nothing but a logo.
 */
const networks = [
  { label: 'facebook', address: 'https://www.facebook.com/', Logo: FacebookIcon },
  { label: 'linkedIn', address: 'https://www.linkedin.com/', Logo: LinkedInIcon },
  { label: 'twitter', address: 'https://twitter.com/', Logo: TwitterIcon },
]

/**
 * The heading above the logos repeats the height of 36, which keeps it level with the headings of
 * the link columns.
 */
const link = { color: '#fff', textDecoration: 'none', display: 'flex', alignItems: 'center', minHeight: 36 }

/** The footer block of wide screens. */
export function DesktopFooterNavigation() {
  const { t } = useTranslation('footer')
  // A plain function that returns an element, so the `key` for the lists below is set in here.
  // Analytics gets the translated name, which therefore varies with the user's language.
  const footerLink = (name: string, className: string, fontWeight: number) => (
    <Box
      key={name}
      component={Link}
      to="/"
      className={className}
      onClick={() => trackEvent(AnalyticsCategory.navigation, AnalyticsAction.footerHome, t(name))}
      sx={{ ...link, fontWeight }}
    >
      {t(name)}
    </Box>
  )
  // The bases of the columns fill the row: 4 × 18.75% + 25% = 100%. The gaps come on top of that,
  // so the columns shrink a little to make room.
  return (
    <Box
      sx={{
        minHeight: '33.9375rem',
        padding: '3rem 4rem',
        color: '#fff',
        fontSize: '0.875rem',
        background: `#a91523 url("${imagesBasePath}/home/halvex-footer.png") center / 100% 100%`,
      }}
    >
      <img src={`${imagesBasePath}/home/icon-logo-red-copy.png`} alt="" height="32" />
      <Box
        sx={{
          display: 'flex',
          gap: '2rem',
          marginTop: '1.5rem',
          paddingTop: '2rem',
          borderTop: `1px solid ${Palette.base.lightBrown}`,
        }}
      >
        {Object.entries(groups).map(([main, names]) => (
          <Box component="section" key={main} sx={{ flex: '1 1 18.75%' }}>
            {footerLink(main, 'mainNavigation', 600)}
            <Box sx={{ paddingTop: '2rem' }}>{names.map((name) => footerLink(name, 'subNavigation', 400))}</Box>
          </Box>
        ))}
        <Box sx={{ flex: '1 1 25%' }}>
          <AppTypography
            component="h2"
            variant="h1"
            styleCustom={{ fontWeight: 300, fontSize: '1rem' }}
            sx={{ minHeight: 36, display: 'flex', alignItems: 'center' }}
          >
            {t('share')}
          </AppTypography>
          <Box sx={{ display: 'flex', gap: '1rem', paddingTop: '1rem' }}>
            {networks.map(({ label, address, Logo }) => (
              <a key={label} href={address} target="_blank" rel="noreferrer" aria-label={t(label)}>
                <Logo />
              </a>
            ))}
          </Box>
        </Box>
      </Box>
    </Box>
  )
}
