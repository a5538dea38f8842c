/*
 * Lists the password rules that apply to the tenant and marks each as met or not for the password
 * passed in. One table holds the rules with their checks; the component picks those that the
 * security settings in the store ask for and runs them on each render. It has no state of its own,
 * so the marks follow the caller's `password`.
 */
import CheckCircle from '@mui/icons-material/CheckCircleOutlined'
import RemoveCircle from '@mui/icons-material/RemoveCircleOutlineOutlined'
import Box from '@mui/material/Box'
import type { TypographyProps } from '@mui/material/Typography'
import { useTranslation } from 'react-i18next'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import type { SecurityConfig } from '#/lib/records/featureConfig.ts'
import { useAppSelector } from '#/store/store.ts'

interface Rule {
  text: string
  /** Shown only when the tenant requires this group of characters. */
  group?: string
  /**
   * Gets the settings too, because the length and the symbols depend on the tenant.
   */
  isMet: (password: string, security: SecurityConfig) => boolean
}

/**
 * Drawn in this order. With a minimum of 10, 'abcdefg1' meets 'lower' and 'digits', but not
 * '8char', as it has only eight characters. The letter checks know a to z without accents: 'é'
 * counts for neither of them.
 */
const rules: Rule[] = [
  { text: '8char', isMet: (password, { minimumPasswordLength = 8 }) => password.length >= minimumPasswordLength },
  { text: 'lower', group: 'lowercase', isMet: (password) => /[a-z]/.test(password) },
  { text: 'upper', group: 'uppercase', isMet: (password) => /[A-Z]/.test(password) },
  { text: 'digits', group: 'numbers', isMet: (password) => /[0-9]/.test(password) },
  {
    text: 'symbols',
    group: 'symbols',
    // One listed symbol is enough: with '!?' required, 'abc!' passes. `Array.from` splits by code
    // point, so a character of two UTF-16 units is compared whole.
    isMet: (password, { requiredPasswordSymbols = '' }) =>
      Array.from(password).some((character) => requiredPasswordSymbols.includes(character)),
  },
]

interface PasswordRequirementsProps {
  password: string
  headingProps?: TypographyProps
}

/** The tenant's rules for a new password, ticked off while it is typed. */
export function PasswordRequirements({ password, headingProps }: PasswordRequirementsProps) {
  const { t } = useTranslation('account-creation')
  const security = useAppSelector((state) => state.featureConfiguration.security)
  // Without groups, the length is the only rule left, since it has no `group`.
  const groups = security.requiredPasswordCharacterGroups ?? []
  return (
    <Box sx={{ paddingBottom: '1rem' }}>
      <AppTypography variant="subtitle2" {...headingProps}>
        {t('passwordRequirements.title')}
      </AppTypography>
      <Box component="ul" sx={{ listStyle: 'none', padding: 0, margin: '0.5rem 0 0', display: 'grid', gap: '0.25rem' }}>
        {rules
          .filter(({ group }) => !group || groups.includes(group))
          .map(({ text, isMet }) => {
            const Icon = isMet(password, security) ? CheckCircle : RemoveCircle
            return (
              <Box component="li" key={text} sx={{ display: 'flex', alignItems: 'center', gap: '0.5rem' }}>
                <Icon fontSize="small" sx={{ color: Icon === CheckCircle ? '#1b7a43' : '#737988' }} />
                <AppTypography component="span" variant="body2">
                  {t(`passwordRequirements.${text}`)}
                </AppTypography>
              </Box>
            )
          })}
      </Box>
    </Box>
  )
}
