/*
 * Shows the marketing consent as one or two switches with a save button, depending on the tenant's
 * configuration. Reading, choosing and saving all run through useConsent, on the 'notifications'
 * field of the profile. The button stays disabled until the choice differs from what the profile
 * holds.
 */
import Divider from '@mui/material/Divider'
import { useTranslation } from 'react-i18next'
import { apiService } from '#/api/apiService.ts'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { Column } from '#/components/page/Column.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useConsent } from '#/features/account/preferences/useConsent.ts'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { SwitchRow } from '#/features/account/SwitchRow.tsx'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

interface NotificationsPageContent {
  /**
   * Adds a second switch, for newsletters; left out, only the one for signing up is shown.
   */
  enableNewsletter?: boolean
  /**
   * Picks the button's words and nothing else: under either name it saves.
   */
  buttonName?: 'continue' | 'saveChanges'
}

/** The consent to offers and newsletters. */
export function MarketingCommunicationScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  // The default covers a tenant without this block. Both settings are then undefined, which means
  // no newsletter switch and the words for saving changes.
  const { notificationsPageContent = {} } = useFeatureConfig<{ notificationsPageContent: NotificationsPageContent }>(
    FeatureName.AccountSettings,
  )
  const { enableNewsletter, buttonName } = notificationsPageContent
  // The second argument names the request that saveProfile is to use for sending the profile.
  const { profile, isOn, choose, isUnchanged, save, show } = useConsent('notifications', apiService.updateUserProfile)
  // Both switches read the same isOn and call the same choose, so they are two views of one
  // consent: turning the newsletters on turns the sign-up on too. Giving them separate meanings
  // would take a second field and a second useConsent. As on the other consent screen, the page is
  // passed through show so that the outcome of a save can be shown.
  return show(
    <PageLayout className="feature feature-marketingCommunication" header={settingsHeader('marketingCommunication')}>
      <Loaded from={profile}>
        {() => (
          <Column>
            <AppTypography variant="h2">{t('notificationSettings.marketing')}</AppTypography>
            <AppTypography variant="body2">{t('notificationSettings.marketingText')}</AppTypography>
            <Divider />
            {enableNewsletter && (
              <SwitchRow text={t('notificationSettings.newsletters')} isOn={isOn} onSwitch={choose} />
            )}
            <AppTypography variant="h2">{t('notificationSettings.optional')}</AppTypography>
            <SwitchRow
              id="MarketingCommunication_signUpSwitch"
              text={t('notificationSettings.signUp')}
              isOn={isOn}
              onSwitch={choose}
            />
            <div className="fixed-button">
              <ActionButton id="MarketingCommunication_button" disabled={isUnchanged} onClick={save}>
                {t(`notificationSettings.${buttonName === 'continue' ? 'continue' : 'saveChanges'}`)}
              </ActionButton>
            </div>
          </Column>
        )}
      </Loaded>
    </PageLayout>,
  )
}
