/*
 * Holds what the credit report notices share: the block with the person's data, the frame with its
 * answers and record, and the toggle for the agreement. A notice spreads creditReport and places
 * person and acknowledgement among its own items.
 */
import { formatPhone } from '#/components/forms/masks.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { FeatureName, type LocalizationConfig } from '#/lib/records/featureConfig.ts'
import type { Item } from '#/onboarding/kit/row.ts'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

interface PersonalDataProps {
  name?: string
  userData: UserData
}

/** The person whom the paper is about, as the flow knows them. */
export function PersonalData({ name, userData: { addressLine1, mobilePhoneNumber = '' } }: PersonalDataProps) {
  // An absent phone number has become an empty string by now, though the default does not replace
  // null. The three lines keep their order, so their index serves as key.
  const { phoneFormat } = useFeatureConfig<LocalizationConfig>(FeatureName.Localization)
  return (
    <div>
      {[name, addressLine1, formatPhone(mobilePhoneNumber, phoneFormat)].map((line, index) => (
        <AppTypography key={index} variant="subtitle2" component="div" sx={{ lineHeight: 1.5 }}>
          {line}
        </AppTypography>
      ))}
    </div>
  )
}

interface Answers {
  agreement: boolean
}

/** The disclosures of Vermont and California have the same frame, and send the same record. */
export const creditReport = {
  footer: 'button' as const,
  reads: true as const,
  start: { agreement: false },
  sign: 'onboardingCommon:signElectronicallyText',
  // Sends the phone number as stored, not in the format shown on the page.
  data: ({ agreement }: Answers, { userData }: { userData: UserData }) => ({
    firstName: userData.firstName,
    lastName: userData.lastName,
    address: userData.addressLine1,
    phone: userData.mobilePhoneNumber,
    agreement,
  }),
}

export const person: Item<Answers> = {
  show: (_, __, { userData }) => (
    <PersonalData name={[userData.firstName, userData.lastName].join(' ')} userData={userData} />
  ),
}

/**
 * The toggle must name a field of Answers; the text is looked up below each notice's own name.
 */
export const acknowledgement: Item<Answers> = { toggle: 'agreement', look: 'card', text: '.checkbox_text' }
