/*
 * Lets an associate write to the contacts of one assignment and confirms once the message is sent.
 * The assignment comes from the route's id, and the form is drawn only when it has loaded.
 * Submitting joins the typed values with the assignment's ids and posts them; success calls back
 * to the screen, which swaps the whole page, header included, for the confirmation.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { StopwatchPage } from '#/components/results/StopwatchPage.tsx'
import { useAssignment } from '#/data/assignments.ts'
import { clientContactName, reportToName } from '#/features/work/check-in/contacts.ts'
import { useAbsenceInfoConfig } from '#/features/work/workConfig.ts'
import type { Assignment } from '#/lib/records/assignment.ts'

const required = { isRequired: true, validationType: 'string', validations: [{ type: 'required' }] }

/**
 * Value and label are the same text, so what is submitted is the chosen name itself and not an id.
 */
const choice = (name: string, label: string, answers: string[]): FormFieldDescription => ({
  name,
  label,
  isSelect: true,
  selectOptions: answers.map((value) => ({ value, label: value })),
  ...required,
})

/** A message from the associate to the people on site. */
export function SendMessageScreen() {
  const navigate = useNavigate()
  const assignment = useAssignment(useParams().assignmentId)
  const [isSent, setSent] = useState(false)

  if (isSent) return <MessageSentScreen />
  return (
    <PageLayout
      header={closableHeader('sendMessage', { closeClickHandler: () => void navigate('/', { replace: true }) })}
    >
      <Loaded from={assignment}>{(loaded) => <MessageForm assignment={loaded} onSent={() => setSent(true)} />}</Loaded>
    </PageLayout>
  )
}

function MessageForm({ assignment, onSent }: { assignment: Assignment; onSent: () => void }) {
  const { t } = useTranslation(['check-in', 'common'])
  const { showAbsenseReason } = useAbsenceInfoConfig()
  const asUser = useAsUser()
  const { tenantId, userId, jobId, id: assignmentId } = assignment
  // The Set merges one person who fills both roles into a single option, and the filter drops a
  // contact without a name. With neither name known, both lists are left without options.
  const names = [...new Set([reportToName(assignment), clientContactName(assignment)])].filter(Boolean)
  const reason = choice('reason', t('smFields.reason'), ['Reason 01', 'Reason 02', 'Reason 03'])
  return (
    <Column>
      <FormBuilder
        fields={[
          choice('to', t('smFields.to'), names),
          choice('cc', t('smFields.cc'), names.toReversed()),
          ...(showAbsenseReason ? [reason] : []),
          { name: 'text', label: t('smFields.message'), isMultiline: true, minRows: 4, ...required },
        ]}
        initialValues={{ to: '', cc: '', reason: '', text: '' }}
        onSubmit={async (message) => {
          // The assignment's own tenant and user go first; those of the signed-in user only fill
          // in where it has none. The message is spread last, so a form field named like one of
          // the ids would replace it.
          await asUser((tenant, user) =>
            apiService.createMessage({
              tenantId: tenantId ?? tenant,
              userId: userId ?? user,
              jobId,
              assignmentId,
              ...message,
            }),
          )
          // Reached only after the request has succeeded: a rejection leaves through the await,
          // and the form stays with what was typed.
          onSent()
        }}
        submitButton={{ buttonText: t('common:send') }}
      />
    </Column>
  )
}

/** Says so for a moment, and returns to the card. */
function MessageSentScreen() {
  const { t } = useTranslation('check-in')
  return <StopwatchPage title={t('smFields.messageSent')} errorTimeOut={0} successTimeout={2000} next="back" />
}
