/*
 * Describes the step in which the background check is authorized, together with the dialogs
 * through which it is signed. The step lists its texts and a single choice, copyFor, as items;
 * AuthorizationSheet receives the answers and shows either a summary first or the signature at
 * once. At most one of its two dialogs is open at a time, decided by the state in the user's
 * profile and by isSummed.
 */
import Button from '@mui/material/Button'
import DialogContent from '@mui/material/DialogContent'
import { useState } from 'react'
import { Settled } from '#/components/controls/Settled.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { heading, list, rich, underlined } from '#/onboarding/kit/blocks.tsx'
import { BottomDialog } from '#/onboarding/kit/BottomDialog.tsx'
import { CheckboxCard } from '#/onboarding/kit/CheckboxCard.tsx'
import { DialogPager, ESignatureDialog } from '#/onboarding/kit/ESignatureDialog.tsx'
import type { Sheet } from '#/onboarding/kit/row.ts'
import { step } from '#/onboarding/kit/step.tsx'
import { useStepTexts } from '#/onboarding/kit/texts.tsx'

/** The states under whose law a copy of the report can be asked for, and the text of the request. */
const copies = [
  { value: 'MN', text: '.minnesotaCheckboxText' },
  { value: 'OK', text: '.oklahomaCheckboxText' },
]

interface Answers {
  /**
   * Empty as long as no copy is asked for, otherwise one of the values in copies.
   */
  copyFor: string
}

/** Whoever lives in one of these states sees their request once more before they sign. */
function AuthorizationSheet({ open, onClose, onSign, answers, context }: Sheet<Answers>) {
  const { text } = useStepTexts()
  const [isSummed, setSummed] = useState(false)
  const { userProfile, userData } = context
  // Goes by the profile and not by the answer: with 'MN' in the profile the summary comes first
  // even if copyFor is still ''. Without a profile nothing matches, and the signature comes at
  // once.
  const hasSummary = copies.some(({ value }) => value === userProfile?.state)
  // Wraps both ways out of the signature dialog. Without the reset isSummed would stay true while
  // the sheet is mounted, and the next opening would skip the summary.
  const startOver = (then: () => void) => () => {
    setSummed(false)
    then()
  }
  const goOn = () => setSummed(true)
  return (
    <>
      <BottomDialog open={open && hasSummary && !isSummed} onClose={onClose} aria-label={text('.steps1of2')}>
        <DialogContent sx={{ display: 'grid', gap: '1.25rem' }}>
          <DialogPager label={text('.steps1of2')} onNext={goOn} />
          {rich('.state2')}
          {copies.map((copy) => (
            <CheckboxCard
              key={copy.value}
              checkboxValue={copy.value === answers.copyFor}
              checkboxText={text(copy.text)}
            />
          ))}
          <AppTypography variant="caption">{text('.optional')}</AppTypography>
          <Settled>
            <Button variant="contained" size="large" onClick={goOn}>
              {text('.next')}
            </Button>
          </Settled>
        </DialogContent>
      </BottomDialog>
      <ESignatureDialog
        open={open && (!hasSummary || isSummed)}
        onClose={startOver(onClose)}
        onSign={startOver(onSign)}
        text={text('.iHaveReadAndAccept')}
        signature={userData.legalName}
        fontFamily={userData.fontFamily}
        {...(hasSummary && { stepsLabel: text('.steps2of2'), goToPrevious: () => setSummed(false) })}
      />
    </>
  )
}

export const DISCLOSURE_AUTHORIZATION = step({
  ns: ['onboardingDisclosure', 'onboardingCommon'],
  keys: 'onboardingDisclosure:backgroundAuthorization',
  footer: 'button',
  reads: true,
  start: { copyFor: '' },
  items: [
    heading('.subtitle'),
    rich('.text'),
    list('decimal', '.list1'),
    rich('.paragraph1'),
    underlined(heading('.subtitle2')),
    rich('.state1'),
    rich('.state2'),
    { choose: 'copyFor', options: copies },
    rich('.state3'),
    rich('.state4'),
    rich('.state5'),
    rich('.state6'),
    '.iHaveReadAndAccept',
  ],
  sign: AuthorizationSheet,
  // The choice is optional, so nothing chosen is sent as null: 'MN' gives { bgAuthState: 'MN' },
  // and '' gives { bgAuthState: null }.
  data: ({ copyFor }) => ({ bgAuthState: copyFor || null }),
})
