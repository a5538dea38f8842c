/*
 * Shows the form for one absence request, new or stored, as the route says. useAbsenceRequest
 * supplies the record, the starting and current values and the choices; from these come the
 * fields, the validation schema and the balance line. FormPage calls save, which hands saveAbsence
 * a function instead of a finished body, so the body can be built from the newest stored record.
 */
import Button from '@mui/material/Button'
import Grid from '@mui/material/Grid'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate, useParams } from 'react-router'
import { FileOperation, trackFileOperation } from '#/api/fileOperations.ts'
import type { WithFiles } from '#/components/documents/waitingForm.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { plainHeader } from '#/components/page/headers.ts'
import { StopwatchPage } from '#/components/results/StopwatchPage.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { saveAbsence } from '#/data/absences.ts'
import { absenceFields } from '#/features/work/absences/absenceFields.tsx'
import { remainingFiles, requestBody } from '#/features/work/absences/absenceRequest.ts'
import { absenceSchema, balanceText } from '#/features/work/absences/absenceRules.ts'
import { Attachments } from '#/features/work/absences/Attachments.tsx'
import { DeleteRequestButton } from '#/features/work/absences/DeleteRequestButton.tsx'
import { useAbsenceRequest } from '#/features/work/absences/useAbsenceRequest.ts'
import type { AbsenceRequest, AbsenceValues } from '#/lib/records/absence.ts'
import { useAppSelector } from '#/store/store.ts'

/** A new absence request, or a stored one to change. */
export function AbsenceForm() {
  // A route without the parameter counts as 'add'. From here on a null id means a new request: it
  // has no record key and no delete button, gets a comment field, and its body is built as 'new'.
  const { eventId = 'add' } = useParams()
  const id = eventId === 'add' ? null : eventId
  const { t } = useTranslation(['event-requests', 'common'])
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const asUser = useAsUser()
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  // What isn't named here goes on to absenceFields as choices, so the hook's result and the
  // AbsenceChoices type must stay in step.
  const {
    read,
    request,
    isGone,
    initialValues,
    values: typed,
    assignment,
    type,
    balance,
    ...choices
  } = useAbsenceRequest(id)
  // The rules depend on the chosen type and assignment, and are built anew when one of them
  // changes.
  const rules = useMemo(() => absenceSchema(t, type, assignment), [t, type, assignment])
  // The list replaces this page in the history, so that the back button doesn't lead to a request
  // that is gone.
  useOnce(() => isGone && void navigate('/event-requests', { replace: true }), isGone)

  // An approved request can still be looked at, but its submit button is disabled and its delete
  // button is left out.
  const isApproved = request?.status === 'Approved'
  const balanceLine = balanceText(tenantId, type?.eventRequestType.id ?? '', balance)

  // New files come apart from the form's values: they are reported by name if there are some, and
  // go into the body as an argument of their own.
  const save = async ({ files = [], ...values }: AbsenceValues & WithFiles) => {
    if (files.length)
      trackFileOperation(
        FileOperation.upload,
        files.map(({ name }) => name),
      )
    // Three lists meet in bodyFor: the files of the newest record, those the form began with and
    // those the user has kept. Without the second, a file removed here would look the same as one
    // added elsewhere in the meantime.
    const known = initialValues.eventRequestAttachments
    const bodyFor = (newest?: AbsenceRequest) => {
      const kept = remainingFiles(newest?.eventRequestAttachments, known, values.eventRequestAttachments)
      return requestBody(id ? 'stored' : 'new', { ...values, eventRequestAttachments: kept }, files)
    }
    // The values hold the id of the type. The whole type is added because the cards of the list
    // show its name.
    const saved = { ...values, eventRequestType: type?.eventRequestType }
    await asUser((tenant, user) => saveAbsence(tenant, user, id, { bodyFor, values: saved }))
  }

  return (
    <FormPage<AbsenceValues>
      header={plainHeader('event-request', {
        customScreenName: t('eventRequest'),
        backPath: useBackPath('/event-requests'),
      })}
      recordKey={id ? pathname : undefined}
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
        attachments: <Attachments groups={typed.eventRequestAttachments} />,
      })}
      formValidationSchema={rules}
      initialValues={initialValues}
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
