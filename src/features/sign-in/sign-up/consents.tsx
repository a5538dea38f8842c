import Grid from '@mui/material/Grid'
import Link from '@mui/material/Link'
import { Trans } from 'react-i18next'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { getSwitchLabels } from '#/lib/fields.ts'
import type { Translate } from '#/lib/translate.ts'

interface Consent {
  name: 'terms' | 'marketing' | 'smsPreferences'
  id?: string
  /** What the links in the text do, in their order. */
  links?: (() => unknown)[]
  /** Opens a page that tells more. */
  readMore?: () => unknown
}

/** A switch with the text to which it consents. */
export const consentField = ({ name, id, links = [], readMore }: Consent, t: Translate): FormFieldDescription => ({
  name,
  inputType: 'switch',
  label: t(`account-creation:${name}.title`),
  switchProps: { id, ...getSwitchLabels(t) },
  fontWeight: 'bold',
  fieldChildren: (
    // Closer to its title than to what follows.
    <Grid size={12} sx={{ marginTop: '-0.75rem' }}>
      <AppTypography variant="body2">
        <Trans i18nKey={`account-creation:${name}.text`} components={linkComponents(links)} />
      </AppTypography>
      {readMore && (
        <Link component="button" type="button" variant="body2" onClick={() => readMore()}>
          {t(`account-creation:${name}.link`)}
        </Link>
      )}
    </Grid>
  ),
})

/** The texts number their links by where these stand among their parts: 1, 3 and so on. */
const linkComponents = (links: (() => unknown)[]) =>
  Object.fromEntries(
    links.map((open, index) => [
      index * 2 + 1,
      <Link key={index} component="button" type="button" variant="body2" underline="always" onClick={() => open()} />,
    ]),
  )
