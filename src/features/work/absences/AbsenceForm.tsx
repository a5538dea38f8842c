import Button from '@mui/material/Button'
import Grid from '@mui/material/Grid'
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate, useParams } from 'react-router'
import { FileOperation, trackFileOperation } from '#/api/fileOperations.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { plainHeader } from '#/components/page/headers.ts'
import { StopwatchPage } from '#/components/results/StopwatchPage.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { saveAbsence, startRequest } from '#/data/absences.ts'
import { absenceFields } from '#/features/work/absences/absenceFields.tsx'
import { remainingAttachments, requestBody } from '#/features/work/absences/absenceRequest.ts'
import { absenceSchema, balanceText } from '#/features/work/absences/absenceRules.ts'
import { Attachments } from '#/features/work/absences/Attachments.tsx'
import { DeleteRequestButton } from '#/features/work/absences/DeleteRequestButton.tsx'
import { useAbsenceRequest } from '#/features/work/absences/useAbsenceRequest.ts'
import type { AbsenceValues } from '#/lib/records/absence.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { absence as slice } from '#/store/slices/absence.ts'
import { store, useAppDispatch, useAppSelector } from '#/store/store.ts'

/** A new absence request, or a stored one to change. Each visit begins anew. */
export function AbsenceForm() {
  const { eventId = 'add' } = useParams()
  const { key } = useLocation()
  return <RequestForm key={key} id={eventId === 'add' ? null : eventId} />
}

function RequestForm({ id }: { id: string | null }) {
  const { t } = useTranslation(['event-requests', 'common'])
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const { pathname, key: visit } = useLocation()
  const asUser = useAsUser()
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  const removedFiles = useAppSelector((state) => state.absence.documentUrlsToDelete)
  const { read, request, isGone, initialValues, typed, assignment, type, balance, ...choices } = useAbsenceRequest(id)
  const [draft] = useState(typed ?? undefined)
  const rules = useMemo(() => absenceSchema(t, type, assignment), [t, type, assignment])
  useOnce(() => isGone && void navigate('/event-requests', { replace: true }), isGone)
  useOnce(() => {
    // Opened by a link, and not on the way back from the upload page: the files that wait belong to another form.
    if (!typed) startRequest()
  })

  const isApproved = request?.status === 'Approved'
  const balanceLine = balanceText(tenantId, type?.eventRequestType.id ?? '', balance)
  const attachments = remainingAttachments(initialValues, removedFiles)

  const save = async (values: AbsenceValues) => {
    const files = PendingDocuments.getDocuments(pathname)
    const body = requestBody(id ? 'stored' : 'new', { ...values, eventRequestAttachments: attachments }, files)
    if (files.length)
      trackFileOperation(
        FileOperation.upload,
        files.map(({ name }) => name),
      )
    const saved = { ...values, eventRequestType: type?.eventRequestType }
    await asUser((tenant, user) => saveAbsence(tenant, user, id, { body, values: saved }))
    // Whoever returns to the form finds nothing to send once more. By now they may have begun another request.
    if (store.getState().absence.draftVisit === visit) startRequest(pathname)
  }

  return (
    <FormPage<AbsenceValues>
      header={plainHeader('event-request', {
        customScreenName: t('eventRequest'),
        backPath: useBackPath('/event-requests'),
      })}
      from={read}
      above={
        <>
          {balanceLine && <AppTypography variant="subtitle2">{balanceLine}</AppTypography>}
          {id && !isApproved && <DeleteRequestButton id={id} />}
        </>
      }
      fields={absenceFields({
        t,
        isStored: id !== null,
        assignment,
        type,
        ...choices,
        attachments: <Attachments groups={attachments} />,
      })}
      formValidationSchema={rules}
      initialValues={initialValues}
      draft={draft}
      onStateUpdate={(form) => dispatch(slice.actions.setDraft({ visit, values: form.changes() }))}
      customSubmitButton={({ isSubmitting }) => (
        <Button type="submit" variant="contained" size="large" disabled={isApproved || isSubmitting}>
          {t(id ? 'common:update' : 'submitRequest')}
        </Button>
      )}
      save={save}
      result={{
        title: t(id ? 'saving' : 'submitting'),
        successText: t(id ? 'eventRequestSavedMessage' : 'eventRequestSubmittedMessage'),
        errorText: t('common:error.title'),
        next: { path: '/event-requests' },
      }}
      ResultPage={StopwatchPage}
    >
      {request?.caseNumber && (
        <Grid size={12}>
          <Button
            variant="outlined"
            size="large"
            onClick={() =>
              navigate(`/contact-us/case-details/${request.caseNumber}`, { state: { backPath: pathname } })
            }
          >
            {t('openComments')}
          </Button>
        </Grid>
      )}
    </FormPage>
  )
}
