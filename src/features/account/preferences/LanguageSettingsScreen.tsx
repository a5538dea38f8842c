/*
 * Lets the user pick one of the languages that the tenant's localization offers, in a select
 * merged into the configured form fields. The choice is applied from the field's change callback
 * and not from the form's save, which merely names the page to go to.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { mergeFieldOverrides, translateFieldDescriptions } from '#/components/forms/fields.ts'
import { imageHeader } from '#/components/page/headers.ts'
import { pickLanguage } from '#/data/language.ts'
import { SettingsStep } from '#/features/account/SettingsStep.tsx'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { useAppSelector } from '#/store/store.ts'

/** The app speaks a language as soon as it is picked; the button only leads back. */
export function LanguageSettingsScreen() {
  const { t, i18n } = useTranslation(['account-settings', 'common'])
  const { languages = {} } = useFeatureConfig<{ languages: { formFields?: FormFieldDescription[] } }>(
    FeatureName.AccountSettingsLanguage,
  )
  // The fallback stands outside the selector on purpose: a new empty array made inside it would
  // differ on each call and cause needless renders.
  const offered = useAppSelector((state) => state.featureConfiguration.localization?.languages) ?? []
  const [picked, setPicked] = useState(i18n.language)

  const pick = async (code: string) => {
    // Set before the wait, so the select shows the choice at once while the language is still
    // being applied.
    setPicked(code)
    await pickLanguage(i18n, code)
  }
  // An offered language { code: 'nl', long: 'Nederlands' } becomes an option with the value 'nl'
  // and the label 'Nederlands'. The value is this component's state, so the select moves only
  // through pick.
  const languageSelection: Partial<FormFieldDescription> = {
    isSelect: true,
    SelectProps: { native: true },
    selectOptions: offered.map(({ code, long }) => ({ value: code, label: long })),
    value: picked,
    onChangeCallback: (_event, { field }) => void pick(field.value as string),
  }
  return (
    <SettingsStep
      className="feature feature-account-settings"
      header={imageHeader('language', { backPath: '/account' })}
      title={t('preferredLanguage')}
      text={t('preferredLanguageText')}
      fields={translateFieldDescriptions(mergeFieldOverrides(languages.formFields ?? [], { languageSelection }), t)}
      save={() => ({ path: '/account' })}
      submitButton={{ buttonText: t('common:continue') }}
    />
  )
}
