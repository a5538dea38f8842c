/*
 * Shows how the linking ended and offers one button that leads home. A table maps each outcome to
 * its texts, button label and analytics events, and the result type is drawn from the table's
 * keys. The search screen reports a row's event when the result arrives; this panel reports
 * buttonEvent when the user leaves.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { linkAccount } from '#/store/slices/linkAccount.ts'
import { useAppDispatch } from '#/store/store.ts'

interface Result {
  /**
   * Translation keys, also used as React keys, so they must differ within a row.
   */
  texts: string[]
  /**
   * A key in the 'common' translations.
   */
  button: string
  /** Reported when the result comes, or with its button. */
  event?: string
  buttonEvent?: string
}

/** How linking can end. */
export const linkResults = {
  notFound: { texts: ['notFound.infoText'], button: 'done', event: AnalyticsAction.accountNotFound },
  expired: { texts: ['expired.infoText1', 'expired.infoText2'], button: 'done', event: AnalyticsAction.accountExpire },
  wrongEmployeeId: { texts: ['notFound.infoText'], button: 'done', event: AnalyticsAction.employeeNotValid },
  wrongCode: { texts: ['notFound.infoText'], button: 'done', event: AnalyticsAction.otpNotValid },
  notLinked: { texts: ['notFound.infoText'], button: 'done' },
  linked: { texts: ['linked.infoText'], button: 'continue', buttonEvent: AnalyticsAction.accountFound },
} satisfies Record<string, Result>

/**
 * A new row in the table widens this type by itself; satisfies keeps the exact keys that a plain
 * Record annotation would lose.
 */
export type LinkResult = keyof typeof linkResults

/**
 * Rows without an event pass undefined, and nothing is sent for them.
 */
export const trackLink = (action?: string) => action && trackEvent(AnalyticsCategory.navigation, action)

export function LinkAccountResultPanel({ result }: { result: LinkResult }) {
  const { t } = useTranslation(['link-account', 'common'])
  // Widened to Result because some rows have no buttonEvent, which their exact types would not let
  // us read.
  const { texts, button, buttonEvent }: Result = linkResults[result]
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const leave = () => {
    trackLink(buttonEvent)
    // Clears what the linking steps had stored, such as the typed details, before the page is
    // left.
    dispatch(linkAccount.actions.reset())
    void navigate('/home', { replace: true })
  }
  return (
    <>
      <Box
        component="output"
        sx={({ brand }) => ({
          margin: '1.5rem 0',
          padding: '1.5rem',
          display: 'grid',
          gap: '1rem',
          borderRadius: brand.shared.cornerRadius,
          backgroundColor: brand.shared.softBackground,
        })}
      >
        {texts.map((text) => (
          <AppTypography key={text} variant="body2" align="center">
            {t(text)}
          </AppTypography>
        ))}
      </Box>
      <div className="fixed-button">
        <Button variant="contained" size="large" onClick={leave}>
          {t(`common:${button}`)}
        </Button>
      </div>
    </>
  )
}
