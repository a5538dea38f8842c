/*
 * Shows the instructions for starting or ending an assignment and lets the associate confirm them.
 * The path tells which of the two it is, and that name then picks the header, the text and what is
 * confirmed. Text and button both depend on the assignment and the instructions being there, so
 * nothing can be confirmed before it can be read.
 */
import { useTranslation } from 'react-i18next'
import { useLocation, useParams } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { confirmBoarding, useAssignment } from '#/data/assignments.ts'

/** What the associate reads and confirms before the first day at an assignment, or after the last one. */
export function BoardingInstructionsScreen() {
  const { t } = useTranslation('assignment')
  const goBack = useGoBack()
  const asUser = useAsUser()
  const isShown = useIsShown()
  const { assignmentId = '' } = useParams()
  // Any path without "onboarding" in it counts as offboarding. The name is also part of a key in
  // the reply: "onboarding" reads onboardingInstruction.
  const name = useLocation().pathname.includes('onboarding') ? 'onboarding' : 'offboarding'
  const assignment = useAssignment(assignmentId)
  // The key contains the assignment's id, so the texts of two assignments are told apart. It
  // needn't name the kind, as one reply holds both texts.
  const instructions = useKeptRead(
    (tenantId, userId) => apiService.fetchAssignmentBoardingInstructions(tenantId, userId, assignmentId),
    `instructions ${assignmentId}`,
  )

  /** Without the assignment there is nothing to confirm. */
  const read = assignment.data ? instructions : { ...assignment, data: null }

  // Going back waits for the confirmation; if that throws, goBack isn't reached and the user stays
  // on the page.
  const confirmReading = async () => {
    await asUser((tenantId, userId) => confirmBoarding(tenantId, userId, assignmentId, name))
    // Whoever has left the page during the request mustn't be taken back a further step from where
    // they are now.
    if (isShown.current) await goBack()
  }

  return (
    <PageLayout
      header={plainHeader(name, { back: 'history.goBack' })}
      buttons={
        read.data && (
          <ActionButton variant="contained" size="large" onClick={confirmReading}>
            {t('confirm')}
          </ActionButton>
        )
      }
    >
      <Loaded from={read}>
        {(texts) => (
          <Column>
            <ShadedBox title={t('boardingReceiptHeader')} text={t('boardingReceiptText')} />
            <AppTypography variant="body1" sx={{ whiteSpace: 'pre-line' }}>
              {texts[`${name}Instruction`]}
            </AppTypography>
          </Column>
        )}
      </Loaded>
    </PageLayout>
  )
}
