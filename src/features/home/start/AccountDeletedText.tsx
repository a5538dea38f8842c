import Link from '@mui/material/Link'
import { Trans, useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'

/** Few ever read it, and what puts a link into a text is large: the start page fetches it when it is needed. */
export default function AccountDeletedText({ onLeave }: { onLeave: () => void }) {
  const { t } = useTranslation('common')
  const toBranches = <Link component={RouterLink} to="/branches" onClick={onLeave} />
  return <Trans t={t} i18nKey="accountDeleteMessage" components={{ 1: toBranches }} />
}
