/*
 * Declares a signing step through step(): one input for the legal name, a preview where the font
 * can be changed, and a sheet that shows both. The answers are the shared state: the preview
 * writes a tapped font back with put, and AdoptionSheet and data read the same name and font.
 */
import { SignaturePreview } from '#/onboarding/first-steps/SignaturePreview.tsx'
import { initialsOf, signatureFonts } from '#/onboarding/first-steps/signature.ts'
import { list } from '#/onboarding/kit/blocks.tsx'
import { ESignatureDialog } from '#/onboarding/kit/ESignatureDialog.tsx'
import type { Sheet } from '#/onboarding/kit/row.ts'
import { step } from '#/onboarding/kit/step.tsx'

interface Answers {
  legalName: string
  fontFamily?: string
}

const AdoptionSheet = ({ answers, context, ...sheet }: Sheet<Answers>) => (
  <ESignatureDialog
    {...sheet}
    text={context.t('signatureDialog_text')}
    signature={answers.legalName}
    fontFamily={answers.fontFamily}
  />
)

/** The new hire adopts the signature that all later papers are signed with. */
export const GET_STARTED_SIGNATURE = step<Answers>({
  ns: ['onboardingGetStarted', 'onboardingCommon'],
  title: 'saveYourSignature',
  subtitle: 'saveTime',
  button: 'onboardingCommon:readyToESign',
  footer: 'button',
  // Being a function, it looks up the brand's fonts when it is called, not when the module loads.
  // An empty list leaves fontFamily undefined.
  start: () => ({ legalName: '', fontFamily: signatureFonts()[0] }),
  items: [
    'paragraph1',
    list('disc', 'listItems1'),
    { input: 'legalName', text: 'fullLegalName' },
    {
      show: ({ legalName, fontFamily }, put) => (
        <SignaturePreview
          legalName={legalName}
          fontFamily={fontFamily}
          onFont={(chosen) => put({ fontFamily: chosen })}
        />
      ),
      when: ({ legalName }) => legalName !== '',
    },
  ],
  ready: ({ legalName }) => legalName !== '',
  sign: AdoptionSheet,
  // The initials are derived here instead of being kept as an answer, so they can't drift from the
  // name: 'Robin Castillo' gives 'RC'.
  data: ({ legalName, fontFamily }) => ({ legalName, initials: initialsOf(legalName), fontFamily }),
})
