/*
 * Lets the user ask for their personal data, with one section for each kind of request. The
 * profile tells what has been asked for already: such a request shows as in progress, while the
 * others get a switch. Switches change only local state; nothing is saved here, since submitting
 * hands the result to the next page, which does the saving.
 */
import Box from '@mui/material/Box'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { CheckMarkIcon } from '#/components/icons/fixedIcons.tsx'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useStoredProfile } from '#/data/profile.ts'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { SwitchRow } from '#/features/account/SwitchRow.tsx'

/** What a user can ask for; the profile holds each under its name, from then on. */
const requests = ['portability', 'dataAccess'] as const
/**
 * Derived from the list above, so a name added there widens this type too. The same name is also
 * used as a key in the profile and in the translations, and must exist in both.
 */
export type DataRequests = Partial<Record<(typeof requests)[number], boolean>>

/** The way to the personal data that the backend holds. */
export function DataHistoryScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  const backPath = useBackPath('/account')
  const navigate = useNavigate()
  const profile = useStoredProfile()
  // Holds only what was switched on or off during this visit; requests from the profile are never
  // copied in.
  const [chosen, setChosen] = useState<DataRequests>({})

  // False while the profile has not come, as well as when the request was never made.
  const isAsked = (name: keyof DataRequests) => Boolean(profile.data?.[name])
  // Keeps the button closed until there is something to send. With `portability` in the profile
  // and nothing chosen it is false; switching on `dataAccess` makes it true.
  const hasNew = requests.some((name) => chosen[name] && !isAsked(name))
  const submit = () => {
    // Each name gets a plain boolean, old requests included. With `portability` in the profile and
    // `dataAccess` switched on, both are true in the state that is handed over.
    const state = Object.fromEntries(requests.map((name) => [name, isAsked(name) || Boolean(chosen[name])]))
    void navigate('/account-settings/data-history/done', { state })
  }
  return (
    <PageLayout className="feature feature-data-history" header={settingsHeader('dataHistory', { backPath })}>
      <Loaded from={profile}>
        {() => (
          <Column>
            <ShadedBox
              title={t('dataHistorySettings.requestPersonalDataHistory')}
              text={t('dataHistorySettings.requestPersonalDataHistoryText')}
            >
              <AppTypography variant="caption" styleCustom={{ fontWeight: 'bold' }}>
                {t('dataHistorySettings.dataCompileTime')}
              </AppTypography>
            </ShadedBox>
            {requests.map((name) => (
              <section key={name}>
                <Box sx={{ display: 'flex', justifyContent: 'space-between', alignItems: 'center', gap: '1rem' }}>
                  <AppTypography variant="h2">{t(`dataHistorySettings.${name}`)}</AppTypography>
                  {isAsked(name) && <InProgress />}
                </Box>
                {isAsked(name) ? (
                  <AppTypography variant="body2">{t(`dataHistorySettings.${name}Text`)}</AppTypography>
                ) : (
                  <SwitchRow
                    text={t(`dataHistorySettings.${name}Text`)}
                    isOn={Boolean(chosen[name])}
                    onSwitch={(isOn) => setChosen({ ...chosen, [name]: isOn })}
                  />
                )}
              </section>
            ))}
            <ActionButton disabled={!hasNew} onClick={submit}>
              {t('dataHistorySettings.submitRequest')}
            </ActionButton>
          </Column>
        )}
      </Loaded>
    </PageLayout>
  )
}

/**
 * Stands beside the heading of a request that the profile already holds, where the switch is
 * replaced by plain text.
 */
function InProgress() {
  const { t } = useTranslation('account-settings')
  return (
    <AppTypography
      variant="caption"
      styleCustom={{ fontWeight: 'bold' }}
      sx={{ display: 'flex', alignItems: 'center', gap: '0.25rem' }}
    >
      <CheckMarkIcon />
      {t('dataHistorySettings.requestInProgress')}
    </AppTypography>
  )
}
