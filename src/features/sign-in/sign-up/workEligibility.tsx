/*
 * Describes up to two eligibility questions for a sign-up form and judges the answers. The same
 * config steers both halves: it decides which questions become fields and which answers isEligible
 * demands, so a question that isn't asked can't hold anybody back. Switches answer with a boolean
 * and radio buttons with a text, and isYes brings the two together.
 */
import Box from '@mui/material/Box'
import type { FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { getSwitchLabels } from '#/lib/fields.ts'
import type { Translate } from '#/lib/translate.ts'

export interface EligibilityConfig {
  hasWorkEligibility?: boolean
  /** Switches instead of yes and no. */
  isWorkEligibilityToggle?: boolean
  skipAgeVerification?: boolean
}

const { aCaAuthorizeToWork, aCaAuthorizeToWorkYes, aCaAuthorizeToWorkNo } = PageLocators.createAccount
const { aCaAgeEligibility, aCaAgeConfirmationYes, aCaAgeConfirmationNo } = PageLocators.createAccount

/**
 * The order counts: skipping the age check keeps the first entry alone, and the title hangs on
 * index 0. Each name is both the key of the form value and a part of the translation keys.
 */
const questions = [
  { name: 'authorizeToWork', id: aCaAuthorizeToWork, yes: aCaAuthorizeToWorkYes, no: aCaAuthorizeToWorkNo },
  { name: 'ageConfirmation', id: aCaAgeEligibility, yes: aCaAgeConfirmationYes, no: aCaAgeConfirmationNo },
]

const title = (t: Translate, isMarked: boolean) => (
  <AppTypography variant="subtitle2" sx={{ paddingTop: '0.5rem' }}>
    {t('account-creation:eligibility.title')}
    {isMarked && (
      <Box component="span" aria-hidden sx={{ color: 'error.dark' }}>
        {' *'}
      </Box>
    )}
  </AppTypography>
)

/** The questions whether the user may work, and is old enough. */
export const eligibilityFields = (config: EligibilityConfig, t: Translate): FormFieldDescription[] =>
  config.hasWorkEligibility
    ? questions.slice(0, config.skipAgeVerification ? 1 : 2).map(({ name, id, yes, no }, index) => {
        // One title stands above both questions. Its asterisk goes with the radio buttons and is
        // left out for switches.
        const subtitle = index === 0 ? () => title(t, !config.isWorkEligibilityToggle) : undefined
        const label = t(`account-creation:eligibility.options.${name}Title`)
        // For ageConfirmation, answer('Yes', yes) has the value 'Yes' and the label key
        // account-creation:eligibility.options.ageConfirmationYes. The value stays untranslated
        // because isYes compares it.
        const answer = (value: 'Yes' | 'No', optionId: string) => ({
          id: optionId,
          value,
          label: t(`account-creation:eligibility.options.${name}${value}`),
        })
        return config.isWorkEligibilityToggle
          ? { name, subtitle, label, inputType: 'switch', switchProps: { id, ...getSwitchLabels(t) } }
          : { name, subtitle, id, label, inputType: 'radio', selectOptions: [answer('Yes', yes), answer('No', no)] }
      })
    : []

/** A switch that is on, or the value of a radio button: the same in every language. */
export const isYes = (answer: unknown) => answer === true || answer === 'Yes'

/**
 * An unanswered question counts as no, since isYes(undefined) is false.
 */
export const isEligible = ({ authorizeToWork, ageConfirmation }: FormValues, config: EligibilityConfig) =>
  !config.hasWorkEligibility || (isYes(authorizeToWork) && (config.skipAgeVerification || isYes(ageConfirmation)))
