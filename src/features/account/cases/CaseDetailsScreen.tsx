/*
 * Shows one case with its facts, status choice, comments and attachments, and sends a changed
 * status when the user finishes. The case that was read passes through useSentRecord, and the
 * record that comes out feeds the whole page, including the comparison that decides whether a
 * status is left to send. Choosing a status sends nothing by itself: the choice waits until the
 * button calls finish. If there is no case to show, the user is led back to the list.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { useSentRecord } from '#/components/hooks/useSentRecord.ts'
import { useVisitForm, useVisitState } from '#/components/forms/visitForm.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { setCaseStatus, useCase } from '#/data/cases.ts'
import { CaseAttachments } from '#/features/account/cases/CaseAttachments.tsx'
import { CaseComments } from '#/features/account/cases/CaseComments.tsx'
import { useCaseConfig } from '#/features/account/cases/caseConfig.ts'
import { CaseFacts } from '#/features/account/cases/CaseFacts.tsx'
import { CaseStatusChoice } from '#/features/account/cases/CaseStatusChoice.tsx'

/** A choice that was made for one case is never applied to another. */
export function CaseDetailsScreen() {
  // The key makes React build a new CaseDetails when the number in the path changes, instead of
  // keeping the old one's state.
  const { caseNumber = '' } = useParams()
  return <CaseDetails key={caseNumber} caseNumber={caseNumber} />
}

function CaseDetails({ caseNumber }: { caseNumber: string }) {
  const { t } = useTranslation('case')
  const navigate = useNavigate()
  const asUser = useAsUser()
  const isShown = useIsShown()
  const { hideDoneButton, hideCaseResolveSelect, hideCaseAttachment } = useCaseConfig()
  const backPath = useBackPath('/contact-us')
  // The data is split from the rest of the read because Loaded gets the rest together with the
  // record from useSentRecord, not with what was read.
  const { data, ...read } = useCase(caseNumber)
  const [found, send] = useSentRecord(data)
  const visit = useVisitForm(`case ${caseNumber}`)
  // Holds the raw choice, while the select and finish use nextStatus, derived from it. With the
  // case at A and B chosen, nextStatus is B; once the record says B as well, it is empty and a
  // further press sends nothing.
  const [chosen, choose] = useVisitState('')
  // A case that has the chosen status already is left as it is.
  const nextStatus = chosen === found?.supportCase.caseStatus ? '' : chosen

  // Without a next status this merely leads back to the list. With one, the status is sent first,
  // and if sending rejects, the navigation isn't reached and the user stays on the case.
  const finish = async () => {
    if (nextStatus) {
      visit.endOthers()
      await send(() => asUser((tenantId, userId) => setCaseStatus(tenantId, userId, caseNumber, nextStatus)))
    }
    // Sending takes time, and whoever has left the page meanwhile must not be pulled away to the
    // list.
    if (isShown.current) await navigate('/contact-us', { replace: true })
  }
  return (
    <PageLayout
      header={plainHeader('caseDetails', { backPath, smallImg: '/images/case/push-pin.png', smallImgHeight: '4rem' })}
      buttons={found && !hideDoneButton && <ActionButton onClick={finish}>{t('caseDetails.done')}</ActionButton>}
    >
      <Loaded from={{ ...read, data: found }} empty={<WayBack />}>
        {({ supportCase, caseType, caseReason, caseStatus }) => (
          <Column sx={{ gap: '1.5rem' }}>
            <CaseFacts {...{ supportCase, caseType, caseReason, caseStatus }} />
            {!hideCaseResolveSelect && (
              <CaseStatusChoice
                statuses={caseStatus}
                status={supportCase.caseStatus}
                value={nextStatus}
                onChange={choose}
              />
            )}
            <CaseComments supportCase={supportCase} />
            {!hideCaseAttachment && <CaseAttachments caseNumber={caseNumber} />}
          </Column>
        )}
      </Loaded>
    </PageLayout>
  )
}

/** The user has no such case. */
function WayBack() {
  // Going back is a side effect, so it runs through useOnce and not while rendering. The loading
  // indicator fills the page until the navigation has happened.
  const goBack = useGoBack('/contact-us')
  useOnce(() => void goBack())
  return <LoadingIndicator />
}
