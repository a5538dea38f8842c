/*
 * Explains text messages in one shared view, which serves two screens. During sign-up it stands
 * alone and leads back to the form. In the settings it gets a switch and a save button as
 * children, both driven by useConsent on the stored profile.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { Column } from '#/components/page/Column.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useConsent } from '#/features/account/preferences/useConsent.ts'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { SwitchRow } from '#/features/account/SwitchRow.tsx'

/** Explains the text messages. What changes the consent, if anything, stands below. */
function SmsPreferencesView({ backPath = '/account', children }: { backPath?: string; children?: ReactNode }) {
  // Keys without a prefix belong to the first namespace; words from the others need theirs, as in
  // 'common:on'.
  const { t } = useTranslation(['account-settings', 'account-creation', 'common'])
  // settingsHeader spreads these options over its own, so the backPath given here wins. An
  // undefined one would erase the default there, which is why the parameter above has a default as
  // well.
  const header = settingsHeader('sms-preferences', { level: 'L2', backPath })
  // The three examples are numbered in code, not in the translations: number 2 gives "2. "
  // followed by smsPreferences.example2.
  return (
    <PageLayout header={header}>
      <Column>
        <AppTypography variant="h2">{t('smsPreferences.sms-text-messages')}</AppTypography>
        {['ref1', 'ref2'].map((name) => (
          <AppTypography key={name} variant="body2">
            {t(`smsPreferences.${name}`)}
          </AppTypography>
        ))}
        {[1, 2, 3].map((number) => (
          <AppTypography key={number} variant="body2">
            {`${number}. ${t(`smsPreferences.example${number}`)}`}
          </AppTypography>
        ))}
        {children}
      </Column>
    </PageLayout>
  )
}

/** For those who sign up: the consent itself stands on their form. */
export function SmsExplanationScreen() {
  // Without children the view has no switch and no button, so nothing can be saved from here.
  return <SmsPreferencesView backPath="/account/sign-up" />
}

/** The consent to text messages. */
export function SmsPreferencesScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  // No sender is passed, so saveProfile gets `send` as undefined, unlike on the marketing screen,
  // which names its own.
  const { profile, isOn, choose, isUnchanged, save, show } = useConsent('smsPreferences')
  // The whole page goes through show, the counterpart of the start that save calls, so the result
  // takes effect for the page and not just for the button. The explanation stands outside Loaded
  // and doesn't depend on the profile; only the switch and the button do.
  return show(
    <SmsPreferencesView>
      <Loaded from={profile}>
        {() => (
          <>
            <SwitchRow
              text={t('smsPreferences.recieveSMS')}
              isOn={isOn}
              onSwitch={choose}
              labels={{ switchOnLabel: t('common:on'), switchOffLabel: t('common:off') }}
            />
            <div className="fixed-button">
              <ActionButton disabled={isUnchanged} onClick={save}>
                {t('smsPreferences.save-changes')}
              </ActionButton>
            </div>
          </>
        )}
      </Loaded>
    </SmsPreferencesView>,
  )
}
